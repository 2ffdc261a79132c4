using System.Numerics;

namespace Engine;

/// <summary>A ring of sparks that fly apart from the middle of their object and die out.</summary>
public sealed class Sparks : Graphic
{
    private float _progress = 1;
    private float _turn;

    public int Count { get; init; } = 6;
    public float Seconds { get; init; } = 0.35f;

    /// <summary>How far they get, and how large they begin, as shares of the object's width.</summary>
    public float Reach { get; init; } = 0.9f;
    public float Size { get; init; } = 0.2f;

    public void Play()
    {
        _turn = World.Clock.FrameNumber % 64; // no two bursts alike, and no chance used up for it
        World.Tweens.StopAll(this);
        World.Tweens.Number(this, static one => one._progress, static (one, value) => one._progress = value, 1, Seconds).From(0);
    }

    protected internal override void Paint(Brush brush, Rect box)
    {
        if (_progress >= 1) return;
        var size = box.Width * Size * (1 - _progress * _progress);
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(_turn + MathF.Tau * i / Count);
            var middle = box.Middle + new Vector2(cos, sin) * (box.Width * Reach * _progress);
            brush.Panel(Rect.Around(middle, size, size), size / 2, Color);
        }
    }
}
