namespace GameCore.Gameplay.Tasks;

/// <summary>Filling one shelf: it begins when a guest waits there in vain, and ends when the load is off the rider's hands.</summary>
internal sealed class Errand(ActorInteractablePlace place, ItemTransferMediator source, ItemTransferMediator delivery)
{
    private bool _isUnderWay;

    /// <summary>Nothing if the player can fetch the goods nowhere, or cannot hand them in.</summary>
    public static Errand? For(ActorInteractablePlace place, IItemHolder shelf, List<ItemTransferMediator> handovers)
    {
        var source = handovers.Find(one => one.Supplies(shelf.ItemFilter));
        var delivery = handovers.Find(one => one.Type == TransferType.Input && one.ItemHolder == shelf);
        return source == null || delivery == null ? null : new(place, source, delivery);
    }

    public SceneObject? GetNextStop(IItemHolder hands)
    {
        var shelf = delivery.ItemHolder;
        var hasGoods = hands.GetItemCount(shelf.ItemFilter) > 0;
        if (place.HasAssistant || hands.IsFull && !hasGoods) _isUnderWay = false;
        else if (shelf.IsEmpty) _isUnderWay |= place.InteractingEntity != null;
        else _isUnderWay &= hasGoods && !shelf.IsFull;
        if (!_isUnderWay) return null;
        var isLoading = !hasGoods || source.InteractableArea.IsEntityInside && !hands.IsFull;
        return (isLoading ? source : delivery).InteractableArea.Object;
    }
}
