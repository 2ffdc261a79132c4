using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>Somebody whom walkers go around: where he was seen last, and how fast he moved.</summary>
/// <param name="its">Who he is.</param>
/// <param name="radius">How much room he takes.</param>
/// <param name="ahead">How far before the middle of the object, for the ends of a long body.</param>
internal sealed class Passerby(SceneObject its, float radius, float ahead = 0)
{
    private const float Fastest = 30; // beyond that somebody was put elsewhere, and did not run

    public SceneObject Object => its;
    public float Radius => radius;
    public bool IsEnd => ahead != 0;

    public Vector2 Spot { get; private set; }
    public Vector2 Velocity { get; private set; }

    /// <summary>Another one in the same part of the world.</summary>
    public int Next;

    /// <summary>Seconds for which he has been pressing against a long body.</summary>
    public float Pressed;

    /// <summary>From where he has got on by a step, and for how many seconds he has not.</summary>
    public Vector2 HeldAt;
    public float HeldFor;

    /// <summary>To which side he gets out of somebody's way: 1 for the right of whoever comes, -1 for his left.</summary>
    public float Dodges;

    public void Appear()
    {
        Spot = Where();
        Velocity = default;
    }

    public void Look(float seconds)
    {
        var before = Spot;
        Spot = Where();
        var velocity = (Spot - before) / seconds;
        Velocity = velocity.LengthSquared() < Fastest * Fastest ? velocity : default;
    }

    private Vector2 Where() => Flat(IsEnd ? its.Position + its.Forward * ahead : its.Position);
}
