namespace GameCore.Gameplay.Tasks;

/// <summary>Filling one shelf or trough: it begins when a guest waits there in vain, and ends when the load is off the rider's hands.</summary>
internal sealed class Errand(ActorInteractablePlace place, Fetching goods, InteractableArea delivery, BaseHolder store) : Chore(place)
{
    private const int Armful = 5;

    private bool _isUnderWay, _wasLoaded;

    public override int Guests => Armful;

    private bool IsEmpty => store is LiquidHolder trough ? trough.IsEmpty : ((IItemHolder)store).IsEmpty;

    public override SceneObject? GetNextStop()
    {
        var isDelivered = _wasLoaded && !goods.IsCarried; // however soon it is empty again
        _wasLoaded = goods.IsCarried;
        if (isDelivered || IsLeftTo<CarrierAssistant>()) _isUnderWay = false;
        else if (IsEmpty) _isUnderWay |= Place.InteractingEntity != null;
        else _isUnderWay &= goods.IsCarried && !store.IsFull;
        if (!_isUnderWay) return null;
        return goods.IsCarried && !goods.IsLoading ? delivery.Object : goods.GetSource();
    }
}
