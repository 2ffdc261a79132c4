/*
 * Answers questions about a holder from its present state and remembers nothing between calls. The
 * lookups hand a test to First, which walks the slots upwards from index 0, or to Last, which
 * walks them downwards; the Try methods wrap those lookups, and both item counts go through Count.
 * HoldingItem stands for an item still on its way to a slot, Item for one that has arrived, so the
 * choice between the two decides what a query sees.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>What can be asked of any holder. "First" and "last" are meant in the order of its stack.</summary>
public static class ItemHolderQueries
{
    extension(IItemHolder holder)
    {
        public bool HasFreeSlot() => !holder.IsFull;

        // This test compares with nothing, so the value passed along only fills the parameter and
        // is ignored.
        public IItemSlot? GetFirstOrDefaultFreeSlot() => holder.First("", static (slot, _) => slot.IsFree);

        public IItemSlot? GetLastOrDefaultFreeSlot() => holder.Last("", static (slot, _) => slot.IsFree);

        public IItemSlot? GetFirstOrDefaultHoldingSlot() => holder.First("", static (slot, _) => slot.IsHolding);

        public IItemSlot? GetLastOrDefaultHoldingSlot() => holder.Last("", static (slot, _) => slot.IsHolding);

        // Compares references, so it finds this very item, whereas the lookup by id also accepts
        // another item of the same kind.
        public IItemSlot? GetFirstOrDefaultHoldingSlotByItem(IItem item) => holder.First(item, static (slot, item) => slot.HoldingItem == item);

        public IItemSlot? GetLastOrDefaultHoldingSlotByItem(IItem item) => holder.Last(item, static (slot, item) => slot.HoldingItem == item);

        public IItemSlot? GetFirstOrDefaultHoldingSlotByID(string id) => holder.First(id, static (slot, id) => Is(slot.HoldingItem, id));

        public IItemSlot? GetLastOrDefaultHoldingSlotByID(string id) => holder.Last(id, static (slot, id) => Is(slot.HoldingItem, id));

        public IItemSlot? GetFirstOrDefaultReservedSlot() => holder.First("", static (slot, _) => slot.IsReserved);

        public IItemSlot? GetLastOrDefaultReservedSlot() => holder.Last("", static (slot, _) => slot.IsReserved);

        // Looks at Item and not at HoldingItem, so an item still on its way is not found.
        public IItemSlot? GetFirstOrDefaultReservedSlotByItem(IItem item) => holder.First(item, static (slot, item) => slot.Item == item);

        public IItemSlot? GetFirstOrDefaultReservedSlotByID(string id) => holder.First(id, static (slot, id) => Is(slot.Item, id));

        public IItemSlot? GetLastOrDefaultReservedSlotByID(string id) => holder.Last(id, static (slot, id) => Is(slot.Item, id));

        // Assigns and tests in one expression: slot is null exactly when the result is false,
        // which the attribute tells the compiler.
        public bool TryGetFirstFreeSlot([NotNullWhen(true)] out IItemSlot? slot) => (slot = holder.GetFirstOrDefaultFreeSlot()) != null;

        public bool TryGetLastFreeSlot([NotNullWhen(true)] out IItemSlot? slot) => (slot = holder.GetLastOrDefaultFreeSlot()) != null;

        public bool TryGetFirstHoldingSlot([NotNullWhen(true)] out IItemSlot? slot) => (slot = holder.GetFirstOrDefaultHoldingSlot()) != null;

        public bool TryGetLastHoldingSlot([NotNullWhen(true)] out IItemSlot? slot) => (slot = holder.GetLastOrDefaultHoldingSlot()) != null;

        public bool TryGetFirstHoldingSlotByID(string id, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetFirstOrDefaultHoldingSlotByID(id)) != null;

        public bool TryGetLastHoldingSlotByID(string id, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetLastOrDefaultHoldingSlotByID(id)) != null;

        public bool TryGetFirstReservedSlot([NotNullWhen(true)] out IItemSlot? slot) => (slot = holder.GetFirstOrDefaultReservedSlot()) != null;

        public bool TryGetLastReservedSlot([NotNullWhen(true)] out IItemSlot? slot) => (slot = holder.GetLastOrDefaultReservedSlot()) != null;

        public bool TryGetFirstReservedSlotByID(string id, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetFirstOrDefaultReservedSlotByID(id)) != null;

        public bool TryGetLastReservedSlotByID(string id, [NotNullWhen(true)] out IItemSlot? slot) =>
            (slot = holder.GetLastOrDefaultReservedSlotByID(id)) != null;

        /// <summary>Items that have arrived and items on their way.</summary>
        public int GetItemsCount() => holder.Count(null);

        public int GetItemCount(string id) => holder.Count(id);

        // The wanted value travels as an argument, so the tests can be static lambdas that capture
        // nothing. A holder without slots gives null.
        private IItemSlot? First<T>(T wanted, Func<IItemSlot, T, bool> test)
        {
            for (var i = 0; i < holder.Slots.Count; i++)
                if (test(holder.Slots[i], wanted)) return holder.Slots[i];
            return null;
        }

        // With matches at 1 and 3 this returns slot 3, where First returns slot 1. Without slots
        // the index starts at -1 and the loop is skipped.
        private IItemSlot? Last<T>(T wanted, Func<IItemSlot, T, bool> test)
        {
            for (var i = holder.Slots.Count - 1; i >= 0; i--)
                if (test(holder.Slots[i], wanted)) return holder.Slots[i];
            return null;
        }

        /// <summary>A large item has several slots and counts once: at the first of them.</summary>
        private int Count(string? id)
        {
            var count = 0;
            for (var i = 0; i < holder.Slots.Count; i++)
            {
                // An arrived item goes before an expected one, so a slot adds at most one to the
                // count.
                var item = holder.Slots[i].Item ?? holder.Slots[i].HoldingItem;
                // Suppose item A takes slots 0 and 1 and item B slot 2. At 0 the search for A
                // returns slot 0, so A counts; at 1 it returns slot 0 again, which is not slot 1,
                // so A is skipped; at 2 B counts, which makes 2.
                if (item != null
                    && (id == null || Is(item, id))
                    && holder.First(item, static (slot, item) => slot.Item == item || slot.HoldingItem == item) == holder.Slots[i])
                    count++;
            }
            return count;
        }
    }

    /// <summary>
    /// False for null, so a slot without an item can be tested directly. Kinds are compared by id,
    /// case included, and not by ItemData reference.
    /// </summary>
    private static bool Is(IItem? item, string id) => item != null && item.ItemData.UniqueID == id;
}
