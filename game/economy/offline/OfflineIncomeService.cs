/*
 * Works out what enabled places earn from the time that has passed, and adds it to the saved
 * records of their piles. AccrueUntilNow is the core: it pays the span from a scene's stamp to now
 * and then moves the stamp, so that no span is paid twice. The scene events pay, remove and set
 * stamps around a visit, while PayPresent bypasses them and hands coins to the live piles.
 * SetCurrentIncome and SetEnabled supply the rates.
 */
namespace GameCore.Gameplay.Currency;

/// <summary>
/// Adds to the piles' records while their scene is not loaded. A scene that is loaded earns by itself: it is paid up to the
/// moment in which it is entered, and bears no stamp until it is left. Only while no frames run is it paid like the others.
/// </summary>
internal sealed class OfflineIncomeService : IOfflineIncomeService, IDisposable
{
    private const string SaveKey = "offline_income_progress";

    private readonly World _world;
    private readonly OfflineIncomeConfig _config;
    private readonly ISaveService _saveService;
    private readonly UserTimeTracker _userTimeTracker;
    private readonly IIncomeService _incomeService;
    private readonly GameResourcesConfig _resourcesConfig;

    public OfflineIncomeService(
        World world,
        OfflineIncomeConfig config,
        ISaveService saveService,
        UserTimeTracker userTimeTracker,
        IIncomeService incomeService,
        GameResourcesConfig resourcesConfig)
    {
        _world = world;
        _config = config;
        _saveService = saveService;
        _userTimeTracker = userTimeTracker;
        _incomeService = incomeService;
        _resourcesConfig = resourcesConfig;
        world.Scenes.Started += PayEntered;
        world.Scenes.Loaded += Unstamp;
        world.Scenes.Unloaded += StampLeft;
        userTimeTracker.Returned += PayPresent;
    }

    /// <summary>
    /// Loaded at first use and kept from then on; a change to it lasts only once SaveProgress has
    /// run.
    /// </summary>
    private OfflineIncomeProgressSaveData Progress => field ??= _saveService.Load<OfflineIncomeProgressSaveData>(SaveKey);

    public void ProcessOfflineIncome()
    {
        foreach (var scene in _config.SceneEntries)
        {
            if (IsLoaded(scene.ScenePath)) continue;
            // TryAdd keeps the stamp of a scene that was left earlier; replacing it would lose the
            // time between leaving it and closing the game.
            Progress.SceneLastProcessTimes.TryAdd(scene.ScenePath, _userTimeTracker.PreviousOnlineDateTime.Ticks); // the game was closed there
            AccrueUntilNow(scene.ScenePath);
        }
    }

    public void SetCurrentIncome(string id, PlaceValueNumberInt income)
    {
        GetOrAdd(id).CurrentIncome = income;
        SaveProgress();
    }

    public void SetEnabled(string id, bool isEnabled)
    {
        GetOrAdd(id).IsEnabled = isEnabled;
        SaveProgress();
    }

    public OfflineIncomeSceneSnapshot GetSceneIncome(string scenePath)
    {
        // Brings the records up to now first, so the sum includes what was earned since the last
        // call.
        AccrueUntilNow(scenePath);
        var currency = CurrencyType.None;
        var sum = PlaceValueNumberInt.ZeroNumber;
        foreach (var key in HolderKeys(scenePath))
        {
            foreach (var (type, amount) in _saveService.Load<IncomeHolder.SaveData>(key).Income)
            {
                if (amount <= 0) continue;
                // The first positive amount fixes the currency, and others are left out: 30 of
                // one, 5 of another and 20 of the first give 50 of the first.
                if (currency == CurrencyType.None) currency = type;
                if (currency == type) sum += amount;
            }
        }
        return new(sum > 0, currency, sum);
    }

    public void ClearSceneIncome(string scenePath, BigResourceData collected)
    {
        var currency = collected.Type;
        var rest = collected.Value;
        foreach (var key in HolderKeys(scenePath))
        {
            var record = _saveService.Load<IncomeHolder.SaveData>(key);
            // A pile gives no more than it holds: 50 collected from piles of 30 and 40 leaves 0
            // and 20.
            var taken = MathPV.Min(rest, record.Income.GetValueOrDefault(currency));
            if (taken <= 0) continue;
            record.Income[currency] -= taken;
            _saveService.Save(key, record);
            rest -= taken;
        }
    }

    public bool TryGetHolderMaxIncome(string incomeHolderKey, out PlaceValueNumberInt maxIncome)
    {
        foreach (var scene in _config.SceneEntries)
        {
            foreach (var entry in scene.Entries)
            {
                // An entry without settings is passed over and the search goes on, so the result
                // is false only if no entry of this pile has any.
                if (entry.IncomeHolderKey != incomeHolderKey || _config.FindSettings(entry.SettingsId) is not { } settings) continue;
                maxIncome = settings.OfflineMaxIncome;
                return true;
            }
        }
        maxIncome = default;
        return false;
    }

    public void Dispose()
    {
        _world.Scenes.Started -= PayEntered;
        _world.Scenes.Loaded -= Unstamp;
        _world.Scenes.Unloaded -= StampLeft;
        _userTimeTracker.Returned -= PayPresent;
    }

    /// <summary>
    /// Several places may share one pile; without Distinct its record would be summed more than
    /// once.
    /// </summary>
    private IEnumerable<string> HolderKeys(string scenePath) =>
        _config.SceneEntries.Where(scene => scene.ScenePath == scenePath).SelectMany(scene => scene.Entries).Select(entry => entry.IncomeHolderKey).Distinct();

    private OfflineIncomeSceneEntry? FindScene(string scenePath) => _config.SceneEntries.FirstOrDefault(scene => scene.ScenePath == scenePath);

    private bool IsLoaded(string scenePath) => _world.Scenes.Current?.Name == scenePath;

    private void AccrueUntilNow(string scenePath)
    {
        if (IsLoaded(scenePath) || FindScene(scenePath) is not { } scene) return;
        // Zero means that there is no stamp: nothing is paid, but the stamp set below starts the
        // count.
        if (Progress.SceneLastProcessTimes.GetValueOrDefault(scenePath) is var last and not 0)
        {
            var seconds = TimeSpan.FromTicks(_userTimeTracker.CurrentDateTime.Ticks - last).TotalSeconds;
            if (seconds == 0) return;
            if (seconds > 0) // otherwise the clock was ahead, and has been set right
                foreach (var entry in scene.Entries) Accrue(scenePath, entry, seconds);
        }
        // Stamps even when the clock went back, since a stamp in the future would hold up earnings
        // until the clock had caught up.
        Stamp(scenePath);
        SaveProgress();
    }

    /// <summary>What a place earns in that time, before it is raised by what the player has bought.</summary>
    private PlaceValueNumberInt EarningsOf(OfflineIncomeEntry entry, OfflineIncomeSettingsEntry settings, double seconds)
    {
        // A place that never reported itself, is switched off or has no income earns nothing.
        if (!Progress.Entries.TryGetValue(entry.Id, out var progress) || !progress.IsEnabled || progress.CurrentIncome <= 0) return 0;
        // An income of 20 over 60 seconds, with an interval of 10 and a coefficient of 0.5, gives
        // 20 * 3 = 60. The cap applies to the span of this one call.
        return MathPV.Min(progress.CurrentIncome * (seconds / settings.ServeInterval * settings.ServeCoefficient), settings.OfflineMaxIncome);
    }

    private void Accrue(string scenePath, OfflineIncomeEntry entry, double seconds)
    {
        if (_config.FindSettings(entry.SettingsId) is not { } settings) return;
        var amount = EarningsOf(entry, settings, seconds);
        // Adjusted after the cap, so what the player has bought can carry the amount past
        // OfflineMaxIncome.
        amount = _incomeService.GetAdjustedIncomeAmount(scenePath, settings.BusinessType, settings.CurrencyType, amount);
        if (amount <= 0) return;
        var record = _saveService.Load<IncomeHolder.SaveData>(entry.IncomeHolderKey);
        record.Income[settings.CurrencyType] = record.Income.GetValueOrDefault(settings.CurrencyType) + amount;
        _saveService.Save(entry.IncomeHolderKey, record);
    }

    /// <summary>The guests of the loaded scene stood still with the frames. Its piles keep their own records, so they are given the coins.</summary>
    private void PayPresent(int seconds)
    {
        if (_world.Scenes.Current is not { } current || FindScene(current.Name) is not { } scene) return;
        var piles = _world.All<IncomeHolder>();
        foreach (var entry in scene.Entries)
        {
            if (_config.FindSettings(entry.SettingsId) is not { } settings) continue;
            if (_resourcesConfig.GetResourceData(settings.CurrencyType) is not { } currency) continue;
            // The amount goes over unadjusted, unlike in Accrue. A place whose pile is not found
            // in the world is passed over.
            if (piles.Find(pile => pile.UniqueID == entry.IncomeHolderKey) is { } pile)
                pile.AddImmediately(currency, EarningsOf(entry, settings, seconds), pile.Object.Position);
        }
    }

    /// <summary>
    /// Relies on Current not being the entered scene yet, because IsLoaded would otherwise end the
    /// accrual before it pays.
    /// </summary>
    private void PayEntered(SceneLoad load) => AccrueUntilNow(load.Name);

    /// <summary>
    /// Without a stamp, a game closed in this scene is later paid from the last time online,
    /// through the TryAdd in ProcessOfflineIncome.
    /// </summary>
    private void Unstamp(Scene scene)
    {
        if (Progress.SceneLastProcessTimes.Remove(scene.Name)) SaveProgress();
    }

    private void StampLeft(Scene scene)
    {
        // Scenes without earning places get no stamp. The others are stamped without being paid,
        // as the time spent in them was earned live.
        if (_config.SceneEntries.All(entry => entry.ScenePath != scene.Name)) return;
        Stamp(scene.Name);
        SaveProgress();
    }

    private void Stamp(string scenePath) => Progress.SceneLastProcessTimes[scenePath] = _userTimeTracker.CurrentDateTime.Ticks;

    /// <summary>
    /// A new entry is disabled and has no income, so a place earns only after both setters have
    /// reported it.
    /// </summary>
    private OfflineIncomeProgressEntry GetOrAdd(string id)
    {
        if (!Progress.Entries.TryGetValue(id, out var entry)) Progress.Entries.Add(id, entry = new());
        return entry;
    }

    private void SaveProgress() => _saveService.Save(SaveKey, Progress);
}
