namespace Engine;

/// <summary>Painted by a function, for the skins of buttons, cards and bars.</summary>
public sealed class Look(Action<Brush, Rect> paint) : Graphic
{
    protected internal override void Paint(Brush brush, Rect box)
    {
        var outer = brush.Sight;
        brush.Sight = outer with { Opacity = outer.Opacity * Opacity };
        paint(brush, box);
        brush.Sight = outer;
    }
}
