namespace GameCore.Gameplay.Tasks;

/// <summary>
/// What a player does best who lacks something that guests pay: pick up the piles once they hold enough, and otherwise do what
/// brings most for the way. The advice changes only when one of these is done, so that nobody is sent to and fro.
/// </summary>
internal sealed class Earnings
{
    private const float Setup = 8; // what beginning anything costs, in metres of the way

    private readonly SceneObject _rider;
    private readonly List<IncomeHolder> _piles = [];
    private readonly List<(AddIncomeInteractionBehavior Payment, Chores Chores)> _places = [];
    private IncomeHolder? _pile;
    private Chore? _chore;

    public Earnings(World world, SceneObject rider, IItemHolder? hands, CurrencyType currency)
    {
        _rider = rider;
        foreach (var payment in world.All<AddIncomeInteractionBehavior>())
        {
            if (payment.Currency.CurrencyType != currency || Chores.Around(payment, hands) is not { } chores) continue;
            if (payment.IncomeHolder is IncomeHolder pile) _piles.Add(pile);
            _places.Add((payment, chores));
        }
        if (currency == CurrencyType.Money) _piles.AddRange(world.All<RanchIncomeAggregator>().Select(static chest => chest.IncomeHolder));
    }

    /// <summary>Guests pay somewhere in this scene.</summary>
    public bool IsPossible => BestPlace() != null;

    /// <param name="lacking">What is still missing.</param>
    /// <param name="whole">What is needed in all. A pile with a third of it is worth the way, so that the purse is seen to fill.</param>
    /// <returns>Nothing where no guests pay and nothing lies about that is worth the way.</returns>
    public SceneObject? FindWork(PlaceValueNumberInt lacking, PlaceValueNumberInt whole)
    {
        // For a moment the coins of a pile are neither on it nor in the wallet.
        if (_pile is { IsWorking: true } and ({ IsEmpty: false } or { IsBeingCollected: true })) return _pile.Object;
        _pile = null;
        if (Lying() >= (float)lacking) return Collect(least: 0);
        if (_chore?.GetNextStop() is { } stop) return stop;
        _chore = null;
        if (Collect(least: (float)whole / 3) is { } pile) return pile;
        return IsPossible ? BeginChore() ?? NearestPost() ?? Collect(least: 0) ?? BestPlace() : null;
    }

    private float Lying()
    {
        var sum = 0f;
        foreach (var pile in _piles)
            if (pile.IsWorking) sum += (float)pile.GetCurrentIncome();
        return sum;
    }

    private SceneObject? Collect(float least)
    {
        var best = 0f;
        foreach (var pile in _piles)
        {
            var coins = pile.IsWorking ? (float)pile.GetCurrentIncome() : 0;
            if (coins >= least && Worth(coins, pile.Object) is var worth && worth > best)
            {
                _pile = pile;
                best = worth;
            }
        }
        return _pile?.Object;
    }

    private SceneObject? BeginChore()
    {
        var best = 0f;
        foreach (var (payment, chores) in _places)
        {
            if (chores.Due is not { } chore) continue;
            var worth = Worth((float)payment.CurrentIncome * chore.Guests, chore.GetNextStop()!);
            if (worth > best)
            {
                _chore = chore;
                best = worth;
            }
        }
        return _chore?.GetNextStop();
    }

    private SceneObject? NearestPost()
    {
        var nearest = new Nearest(_rider.Position);
        foreach (var (_, chores) in _places) nearest.Consider(chores.Serving?.Post);
        return nearest.Found;
    }

    /// <summary>Where to wait while helpers do all the work: at the pile that guests pay most onto.</summary>
    private SceneObject? BestPlace()
    {
        AddIncomeInteractionBehavior? best = null;
        foreach (var (payment, _) in _places)
            if (payment.IsWorking && (best == null || payment.CurrentIncome > best.CurrentIncome)) best = payment;
        return best?.IncomeHolder.Object;
    }

    private float Worth(float coins, SceneObject where) => coins / (Setup + Vector3.Distance(where.Position, _rider.Position));
}
