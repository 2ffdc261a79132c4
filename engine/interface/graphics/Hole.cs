using System.Numerics;

namespace Engine;

/// <summary>Covers everything except the place of another thing.</summary>
public sealed class Hole : Graphic, ICatch
{
    public Rectangle? Target { get; set; }

    /// <summary>The pointer reaches only what lies in the hole.</summary>
    public bool HoldsPointer { get; set; } = true;

    /// <summary>Added to the target's size on every side, or its whole size where it has none.</summary>
    public float Margin { get; set; } = 12;

    public float Radius { get; set; } = 42;

    /// <summary>The shape of the hole, in place of a rounded box with its frame.</summary>
    public Sprite? Shape { get; set; }

    /// <summary>How many pixels of the shape's border make one unit.</summary>
    public float PixelsPerUnit { get; set; } = 1;

    /// <summary>Painted around the hole, above the cover.</summary>
    public Action<Brush, Rect>? Frame { get; init; }

    /// <summary>The hole, as seen from the pivot, y down.</summary>
    public Rect Opening
    {
        get
        {
            if (!Target.IsAlive()) return default;
            var box = Target.OnWindow;
            var scale = Object.FindAbove<Canvas>()!.Scale;
            var middle = Rectangle.FromWindow(box.Middle) * new Vector2(1, -1);
            return Rect.Around(middle, box.Width / scale, box.Height / scale).Grow(Margin);
        }
    }

    bool ICatch.Catches(Vector2 point) => HoldsPointer && !Opening.Contains(point);

    protected internal override void Paint(Brush brush, Rect box)
    {
        var hole = Opening;
        if (hole.Width <= 0) brush.Panel(box, 0, Color);
        else if (Shape != null) brush.Mask(Shape, hole, PixelsPerUnit, Color);
        else
        {
            brush.Mask(hole, Radius, 0, Color);
            Frame?.Invoke(brush, hole);
        }
    }
}
