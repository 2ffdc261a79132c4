using Content.Scenes;

namespace Content.Manners;

/// <summary>
/// Whoever stops where goods lie ready has to mean it, or his arms fill with what he never wanted. He does if he was sent for them, if a guest in sight has
/// nobody else who brings them, or if he stays, be it on foot or in the saddle: a ring fills until then, and he can walk on. Who has ridden on past their
/// mark only pauses there, though his horse's tail lies over it. Who has only her nose or side over it stands beside it, unless he has ridden up to it for
/// somebody in sight; who stands nearer to another one has come for that; and who has just built the place or got on his horse there stands there by
/// chance, until he takes a step.
/// </summary>
internal sealed class Unasked(InteractableArea area, IItemHolder shelf) : Component
{
    private const float InSight = 14, Ahead = 120; // metres, and degrees to each side

    private Predicate<WaitItemInHolderInteractionBehavior>? _isWaitingForThem;
    private Predicate<ToolInteractionBehavior>? _isBrokenWithout;
    private Vector3 _rider;

    private WaitingRing Ring => field ??= Mark.Add(new WaitingRing(Area.Size));

    /// <summary>Where one stands to be handed them.</summary>
    public SceneObject Mark => area.Object;

    /// <summary>For how many seconds somebody stands there before he is handed anything.</summary>
    public float Hesitation(IInteractionEntity one)
    {
        if (one is not Player rider) return 0;
        var intent = rider.Intent;
        if (!intent.HasComeFor(area)) return float.PositiveInfinity;
        if (area.IsGoal()) return 0;
        if (intent.IsAllButThere) return float.PositiveInfinity;
        if (!intent.IsNearest(area) || !rider.Interactor.IsOver(Mark) && !HasMissed(intent)) return float.PositiveInfinity;
        if (rider.ItemHolder.IsFull) return intent.Hesitation(isPlain: true, intent.SwungAt); // nothing more fits into his arms
        if (!IsBefore(intent)) return float.PositiveInfinity;
        if (!intent.IsSentToPay && IsAwaited(intent.Here)) return 0;
        if (!shelf.IsEmpty) Ring.Show(intent.Stayed(intent.SwungAt), Intent.Unsure);
        return intent.Hesitation(isPlain: false, intent.SwungAt);
    }

    /// <summary>He stands on it, or his horse looks there.</summary>
    private bool IsBefore(Intent rider) => rider.IsOnFoot || Vector3.Distance(rider.Here, Mark.Position) < NearMark.Inside
        || rider.IsFacing(Angles.YawOf(Mark.Position - rider.Here), Ahead);

    /// <summary>He has ridden up to it for somebody who waits, and no horse halts within a step.</summary>
    private bool HasMissed(Intent rider) => !rider.IsOnFoot && IsBefore(rider) && IsAwaited(rider.Here);

    /// <summary>Whether some lie ready for which somebody or something broken waits in sight of the rider.</summary>
    public bool IsAwaited(Vector3 rider)
    {
        _rider = rider;
        if (shelf.IsEmpty) return false;
        return World.Find(_isWaitingForThem ??= IsWaitingForThem) != null || World.Find(_isBrokenWithout ??= IsBrokenWithout) != null;
    }

    private bool IsWaitingForThem(WaitItemInHolderInteractionBehavior guest) => guest.IsWaiting && IsFor(guest, guest.ItemHolder.ItemFilter)
        && guest.Object.FindAbove<ActorInteractablePlace>()?.IsLeftTo<CarrierAssistant>() != true;

    private bool IsBrokenWithout(ToolInteractionBehavior repair) => repair.IsBroken && IsFor(repair, repair.Filter);

    private bool IsFor(Component one, ItemFilter wanted) =>
        ItemFilter.Compare(shelf.ItemFilter, wanted, ignoreAny: true) && Vector3.Distance(one.Object.Position, _rider) < InSight;
}
