namespace GameCore.UI;

/// <summary>The chosen horse, alive and to be turned by hand, with its name, what it is doing and how far it has come.</summary>
public sealed class StablesViewUI : Component
{
    private static readonly Vector3 Offstage = new(0, -100, 0); // no camera of the world looks there

    private IPoolService _poolService = null!;
    private IStableService _stableService = null!;
    private IBreedingService _breedingService = null!;
    private IGrowingService _growingService = null!;
    private IExperienceService _experienceService = null!;
    private IStableMarketService _market = null!;
    private IHorseStyleGeneratorService _styles = null!;
    private HorseSaveData _horse = new();
    private StablePreviewHorse? _previewWorldRender;
    private HorseVisualStyle? _look;

    public required PreviewRender PreviewRender { get; init; }
    public required Image PreviewIMG { get; init; }
    public required ExperienceProgressBar ExperienceProgressBar { get; init; }
    public required NameFieldUI NameField { get; init; }
    public required HorseStatusLabelUI HorseStatusLabel { get; init; }
    public required TimerUI TimerUI { get; init; }
    public required RenamePopupUI RenamePopup { get; init; }

    /// <summary>What the horse would fetch.</summary>
    public required Text CostText { get; init; }

    /// <summary>With a <see cref="StablePreviewHorse"/>.</summary>
    public required Template PreviewRenderTemplate { get; init; }

    public StablePreviewHorse Preview => _previewWorldRender ?? throw new InvalidOperationException("The stables are not open.");

    public void Open()
    {
        Close();
        _previewWorldRender = _poolService.Spawn<StablePreviewHorse>(PreviewRenderTemplate, Offstage, Quaternion.Identity);
        PreviewRender.Bind(Preview);
        PreviewIMG.Sprite = Sprite.Of("Horse preview", Preview.RenderTexture);
    }

    public void Close()
    {
        RenamePopup.HideImmediately();
        PreviewRender.Unbind();
        PreviewIMG.Sprite = null;
        if (_previewWorldRender.IsAlive())
        {
            _previewWorldRender.HorseVisualController.Dispose();
            _poolService.Despawn(_previewWorldRender);
        }
        _previewWorldRender = null;
    }

    public void ChangeHorse(HorseSaveData horse)
    {
        _horse = horse;
        NameField.Setup(horse.Personal.Name, horse.Rarity);
        UpdateStatus();
        UpdateCost();
        ExperienceProgressBar.Setup(Experience, horse.Rarity.Level);
        _look = _look == null ? _styles.GenerateStyleFrom(horse) : _styles.ChangeVisualStyle(_look, horse);
        Preview.Present(horse.Personal.GrownStage, _look);
    }

    public void UpdateStatus()
    {
        if (_stableService.GetStatusIcons(_horse.Personal) is { } status) HorseStatusLabel.SetStatus(status.StringText, status.Icon);
        TimerUI.Hide();
        if (FindTimer() is not { } timer) return;
        TimerUI.Init(timer);
        TimerUI.Show();
    }

    public void UpdateLevel()
    {
        ExperienceProgressBar.SetProgress(Experience, _horse.Rarity.Level);
        UpdateCost();
    }

    protected override void OnCreated()
    {
        NameField.OnClicked += () => RenamePopup.Show(_horse.Personal.Name, Rename);
        ExperienceProgressBar.OnLevelReached += () => _previewWorldRender?.Cheer();
    }

    private ExperienceInfo Experience => _experienceService.GetExperienceInfo(_horse.Rarity.Level, _horse.Rarity.TotalExperience);

    [Inject]
    private void Construct(
        IPoolService poolService,
        IStableService stableService,
        IBreedingService breedingService,
        IGrowingService growingService,
        IExperienceService experienceService,
        IStableMarketService market,
        IHorseStyleGeneratorService styles)
    {
        (_poolService, _styles, _market) = (poolService, styles, market);
        (_stableService, _breedingService, _growingService, _experienceService) = (stableService, breedingService, growingService, experienceService);
    }

    private SavableTimer? FindTimer() => _horse.Personal switch
    {
        { GrownStage: < GrownStage.Grown } when _growingService.TryGetTimer(_horse.UniqueID, out var timer) => timer,
        { ActivityStatus: ActivityStatus.Breeding } when _breedingService.TryGetTimerByHorse(_horse.UniqueID, out var timer) => timer,
        _ => null,
    };

    private void UpdateCost() => CostText.Value = _market.GetHorsePrice(_horse.Rarity.Level, _horse.Rarity.Rarity).FormatToBigNumber();

    private void Rename(string name)
    {
        _stableService.ChangeHorseName(_horse.UniqueID, name);
        NameField.SetHorseName(name);
        Preview.Greet();
    }
}
