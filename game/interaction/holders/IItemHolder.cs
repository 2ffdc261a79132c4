namespace GameModules.InteractableSystem.Stacking;

/// <summary>
/// A stack of slots. Items on their way here are held, items that have arrived are reserved; only these count as its content.
/// Its many queries are in <see cref="ItemHolderQueries"/>.
/// </summary>
public interface IItemHolder
{
    IReadOnlyList<IItemSlot> Slots { get; }

    ItemFilter ItemFilter { get; }

    /// <summary>Slots without an item that has arrived. Those that are only held count as free here.</summary>
    int FreeSize { get; }

    /// <summary>No slot is free, those counted that are held for an item on its way.</summary>
    bool IsFull { get; }

    bool IsEmpty { get; }

    event ItemHolderEventHandler? OnFirstHeld, OnLastReleased, OnHeld, OnReleased, OnFirstReserved, OnLastUnreserved, OnReserved, OnUnreserved;

    /// <summary>Books the slots of an item that is about to set out. A kind that the filter refuses is ignored.</summary>
    void Hold(IItem item);

    /// <summary>Places an item, in its held slots if there are any.</summary>
    void Add(IItem item);

    void Remove(IItem item);

    /// <summary>Removes everything that has arrived, the latest first.</summary>
    List<IItem> RemoveAll();

    List<IItem> RemoveAll(Predicate<IItem> condition);

    /// <summary>Seats a placed item in its slot again.</summary>
    void ResetItemTransform(IItem item);

    void SetItemFilter(bool any, IEnumerable<ItemData> kinds);

    bool HasFreeSizeFor(IItem item);

    /// <summary>Whether the item could be booked right now: its kind is taken, and enough slots are neither held nor reserved.</summary>
    bool CanHold(IItem item);
}
