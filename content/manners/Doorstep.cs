using Content.Scenes;

namespace Content.Manners;

/// <summary>
/// Before a door at which one stops. It lets in at once who has headed for it since it opened. Who has only moved there since then, or steps back to it
/// as soon as he has come out, is let in when he stays: a ring fills until then, and he can walk on. It is nothing to who has taken no step since then.
/// </summary>
internal sealed class Doorstep(Vector3 inside) : Component
{
    private const float Lingering = 4; // seconds

    private double _openedAt;

    public bool IsMeant => World.Find<Intent>() is { HasComeIn: true } rider && rider.HasHeadedFor(Object.Position, inside, from: _openedAt);

    private WaitingRing Ring => field ??= Object.Add(new WaitingRing(Area.Size));

    /// <summary>For how many seconds somebody has to stand there before it lets him in.</summary>
    public float Hesitation(IInteractionEntity one)
    {
        if (IsMeant || one is not Player { Intent: var rider }) return 0;
        if (!rider.HasSteppedSince(_openedAt)) return float.PositiveInfinity;
        var stayed = rider.Stayed();
        Ring.Show(stayed, Lingering);
        return stayed < Lingering ? float.PositiveInfinity : 0;
    }

    protected override void OnEnabled() => _openedAt = World.Clock.Time;
}
