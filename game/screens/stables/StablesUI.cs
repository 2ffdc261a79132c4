/*
 * Runs the stables from opening to closing. A message stores the wanted horse id and calls Show;
 * PlayShowAnimation builds the list and selects a cell, and OnEndHide takes both away. The chosen
 * horse is known only through _selectedCell, which Select and Deselect alone write, and the
 * panels, prices and buttons are renewed from it. The services must be injected before Initialize,
 * which subscribes through them.
 */
namespace GameCore.UI;

/// <summary>All horses of the player in a list, and the chosen one large: to be cared for, named, ridden or sold.</summary>
public sealed partial class StablesUI : UIRootElementMono, IStablesUI
{
    private IMessagingClient _messagingClient = null!;
    private IGameResourcesService _wallet = null!;
    private IStableService _stableService = null!;
    private IBreedingService _breedingService = null!;
    private IExperienceService _experienceService = null!;
    private IStableMarketService _market = null!;
    private IAudioService _audioService = null!;
    /// <summary>
    /// The id to select at the next showing, not the horse that is ridden. Null or blank leaves the
    /// choice to PlayShowAnimation.
    /// </summary>
    private string? _defaultHorseID;
    private HorseStableCellUI? _selectedCell;

    public required StablesViewUI ViewUI { get; init; }
    public required PassiveIncomeLabelUI PassiveIncomeLabel { get; init; }
    public required StablesStatsUI StatsUI { get; init; }
    public required StableModifiersUI ModifiersUI { get; init; }
    public required HorseCollection HorseCollectionUI { get; init; }
    public required Text HorsesCountText { get; init; }
    public required Text MoneyText { get; init; }

    /// <summary>What tells of the chosen horse, and is not there without one.</summary>
    public required SceneObject[] Details { get; init; }

    public required BaseButtonUI CloseButton { get; init; }

    public IHorseStableCellUI? SelectedCell => _selectedCell;

    public HorseSaveData? SelectedHorse => _selectedCell?.BindingHorse;

    public int Meals { get; private set; }

    public bool IsKnown { get; private set; }

    public override IProgressOperation Initialize()
    {
        _messagingClient.Subscribe<OpenStablesUIMessage>(Open, SubscriptionType.Disposable);
        _messagingClient.Subscribe<ResourceUpdateMessage>(OnResourceUpdate, SubscriptionType.Disposable);
        HorseCollectionUI.OnStableCellClicked += OnCellClicked;
        CloseButton.OnClicked += () => Hide();
        InitializeCare();
        InitializeActions();
        return base.Initialize();
    }

    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        Clear(); // it may come again while it is still fading
        // Once true it stays true; an opening with an id leaves it as it was.
        IsKnown |= _defaultHorseID == null; // who steps before a box comes to see its horse
        var horses = _stableService.GetAllHorses().Where(static horse => horse.Personal.IsBorn);
        HorseCollectionUI.CreateHorseCollection(horses, new(new(IsCellStateUpdate: true)));
        // Without an id, a horse that has not arrived goes before the ridden one. An id without a
        // cell in the list gives null, and the first cell is taken instead.
        var first = string.IsNullOrWhiteSpace(_defaultHorseID) ? FindWaiting() ?? FindRidden() : HorseCollectionUI.GetStableCell(_defaultHorseID);
        Select(first ?? HorseCollectionUI.GetFirstStableCell());
        if (_selectedCell != null) HorseCollectionUI.ShowCell(_selectedCell);
    }

    protected override void OnEndHide()
    {
        // Read before Clear, which drops the selection that the id comes from.
        _defaultHorseID = IsAskedFor ? SelectedHorse?.UniqueID : null; // only covered: it comes back as it was
        Clear();
        base.OnEndHide();
        // Under another screen the stables are not left yet, so a due ride waits for the real
        // closing.
        if (!IsAskedFor) BeginRide();
    }

    protected override void OnDestroyed()
    {
        _messagingClient.Unsubscribe<OpenStablesUIMessage>(Open);
        _messagingClient.Unsubscribe<ResourceUpdateMessage>(OnResourceUpdate);
        base.OnDestroyed();
    }

    [Inject]
    private void Construct(
        IMessagingClient messagingClient,
        IGameResourcesService wallet,
        IStableService stableService,
        IBreedingService breedingService,
        IExperienceService experienceService,
        IStableMarketService market,
        IAudioService audioService)
    {
        _messagingClient = messagingClient;
        _wallet = wallet;
        _audioService = audioService;
        _stableService = stableService;
        _breedingService = breedingService;
        _experienceService = experienceService;
        _market = market;
    }

    private void Open(OpenStablesUIMessage message)
    {
        // Stored before Show, because PlayShowAnimation chooses the cell by it.
        _defaultHorseID = message.HorseID;
        Show();
    }

    /// <summary>Who calls for the player is why he has come.</summary>
    private HorseStableCellUI? FindWaiting() => HorseCollectionUI.GetAllStableCells().FirstOrDefault(static cell => !cell.BindingHorse.Personal.HasArrived);

    private HorseStableCellUI? FindRidden() => _stableService.TryGetDefaultHorse(out var ridden) ? HorseCollectionUI.GetStableCell(ridden.UniqueID) : null;

    private void OnResourceUpdate(ResourceUpdateMessage message)
    {
        // Changes are passed over while the screen is away, as Select writes the money anew at the
        // next showing.
        if (IsDisplaying && message.ResourceType == CurrencyType.Money) UpdateMoney();
    }

    private void OnCellClicked(HorseStableCellUI cell)
    {
        // Selecting the same cell again would rebuild its stats and let the message about having
        // learnt enough come twice.
        if (cell != _selectedCell) Select(cell);
        HorseCollectionUI.ShowCell(cell);
    }

    private void Clear()
    {
        // This also drops the callback of a pending sale, so coins still in the air no longer sell
        // anything.
        SellPopupUI.HideImmediately();
        // Comes before the cells are destroyed, because it still calls the selected one.
        Deselect();
        HorseCollectionUI.DestroyHorseCollection();
        ViewUI.Close();
    }

    /// <summary>
    /// Does no harm without a selection, so Sell can call it and Select can call it again straight
    /// after.
    /// </summary>
    private void Deselect()
    {
        _selectedCell?.Deselect();
        _selectedCell?.IsStart = false;
        _selectedCell = null;
        StatsUI.DestroyStats();
        ModifiersUI.DestroyModifiers();
    }

    /// <summary>
    /// Null is allowed and stands for an empty list: the details are switched off, the counts are
    /// still written, and the rest is left out.
    /// </summary>
    private void Select(HorseStableCellUI? cell)
    {
        Deselect();
        // Assigned before the updates below, since UpdateMoney finds the horse for the feed price
        // through it.
        _selectedCell = cell;
        _hasToldOfEnough = false;
        cell?.Select();
        cell?.IsStart = true;
        foreach (var details in Details) details.Active = cell != null;
        HorsesCountText.Value = $"{HorseCollectionUI.Count}";
        UpdateMoney();
        if (SelectedHorse is not { } horse) return;
        ViewUI.ChangeHorse(horse);
        StatsUI.CreateStats(horse.Rarity.Level, horse.Stat.Stats);
        ModifiersUI.CreateModifiers(horse.Rarity.Rarity, horse.Stat.Modifiers);
        UpdateIncome(horse);
        UpdateButtons(horse);
    }

    private void UpdateIncome(HorseSaveData horse)
    {
        _market.TryGetHorseHourlyIncome(horse, out _, out var income);
        PassiveIncomeLabel.SetIncome(income);
    }

    private void UpdateMoney()
    {
        MoneyText.Value = $"{_wallet.GetCount(CurrencyType.Money):short}";
        UpdateFeedPrice();
    }
}
