/*
 * Collects the active slots below its object once, on creation, and from then on asks them afresh
 * who is free or reserved. It subscribes to their events at the same time and raises them again as
 * its own, with slot and actor in the arguments. The order of the list is the priority: a lower
 * index ranks higher, and index 0 is the slot that the OnFirst events are about. Slots that become
 * active later are not picked up.
 */
namespace GameModules.InteractableSystem;

/// <summary>Gathers the spots below it, in the order in which they hang, and passes on what happens at them.</summary>
public sealed class ActorHolder : Component, IActorHolder
{
    private readonly List<IActorSlot> _slots = [];

    public IReadOnlyList<IActorSlot> Slots => _slots;

    public event ActorHolderEventHandler? OnFirstEntered, OnFirstExited, OnReserved, OnEntered, OnExited, OnUnreserved;

    /// <summary>
    /// Evaluated lazily, so the result follows the reservations at the time it is read. A reserved
    /// slot is expected to have its actor.
    /// </summary>
    public IEnumerable<IActor> GetActors() => _slots.Where(slot => slot.IsReserved).Select(slot => slot.Actor!);

    public IEnumerable<IActorSlot> GetFreeSlots() => _slots.Where(slot => !slot.IsReserved);

    public int GetFreeSlotsAmount() => _slots.Count(slot => !slot.IsReserved);

    public bool TryGetFirstFreeSlot([NotNullWhen(true)] out IActorSlot? slot) => (slot = GetFirstOrDefaultFreeSlot()) != null;

    public IActorSlot? GetFirstOrDefaultFreeSlot() => _slots.Find(slot => !slot.IsReserved);

    public IActorSlot? GetLastOrDefaultReservedSlot() => _slots.FindLast(slot => slot.IsReserved);

    /// <summary>
    /// The first slot has none above it: its index becomes -1, which gives null.
    /// </summary>
    public IActorSlot? GetHigherOrDefaultPrioritySlotThan(IActorSlot slot) => _slots.ElementAtOrDefault(_slots.IndexOf(slot) - 1);

    public IActorSlot? GetLowerOrDefaultPrioritySlotThan(IActorSlot slot) => _slots.ElementAtOrDefault(_slots.IndexOf(slot) + 1);

    protected override void OnCreated()
    {
        // The sort is stable, so slots with the same place under different parents keep the order
        // in which they were found.
        _slots.AddRange(Object.ActiveInOrder<IActorSlot>(slot => slot.Transform));
        foreach (var slot in _slots)
        {
            slot.OnReserved += SlotReserved;
            slot.OnEntered += SlotEntered;
            slot.OnExited += SlotExited;
            slot.OnUnreserved += SlotUnreserved;
        }
    }

    protected override void OnDestroyed()
    {
        foreach (var slot in _slots)
        {
            slot.OnReserved -= SlotReserved;
            slot.OnEntered -= SlotEntered;
            slot.OnExited -= SlotExited;
            slot.OnUnreserved -= SlotUnreserved;
        }
    }

    private void SlotReserved(IActorSlot slot, IActor? actor) => Raise(OnReserved, slot, actor);

    private void SlotEntered(IActorSlot slot, IActor? actor)
    {
        // The list cannot be empty here, since only slots in it are listened to. Listeners for the
        // first slot hear of it before the general ones.
        if (slot == _slots[0]) Raise(OnFirstEntered, slot, actor);
        Raise(OnEntered, slot, actor);
    }

    private void SlotExited(IActorSlot slot, IActor? actor)
    {
        if (slot == _slots[0]) Raise(OnFirstExited, slot, actor);
        Raise(OnExited, slot, actor);
    }

    private void SlotUnreserved(IActorSlot slot, IActor? actor) => Raise(OnUnreserved, slot, actor);

    private void Raise(ActorHolderEventHandler? handlers, IActorSlot slot, IActor? actor) => handlers?.Invoke(this, new(slot, actor));
}
