/*
 * Books slots for items and tells listeners about it. Hold files free slots under an item in
 * _held; Add moves them to _reserved when it arrives, or takes free slots itself if none were
 * held; Remove frees them and keeps the list for reuse. The state of the slots has to match both
 * dictionaries, since room is counted from the slots but emptiness from _reserved. OnCreated
 * collects and links the slots before anything can be placed.
 */
namespace GameModules.InteractableSystem.Stacking;

public sealed class ItemHolder : BaseHolder, IItemHolder
{
    private readonly List<IItemSlot> _slots = [];
    private readonly Dictionary<IItem, List<IItemSlot>> _held = [];
    private readonly OrderedDictionary<IItem, List<IItemSlot>> _reserved = []; // in the order in which they were placed
    private readonly Listeners<ItemHolderEventHandler> _afterReserved = new(), _afterUnreserved = new(), _afterLastUnreserved = new();
    private readonly Listeners<Action> _afterFilterChanged = new();
    /// <summary>
    /// Slot lists out of use. A list is in at most one place at a time: under an item in _held,
    /// under one in _reserved, or here.
    /// </summary>
    private readonly Stack<List<IItemSlot>> _spareLists = [];

    public bool IgnoreItemSize { get; init; }
    public int DefaultItemSize { get; init; } = 1;
    public ItemFilter Filter { get; init; } = ItemFilter.Everything;

    public override ItemFilter ItemFilter => Filter;

    public IReadOnlyList<IItemSlot> Slots => _slots;

    /// <summary>
    /// Of five slots with one held and one reserved this gives 4, while CanHold sees only 3.
    /// </summary>
    public int FreeSize => Count(static slot => !slot.IsReserved);

    /// <summary>
    /// Without slots a holder is full and empty at once.
    /// </summary>
    public override bool IsFull => Count(static slot => slot.IsFree) == 0;

    public override bool IsEmpty => _reserved.Count == 0;

    public event ItemHolderEventHandler? OnFirstHeld, OnLastReleased, OnHeld, OnReleased, OnFirstReserved;

    public event ItemHolderEventHandler? OnReserved { add => _afterReserved.Add(value); remove => _afterReserved.Remove(value); }

    public event ItemHolderEventHandler? OnUnreserved { add => _afterUnreserved.Add(value); remove => _afterUnreserved.Remove(value); }

    public event ItemHolderEventHandler? OnLastUnreserved { add => _afterLastUnreserved.Add(value); remove => _afterLastUnreserved.Remove(value); }

    public event Action? OnFilterChanged { add => _afterFilterChanged.Add(value); remove => _afterFilterChanged.Remove(value); }

    public void Hold(IItem item)
    {
        if (!ItemFilter.ContainsFilter(item.ItemData.UniqueID)) return;
        var slots = TakeFreeSlots(item);
        // Throws for an item that is held already, before a slot is marked.
        _held.Add(item, slots);
        foreach (var slot in slots) slot.Hold(item);
        ItemHolderEventArgs args = new(slots, item);
        if (_held.Count == 1) OnFirstHeld?.Invoke(this, args);
        OnHeld?.Invoke(this, args);
    }

    public void Add(IItem item)
    {
        var wasHeld = _held.Remove(item, out var held);
        // A held item gets in even if the filter has changed since it was booked.
        if (!wasHeld && !ItemFilter.ContainsFilter(item.ItemData.UniqueID)) return;
        var slots = held ?? TakeFreeSlots(item);
        _reserved.Add(item, slots);
        foreach (var slot in slots) slot.Reserve(item);
        ItemHolderEventArgs args = new(slots, item);
        // The item is in _reserved by now, so these listeners already find it placed.
        if (wasHeld)
        {
            OnReleased?.Invoke(this, args);
            if (_held.Count == 0) OnLastReleased?.Invoke(this, args);
        }
        if (_reserved.Count == 1) OnFirstReserved?.Invoke(this, args);
        Tell(_afterReserved, args);
    }

    public void Remove(IItem item)
    {
        if (!_reserved.Remove(item, out var slots)) throw new InvalidOperationException($"{item} is not in {this}.");
        foreach (var slot in slots) slot.Unreserve();
        ItemHolderEventArgs args = new(slots, item);
        Tell(_afterUnreserved, args);
        // Asked after the listeners have run: if one of them has put something in, the holder is
        // not empty and this event does not come.
        if (IsEmpty) Tell(_afterLastUnreserved, args);
        // Not before the listeners are done: args is made from this list, and a listener that adds
        // an item would be given the same list to fill.
        _spareLists.Push(slots);
    }

    public List<IItem> RemoveAll() => RemoveAll(static _ => true);

    public List<IItem> RemoveAll(Predicate<IItem> condition)
    {
        List<IItem> items = [];
        // Collects first and removes afterwards, since Remove changes _reserved. Items placed as
        // A, B, C come out as C, B, A.
        for (var i = _reserved.Count - 1; i >= 0; i--)
            if (condition(_reserved.GetAt(i).Key)) items.Add(_reserved.GetAt(i).Key);
        foreach (var item in items) Remove(item);
        return items;
    }

    public void ResetItemTransform(IItem item)
    {
        if (!_reserved.TryGetValue(item, out var slots)) return; // somebody has waited for it and taken it already
        // The parent comes first, as the local values below are relative to it. A large item sits
        // in the first slot of its list.
        item.Object.SetParent(slots[0].Transform);
        item.Object.LocalPosition = Vector3.Zero;
        item.Object.LocalRotation = Quaternion.Identity;
        item.Object.LocalScale = Vector3.One;
    }

    public void SetItemFilter(bool any, IEnumerable<ItemData> kinds)
    {
        ItemFilter.SetFilters(any, kinds);
        // Items that are already inside stay, whatever the new filter says.
        foreach (var listener in _afterFilterChanged) listener();
    }

    public bool HasFreeSizeFor(IItem item) => FreeSize >= SizeOf(item);

    public bool CanHold(IItem item) =>
        ItemFilter.ContainsFilter(item.ItemData.UniqueID) && Count(static slot => slot.IsFree) >= SizeOf(item);

    /// <summary>
    /// Only looks and books nothing. The slot belongs to the source, and room in this holder is not
    /// checked.
    /// </summary>
    public override bool TryGetReservation(IItemHolder source, [NotNullWhen(true)] out IItemSlot? booking) =>
        source.TryGetLastReservedSlot(ItemFilter, out booking);

    protected override void OnCreated()
    {
        _slots.AddRange(Object.ActiveInOrder<IItemSlot>(slot => slot.Transform));
        for (var i = 1; i < _slots.Count; i++)
        {
            _slots[i].PreviousSlot = _slots[i - 1];
            _slots[i - 1].NextSlot = _slots[i];
        }
        MakeRoom();
    }

    /// <summary>At once for as many items as it can ever have.</summary>
    private void MakeRoom()
    {
        _held.EnsureCapacity(_slots.Count);
        _reserved.EnsureCapacity(_slots.Count);
        // An item takes at least one slot, so one list for each slot is enough. The extra one
        // serves a listener that refills a full holder while Remove still uses its list.
        for (var i = 0; i <= _slots.Count; i++) _spareLists.Push(new(1));
        foreach (var slot in _slots) slot.Transform.MakeRoomFor(1);
    }

    private void Tell(Listeners<ItemHolderEventHandler> listeners, ItemHolderEventArgs args)
    {
        foreach (var listener in listeners) listener(this, args);
    }

    /// <summary>
    /// At least 1, so that an item without a size gets a slot too and slots[0] exists.
    /// </summary>
    private int SizeOf(IItem item) => Math.Max(IgnoreItemSize ? DefaultItemSize : item.Size, 1);

    /// <summary>The first free slot, and for a large item free ones from the far end. All of them or none.</summary>
    private List<IItemSlot> TakeFreeSlots(IItem item)
    {
        var size = SizeOf(item);
        // Counting first means that nothing is taken when there is too little room.
        if (Count(static slot => slot.IsFree) < size) throw new InvalidOperationException("All slots are reserved!");
        var taken = _spareLists.TryPop(out var spare) ? spare : [];
        taken.Clear();
        taken.Add(_slots.Find(static slot => slot.IsFree)!);
        // With slots 0 to 5 free, size 3 gives 0, 5, 4. The count above makes sure that this ends
        // before it meets the first slot again.
        for (var i = _slots.Count - 1; taken.Count < size; i--)
            if (_slots[i].IsFree) taken.Add(_slots[i]);
        return taken;
    }

    private int Count(Predicate<IItemSlot> condition)
    {
        var count = 0;
        for (var i = 0; i < _slots.Count; i++)
            if (condition(_slots[i])) count++;
        return count;
    }
}
