/*
 * Looks up the destination by its id once, in Initialize, and listens for reservations at its
 * holder from Start to Stop. Take then judges the item. If no place has that id, nothing is
 * listened to and there is no place to lead to.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Done when one place gets an item that the mission allows, while it asks for such items.</summary>
public sealed class DeliverItemDropTaskTarget : TaskTarget<DeliverItemDropObjective>
{
    private ItemTransferMediator? _destinationMediator;

    public override int MaxProgress => 1;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _destinationMediator = FindInScene<ItemTransferMediator>(place => place.ID == Objective.DestinationHolderID).FirstOrDefault();
    }

    protected override void Start()
    {
        if (_destinationMediator != null) _destinationMediator.ItemHolder.OnReserved += Take;
    }

    protected override void Stop()
    {
        if (_destinationMediator != null) _destinationMediator.ItemHolder.OnReserved -= Take;
    }

    protected override SceneObject? GetFocusTransform() => _destinationMediator is { Object.IsActive: true } place ? place.Object : null;

    private void Take(IItemHolder holder, ItemHolderEventArgs args)
    {
        // Both have to hold at the moment of the event: the holder's present filter agrees with
        // the allowed items, and the item itself is one of them.
        if (ItemFilter.Compare(holder.ItemFilter, Objective.AllowedItems, ignoreAny: true) && Objective.AllowedItems.ContainsFilter(args.Item.ItemData.UniqueID))
            SetProgress(1);
    }
}
