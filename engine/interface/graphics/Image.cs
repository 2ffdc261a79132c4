using System.Numerics;

namespace Engine;

/// <summary>A picture. Without one there is nothing to see, unless it is to be a plain area.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    public bool IsPlain { get; set; }

    /// <summary>Otherwise it keeps its proportions and lies in the middle of its room.</summary>
    public bool IsStretched { get; set; }

    /// <summary>Keeps the picture's border as wide as it is painted, and stretches only what is inside.</summary>
    public bool IsSliced { get; set; }

    public float Radius { get; set; }

    /// <summary>A colour laid over the picture, as strong as its opacity.</summary>
    public Color Cover { get; set; }

    /// <summary>A soft copy a little below it, for a picture that stands free.</summary>
    public Color Shade { get; set; } = Color.Clear;

    /// <summary>The share of it that is seen, and where it grows from.</summary>
    public float Fill { get; set; } = 1;
    public FillWay FillWay { get; set; }

    /// <summary>The part of the picture that is shown: left, top, width, height as shares.</summary>
    public Vector4 Part { get; set; } = new(0, 0, 1, 1);

    /// <summary>Beyond its edges the picture begins anew, so that a <see cref="Part"/> larger than the whole shows a pattern.</summary>
    public bool Repeats { get; set; }

    /// <summary>Lets the picture run through its room as an endless pattern, by so many shares of it.</summary>
    public void Scroll(Vector2 by)
    {
        Repeats = true;
        Part = Part with { X = (Part.X + by.X) % 1, Y = (Part.Y + by.Y) % 1 };
    }

    protected internal override void Paint(Brush brush, Rect box)
    {
        if (IsPlain) PaintArea(brush, box);
        else if (Sprite == null) return;
        else if (IsSliced) PaintSlices(brush, Sprite, box);
        else PaintPicture(brush, Sprite, IsStretched ? box : Inside(box, Sprite.Width * Part.Z / (Sprite.Height * Part.W)));
    }

    private static Rect Inside(Rect box, float shape) =>
        box.Width > box.Height * shape ? Rect.Around(box.Middle, box.Height * shape, box.Height) : Rect.Around(box.Middle, box.Width, box.Width / shape);

    private void PaintArea(Brush brush, Rect box)
    {
        if (FillWay == FillWay.Whole) brush.Panel(box, Radius, Color);
        else if (FillWay == FillWay.Around) brush.Ring(box, Radius, MathF.Max(box.Width, box.Height), Color, Color, Fill);
        else brush.Panel(Cut(box).Box, Radius, Color);
    }

    private void PaintPicture(Brush brush, Sprite sprite, Rect box)
    {
        if (Shade.A > 0) brush.Picture(sprite, box.Move(0, box.Height * 0.05f), Part, Radius, Color.White.WithOpacity(Shade.A * Color.A), Shade.WithOpacity(1));
        if (FillWay == FillWay.Around) brush.Picture(sprite, box, Part, Radius, Color, Cover, Fill);
        else if (Cut(box) is var (room, part) && room is { Width: > 0, Height: > 0 })
        {
            if (Repeats) brush.Pattern(sprite, room, part, Radius, Color, Cover);
            else brush.Picture(sprite, room, part, Radius, Color, Cover);
        }
    }

    private void PaintSlices(Brush brush, Sprite sprite, Rect box)
    {
        var edge = MathF.Min(sprite.Border, MathF.Min(box.Width, box.Height) / 2);
        Vector2 share = new(sprite.Border / sprite.Width, sprite.Border / sprite.Height);
        ReadOnlySpan<float> x = [box.X, box.X + edge, box.Right - edge, box.Right], y = [box.Y, box.Y + edge, box.Bottom - edge, box.Bottom];
        ReadOnlySpan<float> u = [0, share.X, 1 - share.X, 1], v = [0, share.Y, 1 - share.Y, 1];
        for (var i = 0; i < 9; i++)
        {
            var (column, row) = (i % 3, i / 3);
            brush.Picture(sprite, new(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]),
                new(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]), 0, Color, Cover);
        }
    }

    /// <summary>What is left of the box, and of the picture's part, at this filling.</summary>
    private (Rect Box, Vector4 Part) Cut(Rect box)
    {
        var fill = Math.Clamp(Fill, 0, 1);
        var rest = 1 - fill;
        return FillWay switch
        {
            FillWay.FromLeft => (box with { Width = box.Width * fill }, Part with { Z = Part.Z * fill }),
            FillWay.FromRight => (
                new(box.X + box.Width * rest, box.Y, box.Width * fill, box.Height),
                new(Part.X + Part.Z * rest, Part.Y, Part.Z * fill, Part.W)),
            FillWay.FromTop => (box with { Height = box.Height * fill }, Part with { W = Part.W * fill }),
            FillWay.FromBottom => (
                new(box.X, box.Y + box.Height * rest, box.Width, box.Height * fill),
                new(Part.X, Part.Y + Part.W * rest, Part.Z, Part.W * fill)),
            _ => (box, Part),
        };
    }
}
