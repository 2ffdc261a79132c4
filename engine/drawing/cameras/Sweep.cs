using System.Numerics;

namespace Engine;

/// <summary>Something turns on its object, such as sails. <see cref="SeeThrough"/> takes it for the ball that it fills, gaps and all.</summary>
public sealed class Sweep : Component
{
    /// <summary>Seen from its object.</summary>
    public required Vector3 Middle { get; init; }

    public required float Radius { get; init; }
}
