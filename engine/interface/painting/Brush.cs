using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Gathers panels, letters and pictures during a frame, so that all of them can be drawn with one call.</summary>
public sealed class Brush
{
    private const float Repeating = -1, CutOut = -2; // in place of a softness, as in canvas.glsl
    private const float Far = 4000; // beyond the edges of any window

    private const float InlineSize = 1.12f, Baseline = 0.26f; // of a text's size: an icon in it, and from its middle down to the line
    private static readonly Vector4 Whole = new(0, 0, 1, 1);

    private readonly Font _font;
    private readonly Interface _interface;
    private readonly IGallery _gallery;
    private Quad[] _quads = new Quad[4096];
    private Sight _sight;

    internal Brush(Interface its, IGallery gallery)
    {
        _interface = its;
        _font = its.Font;
        _gallery = gallery;
    }

    public Sight Sight { get => _sight; set => _sight = value; }

    /// <summary>Real seconds since the game began, for what moves by itself.</summary>
    public double Time { get; internal set; }

    public int Count { get; private set; }

    /// <summary>Otherwise nothing in this box is worth painting.</summary>
    public bool CanSee(Rect box) => _sight.Within(box).Clip is { Width: > 0, Height: > 0 };

    internal ReadOnlySpan<Quad> Quads => _quads.AsSpan(0, Count);

    public void Panel(Rect box, float radius, Color top, Color bottom) => Add(QuadKind.Panel, box, default, top, bottom, radius, 0, 0);

    public void Panel(Rect box, float radius, Color color)
    {
        var ink = Pack(color);
        Add(QuadKind.Panel, box, default, ink, ink, radius, 0, 0);
    }

    public void Shadow(Rect box, float radius, float softness, Color color) => Add(QuadKind.Panel, box, default, color, color, radius, softness, 0);

    /// <summary>The rim of a panel, inside of the box. <paramref name="share"/> leaves only a part of it, clockwise from the top.</summary>
    public void Ring(Rect box, float radius, float width, Color top, Color bottom, float share = 1)
    {
        if (share > 0) Add(QuadKind.Panel, box, new(share < 1 ? share : 0, 0, 0, 0), top, bottom, radius, 0, width);
    }

    /// <summary>Covers everything except the box.</summary>
    public void Mask(Rect box, float radius, float softness, Color color) => Add(QuadKind.Panel, box, default, color, color, radius, softness, -Far);

    public void Rays(Vector2 middle, float radius, int count, Color color) =>
        Add(QuadKind.Rays, Rect.Around(middle, 2 * radius, 2 * radius), default, color, color, count, 0, 0);

    /// <summary>A whole picture. <paramref name="cover"/> is a colour laid over it, as strong as its opacity.</summary>
    public void Picture(Sprite sprite, Rect box, float radius = 0, Color? tint = null, Color cover = default) =>
        Picture(sprite, box, Whole, radius, tint, cover);

    /// <summary>
    /// A part of a picture, given in shares: left, top, width, height. <paramref name="share"/> leaves only so much of an icon,
    /// clockwise from the top.
    /// </summary>
    public void Picture(Sprite sprite, Rect box, Vector4 part, float radius = 0, Color? tint = null, Color cover = default, float share = 1)
    {
        if (Sight.Opacity <= 0 || share <= 0 || _gallery.Place(sprite) is not { } place) return;
        var whole = sprite.Part;
        part = new(whole.X + part.X * whole.Z, whole.Y + part.Y * whole.W, part.Z * whole.Z, part.W * whole.W);
        Add(place.IsIcon ? QuadKind.Icon : QuadKind.Picture, box, part, tint
            ?? Color.White, cover, radius, place.IsIcon && share < 1 ? share : 0, place.Number);
    }

    /// <summary>A part of the endless pattern that a picture makes side by side with itself.</summary>
    public void Pattern(Sprite sprite, Rect box, Vector4 part, float radius, Color tint, Color cover = default)
    {
        if (sprite.Part != Whole) throw new ArgumentException($"{sprite} shares its picture with others and cannot repeat.");
        if (Sight.Opacity <= 0 || _gallery.Place(sprite) is not { } place) return;
        Add(place.IsIcon ? QuadKind.Icon : QuadKind.Picture, box, part, tint, cover, radius, Repeating, place.Number);
    }

    /// <summary>
    /// Covers everything except the shape of a picture that is stretched over the box. Its border keeps its width, at so many
    /// pixels for each unit.
    /// </summary>
    public void Mask(Sprite shape, Rect box, float pixelsPerUnit, Color color)
    {
        if (shape.Part != Whole) throw new ArgumentException($"{shape} shares its picture with others and cannot be a mask.");
        if (_gallery.Place(shape) is not { } place)
        {
            Mask(box, 0, 0, color); // until it is painted
            return;
        }
        var far = box.Grow(Far);
        var edge = MathF.Min(shape.Border / pixelsPerUnit, MathF.Min(box.Width, box.Height) / 2);
        Vector2 share = new(shape.Border / shape.Width, shape.Border / shape.Height);
        ReadOnlySpan<float> x = [far.X, box.X, box.X + edge, box.Right - edge, box.Right, far.Right], u = [-1, 0, share.X, 1 - share.X, 1, 2];
        ReadOnlySpan<float> y = [far.Y, box.Y, box.Y + edge, box.Bottom - edge, box.Bottom, far.Bottom], v = [-1, 0, share.Y, 1 - share.Y, 1, 2];
        for (var i = 0; i < 25; i++)
        {
            var (column, row) = (i % 5, i / 5);
            var cell = new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]);
            var part = new Vector4(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]);
            Add(place.IsIcon ? QuadKind.Icon : QuadKind.Picture, cell, part, color, color, 0, CutOut, place.Number);
        }
    }

    /// <summary>
    /// A picture laid clockwise around the outside of a box, from its lower left corner on. <paramref name="measured"/> tells
    /// where across the band its length counts: 0 at the box, 1 at the outer rim.
    /// </summary>
    public void Band(Sprite sprite, Rect box, float radius, float width, float measured, Color tint)
    {
        if (Sight.Opacity <= 0 || _gallery.Place(sprite) is not { } place) return;
        Add(QuadKind.Band, box, new(measured, place.IsIcon ? 1 : 0, 0, 0), tint, default(Color), radius, width, place.Number);
    }

    public void Icon(Sprite sprite, Vector2 middle, float size, Color? tint = null, Color cover = default) =>
        Picture(sprite, Rect.Around(middle, size, size), 0, tint, cover);

    /// <summary>What has been drawn of the world, out of focus.</summary>
    public void World(Rect box, float blur, Color tint)
    {
        if (Sight.IsFaded) return;
        var slot = _gallery.World(blur, hidden: Sight.Opacity < 1 ? default : Sight.Within(box).Clip);
        Add(QuadKind.Picture, box, new(0, 1, 1, -1), tint, default, 0, 0, slot);
    }

    /// <summary>One line of text. <paramref name="y"/> is its middle; <paramref name="align"/> 0 starts at x, 0.5 centres, 1 ends there.</summary>
    public void Text(ReadOnlySpan<char> text, float x, float y, in TextStyle style, float align = 0)
    {
        if (align != 0) x -= align * _font.Measure(text, style.Size);
        if (style.Outline > 0)
        {
            if (style.Drop > 0) Letters(text, x, y + style.Drop, style.Size, style.Edge, style.Edge, style.Outline);
            Letters(text, x, y, style.Size, style.Edge, style.Edge, style.Outline);
        }
        Letters(text, x, y, style.Size, style.Top, style.Bottom, 0);
    }

    public float Measure(ReadOnlySpan<char> text, float size) => _font.Measure(text, size);

    internal void Clear() => Count = 0;

    private void Letters(ReadOnlySpan<char> text, float x, float y, float size, Color top, Color bottom, float outline)
    {
        var (upper, lower) = (Pack(top), Pack(bottom));
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] >= Sprite.FirstInline)
            {
                if (outline == 0 && _interface.Inline(text[i]) is { } icon) Icon(icon, new(x + size * InlineSize / 2, y), size * InlineSize);
            }
            else if (text[i] != ' ')
            {
                ref readonly var letter = ref _gallery.Letter(text[i]);
                var box = letter.Box;
                Add(
                    QuadKind.Letter,
                    new(x + box.X * size, y + (box.Y + Baseline) * size, box.Width * size, box.Height * size),
                    letter.Source,
                    upper,
                    lower,
                    outline,
                    0,
                    size);
            }
            x += _font.Advance(text, i) * size;
        }
    }

    private void Add(QuadKind kind, Rect box, Vector4 source, Color top, Color bottom, float radius, float softness, float extra) =>
        Add(kind, box, source, Pack(top), Pack(bottom), radius, softness, extra);

    [MethodImpl(MethodImplOptions.AggressiveInlining)] // handing its many values over takes longer than its work
    private void Add(QuadKind kind, in Rect box, in Vector4 source, uint top, uint bottom, float radius, float softness, float extra)
    {
        ref readonly var sight = ref _sight;
        if (sight.IsFaded) return;
        if (Count == _quads.Length) Array.Resize(ref _quads, Count * 2);
        ref var quad = ref _quads[Count++];
        var across = sight.Place.X;
        var down = sight.Place.Y;
        var half = new Vector2(box.Width, box.Height) / 2;
        quad.Box = Join(across * (box.X + half.X) + down * (box.Y + half.Y) + sight.Place.Z, half);
        quad.Axes = Join(across, down);
        quad.Source = source;
        quad.Shape = new(radius, softness, extra, (int)kind);
        quad.Clip = new(sight.Clip.X, sight.Clip.Y, sight.Clip.Right, sight.Clip.Bottom);
        quad.Look = new(sight.Opacity, sight.Grey);
        (quad.Top, quad.Bottom) = (top, bottom);
    }

    private static Vector4 Join(Vector2 first, Vector2 second) => new(first, second.X, second.Y);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Pack(Color color)
    {
        var bytes = Vector4.ClampNative(color, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        var parts = Vector128.ConvertToInt32Native(bytes.AsVector128());
        return Vector128.Narrow(Vector128.Narrow(parts, parts), default).AsUInt32().ToScalar();
    }
}
