/*
 * Asks the next places for a free slot, and ends as soon as one has it. While it waits, it hears
 * of each slot given up there and also looks again at intervals. Both ways lead to Check in the
 * base class, and StopListening ends both.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Keeps an actor until one of the next places has room. A place that leads nowhere keeps nobody.</summary>
public sealed class WaitUntilNextDestinationIsFree : WaitingInteractionBehavior
{
    private const float LookEvery = 1;

    private Routine _looking;
    private List<ActorInteractablePlace> _destinations = [];
    /// <summary>
    /// An enumerable rather than an enumerator, so that each new wait can run it from the start.
    /// </summary>
    private IEnumerable<Wait>? _look;
    private ActorInteractablePlaceEventHandler? _free;

    public InteractionProgressBarWUI? ProgressBar { get; init; }

    protected override InteractionProgressBarWUI? WaitingBar => ProgressBar;

    public override void Initialize(IInteractablePlace place)
    {
        ProgressBar?.ChangeState(InteractionProgressBarWUI.State.Locked);
        base.Initialize(place);
        // Any other kind of place gets an empty list, for which IsMet is true at once.
        _destinations = (place as ActorInteractablePlace)?.NextDestinations ?? [];
    }

    protected override bool IsMet()
    {
        foreach (var destination in _destinations)
            if (destination.TryGetFreeSlot(out _)) return true;
        // Reached only if no place has room, so it is true just for an empty list.
        return _destinations.Count == 0;
    }

    protected override void Listen()
    {
        foreach (var destination in _destinations) destination.OnUnreservedActorSlot += _free ??= Free;
        World.Routines.Replace(ref _looking, _look ??= LookForNewPlaces(), Object);
    }

    protected override void StopListening()
    {
        foreach (var destination in _destinations) destination.OnUnreservedActorSlot -= _free;
        _looking.Stop();
    }

    /// <summary>A place that is built meanwhile has room without anybody leaving it.</summary>
    private IEnumerable<Wait> LookForNewPlaces()
    {
        // It has no end of its own: StopListening stops it.
        while (true)
        {
            yield return Wait.Seconds(LookEvery);
            Check();
        }
    }

    private void Free(ActorInteractablePlace place, ActorInteractablePlaceEventArgs args) => Check();
}
