/*
 * Keeps the two states of one slot, HoldingItem for an expected item and Item for an arrived one,
 * and raises an event after each change, so handlers already see the new state.
 */
namespace GameModules.InteractableSystem.Stacking;

public sealed class ItemSlot : Component, IItemSlot
{
    public SceneObject Transform => Object;

    public IItemSlot? PreviousSlot { get; set; }

    public IItemSlot? NextSlot { get; set; }

    public IItem? HoldingItem { get; private set; }

    public IItem? Item { get; private set; }

    public event Action<IItemSlot, IItem?>? OnHeld, OnReleased, OnReserved, OnUnreserved;

    public void Hold(IItem item)
    {
        HoldingItem = item;
        OnHeld?.Invoke(this, item);
    }

    public void Release()
    {
        var item = HoldingItem;
        HoldingItem = null;
        OnReleased?.Invoke(this, item);
    }

    public void Reserve(IItem item)
    {
        // Only the item the slot is held for may arrive. Its hold is released before Item is set,
        // so OnReleased comes before OnReserved.
        if (HoldingItem != null && HoldingItem != item) throw new InvalidOperationException($"ItemSlot has already been requested for item {item}");
        if (HoldingItem != null) Release();
        Item = item;
        OnReserved?.Invoke(this, item);
    }

    public void Unreserve()
    {
        var item = Item;
        Item = null;
        OnUnreserved?.Invoke(this, item);
    }
}
