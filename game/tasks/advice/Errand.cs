namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Filling one shelf or trough: it begins when a guest takes the last of it or the rider has the goods anyway, and ends when they are off his
/// hands.
/// </summary>
/// <param name="place">Whose it is.</param>
/// <param name="goods">What it takes.</param>
/// <param name="delivery">Where they are brought. It may open later than the place.</param>
/// <param name="store">The shelf itself.</param>
/// <param name="wish">The step in which guests wait for them.</param>
internal sealed class Errand(
    ActorInteractablePlace place, Fetching goods, InteractableArea delivery, BaseHolder store, WaitingInteractionBehavior? wish) : Chore(place)
{
    private const int Armful = 3; // guests who are served while he still lacks coins
    private const float Loading = 2; // seconds
    private const float Landing = 1; // also in seconds, until what he has brought lies on the shelf

    private bool _isUnderWay, _wasLoaded;
    private double _landed; // then that is so

    public override object Kind => Place; // whatever is brought there

    public override int Guests => Armful;

    public override float Seconds => goods.IsCarried ? 0 : Loading + goods.WayTo(delivery.Object);

    public override ItemData Brought => goods.Kind;

    public override bool IsAwaited => wish is { IsWaiting: true };

    public override bool IsLoaded => delivery.IsWorking && !store.IsFull && (goods.IsCarried || goods.Machine != null);

    private bool IsRunningOut => store is LiquidHolder trough ? trough.IsEmpty : IsLastOne((IItemHolder)store);

    public override SceneObject? GetNextStop()
    {
        var isDelivered = _wasLoaded && !goods.IsCarried; // however soon it is empty again
        _wasLoaded = goods.IsCarried;
        if (IsLoaded) return goods.IsCarried && !goods.IsLoading ? delivery.Object : goods.GetSource();
        if (isDelivered) _landed = Place.World.Clock.Time + Landing;
        if (Place.World.Clock.Time < _landed || !delivery.IsWorking || Place.IsLeftTo<CarrierAssistant>()) _isUnderWay = false;
        else if (IsRunningOut) _isUnderWay |= Place.InteractingEntity != null;
        else _isUnderWay = false;
        return _isUnderWay && (goods.IsCarried || !goods.HasFullHands) ? goods.GetSource() : null;
    }

    public override bool IsOpenAt(SceneObject stop) => IsLoaded ? stop == (goods.IsCarried ? delivery.Object : goods.Machine) : _isUnderWay;

    private static bool IsLastOne(IItemHolder shelf) => shelf.Slots.Count - shelf.FreeSize <= 1;
}
