using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>An upright body that is moved by whoever owns it. It slides along walls and steps over kerbs.</summary>
public sealed class CharacterBody : Component
{
    private const float LeastClimb = 0.02f, Touch = 0.01f; // metres

    private Vector3 _velocity;
    private long _movedIn = -2;
    private Passerby? _figure;

    public BodySize Size { get; init; } = new(0.3f, 1.7f, 0.35f);

    /// <summary>The layers that stop it.</summary>
    public uint Mask { get; init; } = Layers.Solid;

    public bool IsOnGround { get; private set; }

    /// <summary>What its last move really achieved; none when it is not being moved.</summary>
    public Vector3 Velocity => World.Clock.FrameNumber - _movedIn <= 1 ? _velocity : default;

    /// <summary>The upward part only matters in the air: on the ground it follows the slope.</summary>
    public void Move(Vector3 displacement)
    {
        if (!IsWorking) return;
        var clock = World.Clock;
        var from = Object.Position;
        var step = World.Space.Crowd.Glide(_figure!, Flat(displacement), clock.Delta);
        var to = World.Space.Slide(from, step, Size, Mask);
        var climb = MathF.Max(LeastClimb, Flat(to - from).Length()); // a kerb is climbed like a slope, not in one jerk
        var support = to.Y;
        var height = from.Y + displacement.Y;
        IsOnGround = height <= support + Touch;
        to.Y = height >= support ? height : MathF.Min(support, MathF.Max(height, from.Y + climb));
        Object.Position = to;
        _velocity = clock.Delta > 0 ? (to - from) / clock.Delta : default;
        _movedIn = clock.FrameNumber;
    }

    protected override void OnEnabled() => World.Space.Crowd.Join(_figure ??= new(Object, Size.Radius), isSteered: true);

    protected override void OnDisabled()
    {
        _velocity = default;
        World.Space.Crowd.Leave(_figure!);
    }
}
