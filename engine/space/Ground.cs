using System.Numerics;

namespace Engine;

/// <summary>
/// The ground of a scene: flat or gently sloped, within bounds. Ways over it are made when it appears. Where there is none,
/// the world is a plane at height 0 without an end.
/// </summary>
public sealed class Ground : Component
{
    /// <summary>The corners of the ground as seen from above: x and z in the world.</summary>
    public required Vector2 Low { get; init; }

    public required Vector2 High { get; init; }

    public Func<float, float, float> Height { get; init; } = static (_, _) => 0;

    /// <summary>Metres of water that stand over it.</summary>
    public Func<float, float, float> Depth { get; init; } = static (_, _) => 0;

    /// <summary>What one walks on at a spot, for footsteps.</summary>
    public Func<float, float, string> Surface { get; init; } = static (_, _) => "";

    /// <summary>Whether one can walk there at all; water and chasms say no.</summary>
    public Func<float, float, bool> IsWalkable { get; init; } = static (_, _) => true;

    /// <summary>Where one can walk is different now, so many metres around a spot: the ways have to know.</summary>
    public void Changed(Vector2 middle, float reach)
    {
        if (World.Space.Ground == this) World.Space.Ways.Survey(middle, reach);
    }

    protected override void OnEnabled() => World.Space.Ground = this;

    protected override void OnDisabled()
    {
        if (World.Space.Ground == this) World.Space.Ground = null;
    }
}
