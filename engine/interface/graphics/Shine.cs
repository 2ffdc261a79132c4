using System.Numerics;

namespace Engine;

/// <summary>A gleam that runs over its object now and then, and lights up the edge on its own way.</summary>
public sealed class Shine : Graphic
{
    private EffectTweener? _tweener;

    /// <summary>As shares of the object's width.</summary>
    public float Width { get; set; } = 0.25f;

    /// <summary>Clockwise from upright, in degrees.</summary>
    public float Slant { get; set; } = 20;

    /// <summary>Without a width the edge stays dark.</summary>
    public float EdgeWidth { get; set; }

    public float EdgeRadius { get; set; } = 24;

    /// <summary>The part of the edge that is lit, as a share of the object's width, and how often a second the light passes.</summary>
    public float EdgeShineWidth { get; set; } = 0.5f;
    public float EdgeShineSpeed { get; set; } = 0.5f;

    public EffectTweener Tweener => _tweener ??= Object.Find<EffectTweener>() ?? Object.Add(new EffectTweener());

    protected internal override void Paint(Brush brush, Rect box)
    {
        if ((_tweener ??= Object.Find<EffectTweener>()) is not { IsPlaying: true } tweener) return;
        var outer = brush.Sight;
        if (tweener.IsTweening) PaintGleam(brush, box, tweener.Rate);
        brush.Sight = outer;
        if (EdgeWidth > 0) PaintEdge(brush, box);
        brush.Sight = outer;
    }

    private void PaintGleam(Brush brush, Rect box, float share)
    {
        var band = Band(box, Width, share);
        brush.Sight = brush.Sight.Within(box.Grow(-4)).Pose(band.Middle, Vector2.One, float.DegreesToRadians(Slant), default);
        brush.Shadow(band, band.Width / 4, band.Width / 4, Color.WithOpacity(Color.A * 0.4f));
    }

    /// <summary>Brightest in the middle of its way, and dark at both ends: thin layers, each within the last.</summary>
    private void PaintEdge(Brush brush, Rect box)
    {
        const int layers = 12;
        var (sight, lit) = (brush.Sight, Band(box, EdgeShineWidth, (float)(brush.Time * EdgeShineSpeed % 1)));
        var color = Color.WithOpacity(Color.A * 0.16f);
        for (var i = 1; i <= layers; i++)
        {
            brush.Sight = sight.Within(Rect.Around(lit.Middle, lit.Width * i / layers, lit.Height));
            brush.Ring(box, EdgeRadius, EdgeWidth, color, color);
        }
    }

    /// <summary>An upright band on its way from beyond the left side to beyond the right one.</summary>
    private static Rect Band(Rect box, float width, float share) => Rect.Around(
        new(float.Lerp(box.X - box.Width * width, box.Right + box.Width * width, share), box.Middle.Y), box.Width * width, box.Height * 1.6f);
}
