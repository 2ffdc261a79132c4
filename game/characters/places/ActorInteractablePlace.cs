namespace GameCore.Gameplay.Interactable;

/// <summary>A place where actors queue and are served one at a time. Afterwards they go on to one of its next destinations.</summary>
public class ActorInteractablePlace : InteractablePlace
{
    private Action? _onCompleted;

    /// <summary>Mutable, since places may lead back to each other.</summary>
    public List<ActorInteractablePlace> NextDestinations { get; init; } = [];

    /// <summary>The queue; the one on this object or below it when none is given.</summary>
    public IActorHolder ActorHolder { get => field ??= Object.Get<IActorHolder>(); init; }

    /// <summary>The next guest who has a choice comes here.</summary>
    public bool IsExpecting { get; private set; }

    public event ActorInteractablePlaceEventHandler? OnFirstEntered, OnFirstExited, OnReservedActorSlot, OnEntered, OnExited, OnUnreservedActorSlot;

    /// <summary>It has been switched on, as when it is built.</summary>
    public event Action? OnOpened;

    /// <summary>The actor stands at the front. The call comes when the place has done with it.</summary>
    public virtual void StartInteraction(IActor actor, Action? onCompleted)
    {
        InteractingEntity = actor;
        _onCompleted = onCompleted;
    }

    public virtual void StopInteraction()
    {
        var actor = InteractingEntity;
        var onCompleted = _onCompleted;
        _onCompleted = null;
        onCompleted?.Invoke();
        if (InteractingEntity == actor) InteractingEntity = null;
    }

    /// <summary>Somebody waits here for a guest.</summary>
    public void Expect() => IsExpecting = true;

    public bool HasActor(IActor actor)
    {
        foreach (var slot in ActorHolder.Slots)
            if (slot.Actor == actor) return true;
        return false;
    }

    /// <summary>The slot behind the last one that is taken: nobody jumps the queue.</summary>
    public bool TryGetFreeSlot([NotNullWhen(true)] out IActorSlot? slot)
    {
        var slots = ActorHolder.Slots;
        var last = slots.Count - 1;
        while (last >= 0 && !slots[last].IsReserved) last--;
        slot = last + 1 < slots.Count ? slots[last + 1] : null;
        return slot != null;
    }

    public IActorSlot? GetHigherOrDefaultPrioritySlot(IActorSlot slot) => ActorHolder.GetHigherOrDefaultPrioritySlotThan(slot);

    public IActorSlot? GetLowerOrDefaultPrioritySlot(IActorSlot slot) => ActorHolder.GetLowerOrDefaultPrioritySlotThan(slot);

    protected override void OnEnabled()
    {
        Subscribe();
        OnOpened?.Invoke();
    }

    protected override void OnDisabled() => Unsubscribe();

    protected virtual void Subscribe()
    {
        var holder = ActorHolder;
        holder.OnFirstEntered += FirstEntered;
        holder.OnFirstExited += FirstExited;
        holder.OnReserved += Reserved;
        holder.OnEntered += Entered;
        holder.OnExited += Exited;
        holder.OnUnreserved += Unreserved;
        if (InteractingEntity is IActor actor && !HasActor(actor))
        {
            InteractingEntity = null;
            _onCompleted = null;
        } // left while the place was closed
    }

    protected virtual void Unsubscribe()
    {
        var holder = ActorHolder;
        holder.OnFirstEntered -= FirstEntered;
        holder.OnFirstExited -= FirstExited;
        holder.OnReserved -= Reserved;
        holder.OnEntered -= Entered;
        holder.OnExited -= Exited;
        holder.OnUnreserved -= Unreserved;
    }

    private void FirstEntered(IActorHolder holder, ActorHolderEventArgs args) => Raise(OnFirstEntered, holder, args);

    private void FirstExited(IActorHolder holder, ActorHolderEventArgs args) => Raise(OnFirstExited, holder, args);

    private void Reserved(IActorHolder holder, ActorHolderEventArgs args)
    {
        IsExpecting = false;
        Raise(OnReservedActorSlot, holder, args);
    }

    private void Entered(IActorHolder holder, ActorHolderEventArgs args) => Raise(OnEntered, holder, args);

    private void Exited(IActorHolder holder, ActorHolderEventArgs args) => Raise(OnExited, holder, args);

    private void Unreserved(IActorHolder holder, ActorHolderEventArgs args)
    {
        if (args.Actor != null && args.Actor == InteractingEntity) // it has left in the middle, and must not hear of the end any more
        {
            _onCompleted = null;
            StopInteraction();
        }
        Raise(OnUnreservedActorSlot, holder, args);
    }

    private void Raise(ActorInteractablePlaceEventHandler? handlers, IActorHolder holder, ActorHolderEventArgs args) =>
        handlers?.Invoke(this, new(holder, args.Slot, args.Actor));
}
