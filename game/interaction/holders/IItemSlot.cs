namespace GameModules.InteractableSystem.Stacking;

/// <summary>
/// A spot for one item, or for a part of a large one: free, held for an item that is on its way, or reserved by one that has
/// arrived.
/// </summary>
public interface IItemSlot
{
    SceneObject Transform { get; }

    IItemSlot? PreviousSlot { get; set; }

    IItemSlot? NextSlot { get; set; }

    IItem? HoldingItem { get; }

    IItem? Item { get; }

    bool IsHolding => HoldingItem != null;

    bool IsReserved => Item != null;

    bool IsFree => HoldingItem == null && Item == null;

    event Action<IItemSlot, IItem?>? OnHeld, OnReleased, OnReserved, OnUnreserved;

    void Hold(IItem item);

    void Release();

    void Reserve(IItem item);

    void Unreserve();
}
