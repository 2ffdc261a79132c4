/*
 * Runs the choice of two parents from opening to breeding. Horse cells and parent places both lead
 * to Choose, which changes the selection and then has UpdateChoice refresh the stats, the breed
 * button and the marked cell. The outcome panel owns the list of chosen horses, while the
 * collection's cells only mirror it, so both must change together. Chosen IDs wait in a field
 * until the show animation has built the cells to select.
 */
namespace GameCore.UI;

/// <summary>Two grown horses are chosen, the screen tells what their foal may become, and a press brings them together.</summary>
public sealed class BreedingUI : UIRootElementMono, IBreedingUI
{
    /// <summary>
    /// Serves both as the number needed to breed and as the most that can be chosen before one is
    /// replaced.
    /// </summary>
    private const int MinBreedingSlotsCount = 2;

    private const string NoTwoHorses = "Two horses must be selected";
    private const string NoFreeStalls = "You can’t breed because there are no free stalls in your stables";
    private const string NoFreeSpots = "First see who waits for you in the foal pen!";

    private IStableService _stableService = null!;
    private IBreedingService _breedingService = null!;
    private IMessagingClient _messagingClient = null!;
    private TipsData _tipsData = null!;
    private ManualUnscaledTimer _popupTimer = null!;
    /// <summary>
    /// Null when the opening message named no spot; Breed then calls the overload without one.
    /// </summary>
    private string? _currentBreedingSpotID;
    /// <summary>
    /// Holds IDs rather than cells, because the cells are destroyed on hiding and built anew on
    /// showing.
    /// </summary>
    private string[] _chosen = []; // before the screen comes up, or while another one covers it

    public required BreedingOutcomeUI OutcomeUI { get; init; }
    public required BreedingStatsUI StatsUI { get; init; }
    public required StableModifiersUI ModifiersUI { get; init; }
    public required HorseCollection HorseCollectionUI { get; init; }
    public required Text TipText { get; init; }
    public required BaseButtonUI StablesButton { get; init; }
    public required BaseButtonUI BreedButton { get; init; }
    public required BaseButtonUI CloseButton { get; init; }

    public IHorseCollection HorseCollection => HorseCollectionUI;

    /// <summary>What stands in the way of a foal, if anything does.</summary>
    private string? Obstacle =>
        OutcomeUI.SlotsCount < MinBreedingSlotsCount ? NoTwoHorses
        : !_stableService.IsCanAddNewHorse() ? NoFreeStalls
        : !_breedingService.IsHasFreeBreedingSpot() ? NoFreeSpots
        : null;

    /// <summary>The next one to choose.</summary>
    private HorseStableCellUI? FirstFree => HorseCollectionUI.GetAllStableCells()
        .Where(static cell => !cell.IsSelected)
        .MinBy(static cell => cell.BindingHorse.Personal.ActivityStatus == ActivityStatus.Riding);

    public override IProgressOperation Initialize()
    {
        _popupTimer = new(World.Clock);
        _messagingClient.Subscribe<OpenBreedingMessage>(Open, SubscriptionType.Disposable);
        HorseCollectionUI.OnStableCellClicked += Choose;
        OutcomeUI.Initialize();
        OutcomeUI.OnPreviewCellClicked += Choose;
        OutcomeUI.OnEmptySlotClicked += ChooseAny;
        StablesButton.OnClicked += GoToStables;
        BreedButton.OnClicked += Breed;
        BreedButton.OnCanceled += Warn;
        CloseButton.OnClicked += () => Hide();
        return base.Initialize();
    }

    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        // If no tip is drawn, the present one stays.
        TipText.Value = _tipsData.Tips.GetRandom(World.LookChance, TipText.Value) ?? TipText.Value;
        HorseCollectionUI.CreateHorseCollection(_stableService.GetAllHorses().Where(static horse => horse.Personal.IsAvailable), new(new(true)));
        ModifiersUI.CreateModifiers();
        OutcomeUI.Clear();
        // Needed even though Choose does the same: with no horse waiting in the field, the loop
        // below never calls it.
        UpdateChoice();
        // An ID without a cell, such as that of a horse no longer available, is skipped.
        foreach (var horse in _chosen)
            if (HorseCollectionUI.GetStableCell(horse) is { } cell) Choose(cell);
        _chosen = [];
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        // Must come before the outcome is cleared, or there would be nothing left to remember. IDs
        // already waiting, as Open leaves them, are not overwritten.
        if (IsAskedFor && _chosen.Length == 0) _chosen = [.. OutcomeUI.Horses.Select(static horse => horse.UniqueID)];
        ModifiersUI.DestroyModifiers();
        HorseCollectionUI.DestroyHorseCollection();
        OutcomeUI.Clear();
    }

    protected override void OnDestroyed()
    {
        _messagingClient.Unsubscribe<OpenBreedingMessage>(Open);
        base.OnDestroyed();
    }

    [Inject]
    private void Construct(IStableService stableService, IBreedingService breedingService, IMessagingClient messagingClient, TipsData tipsData)
    {
        _stableService = stableService;
        _breedingService = breedingService;
        _messagingClient = messagingClient;
        _tipsData = tipsData;
    }

    private void Open(OpenBreedingMessage message)
    {
        // Each message replaces the spot, even with null, so that one from an earlier opening is
        // not used again.
        _currentBreedingSpotID = message.BreedingSpotID;
        _chosen = message.HorseID is { } first ? [first] : [];
        Show();
    }

    /// <summary>A chosen horse is taken back; a third one takes the place of the one that was chosen last.</summary>
    private void Choose(HorseStableCellUI cell)
    {
        var horse = cell.BindingHorse;
        if (OutcomeUI.Contains(horse)) TakeBack(horse);
        else
        {
            // Frees a place first, since SetCell refuses a horse when all are filled. With A and B
            // chosen, pressing C takes B back and leaves A and C.
            if (OutcomeUI.SlotsCount == MinBreedingSlotsCount) TakeBack(OutcomeUI.Horses[^1]);
            cell.Select();
            OutcomeUI.SetCell(horse);
        }
        UpdateChoice();
    }

    /// <summary>Whoever presses an empty place gets the next horse that nobody rides, and may still change it for another.</summary>
    private void ChooseAny()
    {
        // False sorts before true, so a ridden horse comes up only when no other unselected one is
        // left; null means that there is no unselected cell.
        if (FirstFree is not { } next) return;
        Choose(next);
        HorseCollectionUI.ShowCell(next);
    }

    private void TakeBack(HorseSaveData horse)
    {
        HorseCollectionUI.GetStableCell(horse.UniqueID)?.Deselect();
        OutcomeUI.RemoveCell(horse);
    }

    private void UpdateChoice()
    {
        // Has to run after every change to the selection, since nothing here recalculates by
        // itself.
        StatsUI.UpdateStats(OutcomeUI.Horses);
        BreedButton.SetInteractableBlock(this, isBlocked: Obstacle != null);
        // Read once before the loop, because the property searches through the cells at each call.
        var next = FirstFree;
        foreach (var cell in HorseCollectionUI.GetAllStableCells()) cell.IsStart = cell == next;
    }

    private void Breed()
    {
        // Relies on the block set in UpdateChoice, which holds while fewer than two horses are
        // chosen; otherwise these indexes would fail.
        var (first, second) = (OutcomeUI.Horses[0], OutcomeUI.Horses[1]);
        if (_currentBreedingSpotID is { } spot) _breedingService.StartBreeding(spot, first, second);
        else _breedingService.StartBreeding(first, second);
        Hide();
    }

    private void Warn()
    {
        // The timer is ticked only when a warning is sent, so a press with no obstacle does not
        // delay the next one. Of several obstacles, only the first is told: horses, then stalls,
        // then spots.
        if (!_popupTimer.IsPassed || Obstacle is not { } text) return;
        _popupTimer.Tick();
        _messagingClient.Publish(ShowPopUpTextRequest.Over(BreedButton, text));
    }

    private void GoToStables()
    {
        _messagingClient.Publish(new OpenStablesUIMessage(null));
        Hide();
    }
}
