/*
 * Listens to the item holder of the place whose ID is the mission's destination, and sets progress
 * to 1 when a fitting item is reserved there.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Done when one place gets an item that the mission allows, while it asks for such items.</summary>
internal sealed class DeliverItemDropTaskTarget : SceneTaskTarget<DeliverItemDropObjective, ItemTransferMediator>
{
    protected override bool IsMeant(ItemTransferMediator place) => place.ID == Objective.DestinationHolderID;

    protected override SceneObject GetPlace(ItemTransferMediator place) => place.Object;

    protected override void Watch(ItemTransferMediator place) => place.ItemHolder.OnReserved += Take;

    protected override void LetGo(ItemTransferMediator place) => place.ItemHolder.OnReserved -= Take;

    private void Take(IItemHolder holder, ItemHolderEventArgs args)
    {
        // Both the holder's filter, as it stands at this moment, and the reserved item must fit
        // the mission; an allowed item alone does not count.
        if (ItemFilter.Compare(holder.ItemFilter, Objective.AllowedItems, ignoreAny: true)
            && Objective.AllowedItems.ContainsFilter(args.Item.ItemData.UniqueID))
            SetProgress(1);
    }
}
