namespace GameCore.Gameplay.Breeding;

/// <summary>
/// What horses earn by the hour. When the stables are entered, all of them pay for the time since they last did; during the
/// visit those with a box go on paying, and more generously. A horse's time and its coins change in the same frame.
/// </summary>
public sealed class HorseIncomeCalculator : Component, IFrameStep
{
    private const int ItemsOfHeap = 10;

    private readonly List<string> _paidHorses = [];
    private IStableService _stableService = null!;
    private IStableMarketService _market = null!;
    private IOfflineIncomeService _offlineIncomeService = null!;
    private GameResourcesConfig _resourcesConfig = null!;
    private UserTimeTracker _userTimeTracker = null!;
    private float _runtimeIncomeTimer;

    public required StablesHorseSpotManager SpotManager { get; init; }
    public required HorseIncomeFlyAnimator FlyAnimator { get; init; }

    /// <summary>The most items that fly for one payment of one horse.</summary>
    public int Amount { get; init; } = 1;

    public int RunTimeIncomeMultiply { get; init; } = 3;

    /// <summary>Seconds between the payments of a visit; 0 for none.</summary>
    public float RuntimeIncomeDelay { get; init; } = 10;

    /// <summary>The pile holds what all horses earn in so many hours, so the better they are kept the more it is. No horse pays for more at once.</summary>
    public float HoursInPile { get; init; } = float.PositiveInfinity;

    /// <summary>The first one of a currency counts.</summary>
    public required IReadOnlyList<IncomeHolderEntry> IncomeHolders { get; init; }

    /// <summary>Pays for the absence, and for each one that comes while the stables are open.</summary>
    public void Initialize()
    {
        _userTimeTracker.Returned += PayAbsence;
        PayAbsence(0);
    }

    protected override void OnDestroyed() => _userTimeTracker.Returned -= PayAbsence;

    private void PayAbsence(int seconds)
    {
        var now = World.Clock.UtcNow;
        _paidHorses.AddRange(_stableService.GetAllHorses().Where(horse => horse.Time.LastIncomeTime > now).Select(horse => horse.UniqueID)); // see Owed
        foreach (var horses in _stableService.GetAllHorses().Where(horse => Owed(horse, now) > 0).GroupBy(horse => horse.Stat.CurrencyType))
        {
            // What is not yet a whole coin, or finds the pile full, goes on adding up. What overflows is lost.
            if (AddIncome(horses.Key, horses.Sum(horse => Owed(horse, now)))) _paidHorses.AddRange(horses.Select(horse => horse.UniqueID));
        }
        StampPaid(now);
    }

    /// <summary>Puts the whole coins of an amount on the pile, as far as it has room. Says whether there were any.</summary>
    public bool AddIncome(CurrencyType currency, float total) => Pay(currency, total, from: null);

    void IFrameStep.FrameStep(float seconds)
    {
        if (RuntimeIncomeDelay <= 0 || (_runtimeIncomeTimer += seconds) < RuntimeIncomeDelay) return;
        _runtimeIncomeTimer = 0;
        var now = World.Clock.UtcNow;
        foreach (var horse in _stableService.GetAllHorses())
        {
            if (!SpotManager.TryGetSpot(horse.UniqueID, out var place)) continue;
            if (Pay(horse.Stat.CurrencyType, Owed(horse, now) * RunTimeIncomeMultiply, place)) _paidHorses.Add(horse.UniqueID);
        }
        StampPaid(now);
    }

    [Inject]
    private void Construct(
        IStableService stableService,
        IStableMarketService market,
        IOfflineIncomeService offlineIncome,
        GameResourcesConfig resources,
        UserTimeTracker userTimeTracker)
    {
        _stableService = stableService;
        _market = market;
        _offlineIncomeService = offlineIncome;
        _resourcesConfig = resources;
        _userTimeTracker = userTimeTracker;
    }

    /// <summary>Nothing for a horse that was never paid. A payment that a clock has put into the future counts as one of now.</summary>
    private float Owed(HorseSaveData horse, DateTime now)
    {
        var since = horse.Time.LastIncomeTime;
        if (since == default || since >= now || !_market.TryGetHorseHourlyIncome(horse, out _, out var hourly)) return 0;
        return MathF.Min((float)(now - since).TotalHours, HoursInPile) * hourly;
    }

    private float HourlyOf(CurrencyType type) => _stableService.GetAllHorses().Sum(horse =>
        horse.Stat.CurrencyType == type && _market.TryGetHorseHourlyIncome(horse, out _, out var hourly) ? hourly : 0);

    private bool Pay(CurrencyType type, float total, StablePlace? from)
    {
        if (IncomeHolders.FirstOrDefault(entry => entry.CurrencyType == type)?.IncomeHolder is not { } holder) return false;
        if (_resourcesConfig.GetResourceData(type) is not { } currency) return false;
        PlaceValueNumberInt amount = (int)Math.Min(total, (double)int.MaxValue);
        if (_offlineIncomeService.TryGetHolderMaxIncome(holder.UniqueID, out var most)) amount = MathPV.Min(amount, most - holder.GetCurrentIncome());
        if (float.IsFinite(HoursInPile)) amount = MathPV.Min(amount, (int)(HoursInPile * HourlyOf(type)) - holder.GetCurrentIncome());
        if (amount < 1) return false;
        if (from == null) holder.Add(currency, amount, holder.Object.Position, ItemsOfHeap);
        else holder.Add(currency, amount, from.Object.Position, Math.Max(Amount, 1), FlyAnimator.CreateIncomeHolderAnimation());
        return true;
    }

    private void StampPaid(DateTime now)
    {
        _stableService.SetLastIncomeTimes(_paidHorses, now);
        _paidHorses.Clear();
    }
}
