namespace Engine;

/// <summary>A gleam that runs over its object now and then.</summary>
public sealed class Shine : Graphic
{
    private double _since = double.NaN;

    /// <summary>How long one gleam takes, and how long it waits before the next one.</summary>
    public float Duration { get; set; } = 0.7f;
    public float Delay { get; set; } = 2.5f;

    /// <summary>As shares of the object's width.</summary>
    public float Width { get; set; } = 0.25f;

    /// <summary>Clockwise from upright, in degrees.</summary>
    public float Slant { get; set; } = 20;

    public bool IsPlaying => !double.IsNaN(_since);

    /// <summary>Seconds since the last start, with the waits.</summary>
    public float Time => IsPlaying ? (float)(World.Clock.RealTime - _since) : 0;

    public void Play()
    {
        if (!IsPlaying) Restart();
    }

    public void Restart() => _since = World.Clock.RealTime;

    public void Stop() => _since = double.NaN;

    protected internal override void Paint(Brush brush, Rect box)
    {
        var share = Time % (Duration + Delay) / Duration;
        if (!IsPlaying || share >= 1) return;
        var outer = brush.Sight;
        var band = Rect.Around(new(float.Lerp(box.X - box.Width * Width, box.Right + box.Width * Width, share), box.Middle.Y), box.Width * Width, box.Height * 1.6f);
        var light = Color.WithOpacity(Color.A * 0.4f);
        brush.Sight = outer.Within(box.Grow(-4)).Pose(band.Middle, System.Numerics.Vector2.One, float.DegreesToRadians(Slant), default);
        brush.Shadow(band, band.Width / 4, band.Width / 4, light);
        brush.Sight = outer;
    }
}
