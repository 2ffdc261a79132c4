namespace GameModules.InteractableSystem;

/// <summary>A queue of spots. The first one is the front, where actors are served.</summary>
public interface IActorHolder
{
    IReadOnlyList<IActorSlot> Slots { get; }

    event ActorHolderEventHandler? OnFirstEntered, OnFirstExited, OnReserved, OnEntered, OnExited, OnUnreserved;

    IEnumerable<IActor> GetActors();

    IEnumerable<IActorSlot> GetFreeSlots();

    int GetFreeSlotsAmount();

    bool TryGetFirstFreeSlot([NotNullWhen(true)] out IActorSlot? slot);

    IActorSlot? GetFirstOrDefaultFreeSlot();

    IActorSlot? GetLastOrDefaultReservedSlot();

    /// <summary>The neighbour towards the front.</summary>
    IActorSlot? GetHigherOrDefaultPrioritySlotThan(IActorSlot slot);

    /// <summary>The neighbour towards the back.</summary>
    IActorSlot? GetLowerOrDefaultPrioritySlotThan(IActorSlot slot);
}
