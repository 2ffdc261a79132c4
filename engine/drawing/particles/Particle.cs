using System.Numerics;

namespace Engine;

public struct Particle
{
    /// <summary>In the world, or for effects that move along, seen from their object.</summary>
    public Vector3 Position, Velocity;

    /// <summary>In seconds.</summary>
    public float Lifetime, Remaining;

    public float Size, Angle, Spin;
    public Color Color;
}
