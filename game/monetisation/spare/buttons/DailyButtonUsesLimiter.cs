/*
 * Counts a button's uses per day in saved data and blocks the button when the limit is reached.
 * Initialize hooks the click, loads the count and applies it; each click then loads, counts and
 * applies again. Save and Apply rely on _saveData, so Load has to run before them.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>Lets a button be used only so often each day.</summary>
internal sealed class DailyButtonUsesLimiter : Component, IInitializable
{
    private ISaveService _saveService = null!;
    private UserTimeTracker _userTimeTracker = null!;
    private DailyButtonUsesLimiterSaveData? _saveData;

    public required BaseButtonUI Button { get; init; }
    public Text? UsesLeftText { get; init; }
    public string UsesLeftFormat { get; init; } = "{0}";

    /// <summary>0 sets no limit.</summary>
    public int MaxUsesPerDay { get; init; } = 1;

    /// <summary>For buttons without a placement name.</summary>
    public string SaveKey { get; init; } = nameof(DailyButtonUsesLimiter);

    /// <summary>Without it, buttons of different placements may share one count.</summary>
    public bool UsePlacementNameKey { get; init; } = true;

    /// <summary>
    /// A count from another day reads as 0, as does one not loaded yet.
    /// </summary>
    public int UsesToday => _saveData?.Date == Today() ? _saveData.Uses : 0;

    /// <summary>
    /// With UsePlacementNameKey on, a button that is no RewardButtonUI throws here; with it off,
    /// Placement is not read. A placement "Shop" gives "ShopLimiter".
    /// </summary>
    private string Key => UsePlacementNameKey && Placement != "" ? Placement + "Limiter" : SaveKey;

    private string Placement => Button is RewardButtonUI button
        ? button.PlacementName
        : throw new InvalidOperationException($"{nameof(DailyButtonUsesLimiter)} requires RewardButtonUI when UsePlacementNameKey is enabled.");

    [Inject]
    private void Construct(ISaveService saveService, UserTimeTracker userTimeTracker)
    {
        _saveService = saveService;
        _userTimeTracker = userTimeTracker;
    }

    public void Initialize()
    {
        // Data still missing marks the first run, so a repeated Initialize does not count each
        // click twice.
        if (_saveData == null) Button.OnClicked += Count;
        Load();
        Apply();
    }

    public void ResetToday()
    {
        Load();
        Save(0);
        Apply();
    }

    /// <summary>It may be another day.</summary>
    protected override void OnEnabled()
    {
        // The component may be enabled before Initialize has loaded anything.
        if (_saveData != null) Apply();
    }

    protected override void OnDestroyed() => Button.OnClicked -= Count;

    private void Count()
    {
        // Loaded afresh, because another limiter with the same key may have counted since.
        Load();
        if (UsesToday < MaxUsesPerDay) Save(UsesToday + 1);
        Apply();
    }

    private void Load() => _saveData = _saveService.Load<DailyButtonUsesLimiterSaveData>(Key);

    private void Save(int uses)
    {
        _saveData!.Date = Today();
        _saveData.Uses = uses;
        _saveService.Save(Key, _saveData);
    }

    private string Today() => _userTimeTracker.CurrentDateTime.ToString("yyyy-MM-dd");

    private void Apply()
    {
        if (_saveData!.Date != Today()) Save(0);
        var left = Math.Max(0, MaxUsesPerDay - UsesToday);
        // With a limit of 3, two uses leave 1 and the third blocks. A limit of 0 also leaves 0,
        // hence the first condition.
        Button.SetInteractableBlock(this, isBlocked: MaxUsesPerDay > 0 && left == 0);
        UsesLeftText?.Value = string.Format(UsesLeftFormat, left);
    }
}
