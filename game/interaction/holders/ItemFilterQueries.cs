/*
 * Widens the questions to a holder from no kind or a single id to a filter or a list of kinds. The
 * filter forms ask without a kind when Any is set, and otherwise hand Filters to the list forms.
 * For slots, these go through Ask, which puts the question once for each kind until a slot turns
 * up. The TryGet forms wrap the others and turn null into false.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>
/// Asks a holder about a choice of kinds. For a slot they are tried one after the other, and the first one that has one decides;
/// so the last slot found is that of the kind liked best, not the topmost of all.
/// </summary>
public static class ItemFilterQueries
{
    extension(IItemHolder holder)
    {
        // With Any set, Filters is not read, and the order of the slots alone decides.
        public IItemSlot? GetFirstOrDefaultHoldingSlot(ItemFilter filter) =>
            filter.Any ? holder.GetFirstOrDefaultHoldingSlot() : holder.GetFirstOrDefaultHoldingSlot(filter.Filters);

        public IItemSlot? GetLastOrDefaultHoldingSlot(ItemFilter filter) =>
            filter.Any ? holder.GetLastOrDefaultHoldingSlot() : holder.GetLastOrDefaultHoldingSlot(filter.Filters);

        public IItemSlot? GetFirstOrDefaultReservedSlot(ItemFilter filter) =>
            filter.Any ? holder.GetFirstOrDefaultReservedSlot() : holder.GetFirstOrDefaultReservedSlot(filter.Filters);

        public IItemSlot? GetLastOrDefaultReservedSlot(ItemFilter filter) =>
            filter.Any ? holder.GetLastOrDefaultReservedSlot() : holder.GetLastOrDefaultReservedSlot(filter.Filters);

        // The holder is handed in as an argument, so the static lambda captures nothing and no
        // delegate is made for each call.
        public IItemSlot? GetFirstOrDefaultHoldingSlot(IReadOnlyList<ItemData> kinds) =>
            Ask(holder, kinds, static (holder, id) => holder.GetFirstOrDefaultHoldingSlotByID(id));

        public IItemSlot? GetLastOrDefaultHoldingSlot(IReadOnlyList<ItemData> kinds) =>
            Ask(holder, kinds, static (holder, id) => holder.GetLastOrDefaultHoldingSlotByID(id));

        public IItemSlot? GetFirstOrDefaultReservedSlot(IReadOnlyList<ItemData> kinds) =>
            Ask(holder, kinds, static (holder, id) => holder.GetFirstOrDefaultReservedSlotByID(id));

        // For slots with A, B, A and the kinds B, A this gives the slot with B, although a later
        // one has an A. With the kinds A, B it gives the last A.
        public IItemSlot? GetLastOrDefaultReservedSlot(IReadOnlyList<ItemData> kinds) =>
            Ask(holder, kinds, static (holder, id) => holder.GetLastOrDefaultReservedSlotByID(id));

        // The slot is assigned in either case, and it is null exactly when the answer is false.
        public bool TryGetFirstHoldingSlot(ItemFilter filter, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetFirstOrDefaultHoldingSlot(filter)) != null;

        public bool TryGetLastHoldingSlot(ItemFilter filter, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetLastOrDefaultHoldingSlot(filter)) != null;

        public bool TryGetFirstReservedSlot(ItemFilter filter, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetFirstOrDefaultReservedSlot(filter)) != null;

        public bool TryGetLastReservedSlot(ItemFilter filter, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetLastOrDefaultReservedSlot(filter)) != null;

        public bool TryGetFirstHoldingSlot(IReadOnlyList<ItemData> kinds, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetFirstOrDefaultHoldingSlot(kinds)) != null;

        public bool TryGetLastHoldingSlot(IReadOnlyList<ItemData> kinds, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetLastOrDefaultHoldingSlot(kinds)) != null;

        public bool TryGetFirstReservedSlot(IReadOnlyList<ItemData> kinds, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetFirstOrDefaultReservedSlot(kinds)) != null;

        public bool TryGetLastReservedSlot(IReadOnlyList<ItemData> kinds, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetLastOrDefaultReservedSlot(kinds)) != null;

        public int GetItemCount(ItemFilter filter) => filter.Any ? holder.GetItemsCount() : holder.GetItemCount(filter.Filters);

        // Adds up one count for each entry, so a kind that is listed twice counts twice: two items
        // of A and the kinds A, A give 4. An empty list gives 0.
        public int GetItemCount(IReadOnlyList<ItemData> kinds)
        {
            var count = 0;
            for (var i = 0; i < kinds.Count; i++) count += holder.GetItemCount(kinds[i].UniqueID);
            return count;
        }
    }

    /// <summary>
    /// Gives null for an empty list without asking the holder at all.
    /// </summary>
    private static IItemSlot? Ask(IItemHolder holder, IReadOnlyList<ItemData> kinds, Func<IItemHolder, string, IItemSlot?> question)
    {
        for (var i = 0; i < kinds.Count; i++)
            if (question(holder, kinds[i].UniqueID) is { } slot) return slot;
        return null;
    }
}
