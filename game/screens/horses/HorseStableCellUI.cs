namespace GameCore.UI;

/// <summary>
/// One horse in a list. It only knows what there is to see, and its template paints that: a cell is one object, however much it
/// shows, so that a list of hundreds opens at once.
/// </summary>
public sealed class HorseStableCellUI : Component, IHorseStableCellUI, IFramed
{
    private IStableService _stableService = null!;
    private IHorseIconService _iconService = null!;
    private bool _isStateUpdate = true;

    /// <param name="IsCellStateUpdate">Whether it tells that the horse is busy or growing.</param>
    public readonly record struct CellSettings(bool IsCellStateUpdate);

    public required SimpleButtonUI ClickButton { get; init; }

    /// <summary>The live record.</summary>
    public HorseSaveData BindingHorse { get; private set; } = new();

    public Sprite? Icon { get; private set; }
    public Rarity Rarity { get; private set; }
    public int Stars { get; private set; }
    public string LevelText { get; private set; } = "";

    /// <summary>Nothing for a grown horse that is at home.</summary>
    public IconState? State { get; private set; }

    public bool IsSelected { get; private set; }

    public bool IsStart { get; set; }

    public event Action<IHorseStableCellUI>? OnClicked;

    public void Bind(HorseSaveData horse, CellSettings settings = default)
    {
        BindingHorse = horse;
        IsStart = false;
        ApplySettings(settings);
        SetIcon(horse.UniqueID);
        SetRarity(horse.Rarity.Rarity);
        SetStars(horse.Rarity.Stars);
        UpdateLevel();
        UpdateState();
    }

    public void ApplySettings(CellSettings settings) => _isStateUpdate = settings.IsCellStateUpdate;

    public void SetIcon(string? horseID) => Icon = _iconService.GetHorseIcon(horseID);

    public void SetRarity(Rarity rarity) => Rarity = rarity;

    public void SetStars(int count) => Stars = count;

    public void SetLevelText(int level) => LevelText = $"Lvl {level}";

    public void SetState(HorsePersonalSaveData personal) => State = _isStateUpdate && !personal.IsAtHome ? _stableService.GetStatusIcons(personal) : null;

    public void UpdateState() => SetState(BindingHorse.Personal);

    public void UpdateLevel() => SetLevelText(BindingHorse.Rarity.Level);

    public void Select() => IsSelected = true;

    public void Deselect() => IsSelected = false;

    protected override void OnCreated() => ClickButton.OnClicked += () => OnClicked?.Invoke(this);

    [Inject]
    private void Construct(IStableService stableService, IHorseIconService iconService)
    {
        _stableService = stableService;
        _iconService = iconService;
    }
}
