using System.Numerics;

namespace Engine;

/// <summary>
/// A long body, such as that of a horse. Walkers go around it, and steered bodies glide along it. It is no wall: no way is closed
/// by it, and whoever keeps pressing gets through.
/// </summary>
public sealed class Bulk : Component, IMover
{
    private Passerby? _front, _back;

    public float Radius { get; init; } = 0.38f;

    /// <summary>From its middle to the middle of each round end.</summary>
    public float Reach { get; init; } = 0.55f;

    /// <summary>The point on its spine that is nearest to a spot.</summary>
    internal Vector2 Nearest(Vector2 spot) => Segments.Nearest(_back!.Spot, _front!.Spot, spot);

    internal Vector2 Middle => (_back!.Spot + _front!.Spot) / 2;

    protected override void OnEnabled()
    {
        _front ??= new(Object, Radius, Reach);
        _back ??= new(Object, Radius, -Reach);
        World.Space.Crowd.Join(this, _front, _back);
        World.Space.Join(this);
    }

    protected override void OnDisabled()
    {
        World.Space.Crowd.Leave(this, _front!, _back!);
        World.Space.Leave(this);
    }

    /// <summary>Others move it. It only counts as a mover so that the crowd is looked at while it is there.</summary>
    void IMover.Move(float seconds) { }
}
