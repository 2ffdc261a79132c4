namespace GameCore.UI;

/// <summary>A horse's name, with its rarity, its stars and the button that renames it.</summary>
public sealed class NameFieldUI : Component
{
    private IRarityService _rarityService = null!;

    public required Text NameText { get; init; }
    public required Text RarityText { get; init; }
    public required SceneObject[] Stars { get; init; }
    public required SimpleButtonUI RenameButton { get; init; }

    /// <summary>Its template takes its colours from this.</summary>
    public Rarity Rarity { get; private set; }

    public event Action? OnClicked;

    public void Setup(string name, HorseRaritySaveData rarity)
    {
        SetHorseName(name);
        Rarity = rarity.Rarity;
        RarityText.Value = _rarityService.GetRarityData(Rarity).ShortName;
        for (var i = 0; i < Stars.Length; i++) Stars[i].Active = i < rarity.Stars;
    }

    public void SetHorseName(string name) => NameText.Value = name;

    protected override void OnCreated() => RenameButton.OnClicked += () => OnClicked?.Invoke();

    [Inject]
    private void Construct(IRarityService rarityService) => _rarityService = rarityService;
}
