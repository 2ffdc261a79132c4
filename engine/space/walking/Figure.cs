using System.Numerics;

namespace Engine;

/// <summary>Somebody whom walkers go around: where he was seen last, and how fast he moved.</summary>
internal sealed class Figure(SceneObject its, float radius)
{
    private const float Fastest = 30; // beyond that somebody was put elsewhere, and did not run

    public float Radius => radius;

    public Vector2 Spot { get; private set; }
    public Vector2 Velocity { get; private set; }

    /// <summary>Another one in the same part of the world.</summary>
    public int Next;

    public void Look(float seconds)
    {
        var (before, position) = (Spot, its.Position);
        Spot = new(position.X, position.Z);
        var velocity = (Spot - before) / seconds;
        Velocity = velocity.LengthSquared() < Fastest * Fastest ? velocity : default;
    }
}
