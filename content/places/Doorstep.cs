using Content.Scenes;

namespace Content.Places;

/// <summary>
/// Before a door at which one stops. It lets in who has headed for it since it opened at once, and who only happens to stand there, or has just come
/// out of it, when he stays: a ring fills until then, and he can walk on.
/// </summary>
internal sealed class Doorstep(Vector3 inside) : Component
{
    private const float Lingering = 4; // seconds

    private double _openedAt, _seenAt;

    public bool IsMeant => World.Find<Intent>() is { HasComeIn: true } rider && rider.HasHeadedFor(Object.Position, inside, from: _openedAt);

    private WaitingRing Ring => field ??= Object.Add(new WaitingRing(Area.Size));

    /// <summary>For how many seconds somebody has to stand there before it lets him in.</summary>
    public float Hesitation(IInteractionEntity one)
    {
        if (IsMeant || one is not Player { Intent: var rider }) return 0;
        if (rider.IsOutOfPicture) _seenAt = World.Clock.Time; // he sees the ring when the camera is back
        var stood = rider.Stood(Math.Max(_openedAt, _seenAt));
        Ring.Show(stood, Lingering);
        return stood < Lingering ? float.PositiveInfinity : 0;
    }

    protected override void OnEnabled() => _openedAt = World.Clock.Time;
}
