/*
 * Fills the panel for one horse and keeps it current. Construct takes the services, and
 * ChangeHorse then stores the horse in _horse, which the refresh methods, the price and the rename
 * popup read. UpdateStatus and UpdateLevel redraw a part of the panel without rebuilding the
 * preview, while Close hides the popup, stops the bar and clears the preview.
 */
namespace GameCore.UI;

/// <summary>The chosen horse, alive and to be turned by hand, with its name, what it is doing and how far it has come.</summary>
public sealed class StablesViewUI : Component
{
    private IStableService _stableService = null!;
    private IBreedingService _breedingService = null!;
    private IGrowingService _growingService = null!;
    private IExperienceService _experienceService = null!;
    private IStableMarketService _market = null!;
    private HorseSaveData _horse = new();

    /// <summary>Shows a <see cref="StablePreviewHorse"/>.</summary>
    public required HorsePreviewUI PreviewUI { get; init; }

    public required ExperienceProgressBar ExperienceProgressBar { get; init; }
    public required NameFieldUI NameField { get; init; }
    public required HorseStatusLabelUI HorseStatusLabel { get; init; }
    public required TimerUI TimerUI { get; init; }
    public required RenamePopupUI RenamePopup { get; init; }

    /// <summary>What the horse would fetch.</summary>
    public required Text CostText { get; init; }

    /// <summary>
    /// A null horse passes the cast and ends in the exception here; one of another type fails at
    /// the cast itself.
    /// </summary>
    public StablePreviewHorse Preview => (StablePreviewHorse?)PreviewUI.Horse ?? throw new InvalidOperationException("No horse is shown.");

    public void Close()
    {
        RenamePopup.HideImmediately();
        ExperienceProgressBar.Stop();
        PreviewUI.Clear();
    }

    public void ChangeHorse(HorseSaveData horse)
    {
        // Has to come first: UpdateStatus, UpdateCost and Experience read the field and not the
        // argument, and would otherwise show the horse before.
        _horse = horse;
        NameField.Setup(horse.Personal.Name, horse.Rarity);
        UpdateStatus();
        UpdateCost();
        ExperienceProgressBar.Setup(Experience, horse.Rarity.Level);
        PreviewUI.Show(horse);
    }

    public void UpdateStatus()
    {
        if (_stableService.GetStatusIcons(_horse) is { } status) HorseStatusLabel.SetStatus(status.StringText, status.Icon);
        // Hidden before the search, so that the early return below leaves no timer of an earlier
        // horse or state on view.
        TimerUI.Hide();
        if (FindTimer() is not { } timer) return;
        TimerUI.Init(timer);
        TimerUI.Show();
    }

    public void UpdateLevel()
    {
        ExperienceProgressBar.SetProgress(Experience, _horse.Rarity.Level);
        // The price is worked out from the level as well as the rarity, so it has to follow each
        // change of level.
        UpdateCost();
    }

    protected override void OnCreated()
    {
        // The handler reads _horse at the click, so one subscription serves whichever horse is
        // shown by then.
        NameField.OnClicked += () => RenamePopup.Show(_horse.Personal.Name, Rename);
        ExperienceProgressBar.OnLevelReached += () => Preview.Cheer();
    }

    private ExperienceInfo Experience => _experienceService.GetExperienceInfo(_horse.Rarity.Level, _horse.Rarity.TotalExperience);

    [Inject]
    private void Construct(
        IStableService stableService,
        IBreedingService breedingService,
        IGrowingService growingService,
        IExperienceService experienceService,
        IStableMarketService market)
    {
        _stableService = stableService;
        _breedingService = breedingService;
        _growingService = growingService;
        _experienceService = experienceService;
        _market = market;
    }

    /// <summary>
    /// A failed lookup falls through to the next arm: a horse below Grown without a growing timer
    /// still gets its breeding timer if its status is Breeding, and null otherwise. Growing wins
    /// where both would fit.
    /// </summary>
    private SavableTimer? FindTimer() => _horse.Personal switch
    {
        { GrownStage: < GrownStage.Grown } when _growingService.TryGetTimer(_horse.UniqueID, out var timer) => timer,
        { ActivityStatus: ActivityStatus.Breeding } when _breedingService.TryGetTimerByHorse(_horse.UniqueID, out var timer) => timer,
        _ => null,
    };

    private void UpdateCost() => CostText.Value = $"{_market.GetHorsePrice(_horse.Rarity.Level, _horse.Rarity.Rarity):short}";

    private void Rename(string name)
    {
        // The service gets the new name by the horse's ID; the field is set by hand, as nothing
        // here redraws it.
        _stableService.ChangeHorseName(_horse.UniqueID, name);
        NameField.SetHorseName(name);
        Preview.Greet();
    }
}
