/*
 * Offers the gift while the saved day differs from today. Refresh compares the two and calls
 * Register or Unregister, which set button, marker, timer and registry together. It runs at the
 * start, after a claim and on the first tick of a new day. Construct must have injected the
 * services before Initialize.
 */
namespace GameCore.Rewards;

/// <summary>A gift of gems, once on each day of the UTC calendar.</summary>
public sealed class DailyGemRewardHandler : Component, IShopActivity, IInitializable
{
    public const string SaveKey = "DailyGemReward";

    private IGameResourcesService _gameResourcesService = null!;
    private ISaveService _saveService = null!;
    private IShopActivitiesRegistry _activitiesRegistry = null!;
    private IMessagingClient _messages = null!;
    private DateTime _day; // which is shown

    public required RewardButtonUI Button { get; init; }
    public int Amount { get; init; } = 1;

    /// <summary>The marker that is seen while the gift waits.</summary>
    public required NarrativeUnitTween Target { get; init; }

    /// <summary>What the button says.</summary>
    public required Text ButtonText { get; init; }

    /// <summary>Writes there when the next one comes.</summary>
    public required DailyResetTimerUI NextDay { get; init; }

    private int Today => StampOf(World.Clock.UtcNow);

    /// <summary>
    /// The smallest possible stamp is 10101, so the 0 from before the first claim matches no day
    /// and the first gift is free at once.
    /// </summary>
    private bool CanClaim => _saveService.Load<DailyGemRewardSaveData>(SaveKey).LastClaimStampUtc != Today;

    public void Initialize()
    {
        Button.OnRewardClicked += Claim;
        Refresh();
        _messages.Subscribe<TickData>(NoticeNewDay, SubscriptionType.Disposable); // also while the shop is closed, as its button tells of it
    }

    public void Register()
    {
        Button.RemoveInteractableBlock(this);
        _activitiesRegistry.Register(this);
        Target.Show();
        // The timer writes to the same text, so it is switched off before the text is set.
        NextDay.Enabled = false;
        ButtonText.Value = "Free";
    }

    public void Unregister()
    {
        Button.AddInteractableBlock(this);
        _activitiesRegistry.Unregister(this);
        Target.Hide();
        NextDay.Enabled = true;
    }

    protected override void OnDestroyed() => _messages.Unsubscribe<TickData>(NoticeNewDay);

    [Inject]
    private void Construct(
        IGameResourcesService gameResourcesService, ISaveService saveService, IShopActivitiesRegistry activitiesRegistry, IMessagingClient messages)
    {
        _messages = messages;
        _gameResourcesService = gameResourcesService;
        _saveService = saveService;
        _activitiesRegistry = activitiesRegistry;
    }

    /// <summary>
    /// Gives each date a number of its own: 9 March 2025 is 20250000 + 300 + 9 = 20250309. Saved
    /// games hold this number, so another formula would make a gift already taken today look
    /// unclaimed.
    /// </summary>
    private static int StampOf(DateTime day) => day.Year * 10000 + day.Month * 100 + day.Day;

    private void NoticeNewDay(TickData tick)
    {
        // Compares dates in memory, so the save is not loaded on every tick. If 9 March is shown,
        // the first tick at or after midnight UTC refreshes to 10 March.
        if (World.Clock.UtcNow.Date != _day) Refresh();
    }

    private void Refresh()
    {
        _day = World.Clock.UtcNow.Date;
        if (CanClaim) Register();
        else Unregister();
    }

    private void Claim(ButtonType type)
    {
        // Asked again at the click, whatever the button shows. An amount of zero or less grants
        // nothing and does not use up the day.
        if (!CanClaim || Amount <= 0) return;
        _gameResourcesService.AddResource(new BigResourceData(CurrencyType.Gem, Amount));
        // Must come before Refresh, which reads the save to decide; the other way round the button
        // would still say that the gift is free.
        _saveService.Save(SaveKey, new DailyGemRewardSaveData { LastClaimStampUtc = Today });
        Refresh();
    }

    [StoredAs("GameCore.Rewards.DailyGemRewardHandler+DailyGemRewardSaveData")]
    public sealed class DailyGemRewardSaveData : RootSaveData
    {
        /// <summary>The day as a number like 20261224; 0 before the first claim.</summary>
        public int LastClaimStampUtc;
    }
}
