namespace GameCore.Rewards;

/// <summary>A gift of gems, once on each day of the UTC calendar. A new day is noticed with the next scene.</summary>
public sealed class DailyGemRewardHandler : Component, IShopActivity, IInitializable
{
    public const string SaveKey = "DailyGemReward";

    private IGameResourcesService _gameResourcesService = null!;
    private ISaveService _saveService = null!;
    private IShopActivitiesRegistry _activitiesRegistry = null!;

    public required RewardButtonUI Button { get; init; }
    public int Amount { get; init; } = 1;

    /// <summary>The marker that is seen while the gift waits.</summary>
    public required NarrativeUnitTween Target { get; init; }

    /// <summary>What the button says, which tells when the next one comes.</summary>
    public required Text ButtonText { get; init; }

    private int Today => StampOf(World.Clock.UtcNow);

    private bool CanClaim => _saveService.Load<DailyGemRewardSaveData>(SaveKey).LastClaimStampUtc != Today;

    public void Initialize()
    {
        Button.OnRewardClicked += Claim;
        Refresh();
    }

    public void Register()
    {
        Button.RemoveInteractableBlock(this);
        _activitiesRegistry.Register(this);
        Target.Show();
        ButtonText.Value = "Free";
    }

    public void Unregister()
    {
        Button.AddInteractableBlock(this);
        _activitiesRegistry.Unregister(this);
        Target.Hide();
        ButtonText.Value = RewardButtonUI.Tomorrow;
    }

    [Inject]
    private void Construct(IGameResourcesService gameResourcesService, ISaveService saveService, IShopActivitiesRegistry activitiesRegistry)
    {
        _gameResourcesService = gameResourcesService;
        _saveService = saveService;
        _activitiesRegistry = activitiesRegistry;
    }

    private static int StampOf(DateTime day) => day.Year * 10000 + day.Month * 100 + day.Day;

    private void Refresh()
    {
        if (CanClaim) Register();
        else Unregister();
    }

    private void Claim(ButtonType type)
    {
        if (!CanClaim || Amount <= 0) return;
        _gameResourcesService.AddResource(new BigResourceData(CurrencyType.Gem, Amount));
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
