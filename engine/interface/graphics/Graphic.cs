using System.Numerics;

namespace Engine;

/// <summary>Something to see in the room that its object has on a canvas. Several on one object lie over one another.</summary>
public abstract class Graphic : Component
{
    /// <summary>Tints it; its opacity veils it.</summary>
    public Color Color { get; set; } = Color.White;

    public float Opacity
    {
        get => Color.A;
        set => Color = Color.WithOpacity(value);
    }

    public Rectangle Rectangle => field ??= Object.Find<Rectangle>() ?? Object.Add(new Rectangle());

    /// <summary>The size it wants when there is this much room from side to side.</summary>
    protected internal virtual Vector2 Measure(float room) => default;

    /// <summary>Its room has been laid out anew.</summary>
    protected internal virtual void Fit(Vector2 room) { }

    protected internal abstract void Paint(Brush brush, Rect box);

    private protected void Resize() => Object?.Find<Rectangle>()?.Change();
}
