namespace GameCore.Gameplay.Tasks;

/// <summary>
/// What a player does best who lacks something that guests pay: pick up the piles once they hold enough, fill a shelf at which a
/// guest waits, and otherwise serve. The advice changes only when one of these is done, so that nobody is sent to and fro.
/// </summary>
public sealed class Earnings
{
    private readonly SceneObject _rider;
    private readonly IItemHolder? _hands;
    private readonly List<IncomeHolder> _piles = [];
    private readonly List<Errand> _errands = [];
    private readonly List<(ActorInteractablePlace Place, SceneObject Post)> _counters = [];

    public Earnings(World world, SceneObject rider, IItemHolder? hands, CurrencyType currency)
    {
        (_rider, _hands) = (rider, hands);
        var handovers = world.All<ItemTransferMediator>();
        foreach (var payment in world.All<AddIncomeInteractionBehavior>())
        {
            if (payment.Currency.CurrencyType != currency || payment.Object.FindAbove<ActorInteractablePlace>() is not { } place) continue;
            if (payment.IncomeHolder is IncomeHolder pile) _piles.Add(pile);
            if (place.Object.FindBelow<WaitTimeInAreaInteractionBehavior>() is { } service) _counters.Add((place, service.Post));
            if (place.Object.FindBelow<WaitItemInHolderInteractionBehavior>() is { } wish && Errand.For(place, wish.ItemHolder, handovers) is { } errand)
                _errands.Add(errand);
        }
    }

    /// <param name="lacking">What is still missing.</param>
    /// <param name="whole">What is needed in all. A pile with a third of it is worth the way, so that the purse is seen to fill.</param>
    /// <returns>Nothing where no guests pay, or while helpers do all the work and no pile has anything.</returns>
    public SceneObject? FindWork(PlaceValueNumberInt lacking, PlaceValueNumberInt whole)
    {
        PlaceValueNumberInt lying = 0;
        foreach (var pile in _piles)
        {
            if (pile.IsBeingCollected) return pile.Object; // for a moment its coins are neither on it nor in the wallet
            lying += pile.GetCurrentIncome();
        }
        return lying >= lacking ? NearestPile(0) : NextErrand() ?? NearestPile(whole / 3) ?? NearestCounter() ?? NearestPile(0);
    }

    private SceneObject? NextErrand()
    {
        if (_hands == null) return null;
        foreach (var errand in _errands)
            if (errand.GetNextStop(_hands) is { } stop) return stop;
        return null;
    }

    private SceneObject? NearestPile(PlaceValueNumberInt least)
    {
        SceneObject? nearest = null;
        foreach (var pile in _piles)
            if (!pile.IsEmpty && pile.GetCurrentIncome() >= least) nearest = Nearer(nearest, pile.Object);
        return nearest;
    }

    private SceneObject? NearestCounter()
    {
        SceneObject? nearest = null;
        foreach (var (place, post) in _counters)
            if (place is { IsActiveAndEnabled: true, HasAssistant: false }) nearest = Nearer(nearest, post);
        return nearest;
    }

    private SceneObject Nearer(SceneObject? one, SceneObject other) =>
        one != null && Vector3.DistanceSquared(one.Position, _rider.Position) <= Vector3.DistanceSquared(other.Position, _rider.Position) ? one : other;
}
