using System.Numerics;

namespace Engine;

/// <summary>A movement as data: the pose that something comes from, or swings to, and how long that takes. The default pose is rest. Y points up.</summary>
public readonly record struct Movement(
    float Seconds,
    Ease Ease = Ease.OutCubic,
    float Scale = 1,
    float X = 0,
    float Y = 0,
    float Degrees = 0,
    float Opacity = 1)
{
    /// <summary>When a swing begins, and after how many times it ends; 0 is never.</summary>
    public float Start { get; init; }
    public int Times { get; init; }

    /// <summary>The pose so many seconds after the start of its arrival.</summary>
    public Sight Arrive(Sight sight, Rect box, float time)
    {
        if (Seconds == 0 || time >= Seconds) return sight;
        var share = Math.Clamp(time / Seconds, 0, 1);
        return Pose(sight, box, 1 - Ease.At(share)) with { Opacity = sight.Opacity * float.Lerp(Opacity, 1, MathF.Min(share * 2, 1)) };
    }

    /// <summary>To the pose and back, again and again.</summary>
    public Sight Swing(Sight sight, Rect box, float time)
    {
        var turns = (time - Start) / Seconds;
        if (Seconds == 0 || turns < 0 || Times > 0 && turns > Times) return sight;
        return Pose(sight, box, 0.5f - 0.5f * MathF.Cos(turns % 1 * MathF.Tau));
    }

    private Sight Pose(Sight sight, Rect box, float share) =>
        sight.Pose(box.Middle, new(float.Lerp(1, Scale, share)), float.DegreesToRadians(Degrees) * share, new Vector2(X, -Y) * share);
}
