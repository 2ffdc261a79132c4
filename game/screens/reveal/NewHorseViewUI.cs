namespace GameCore;

/// <summary>The new horse, large and alive, with its name, its rarity and its stars. Its template paints in the colours of the rarity.</summary>
public sealed class NewHorseViewUI : Component
{
    public required HorsePreviewUI Preview { get; init; }
    public required Text NameText { get; init; }
    public required Text TextRare { get; init; }
    public required SimpleButtonUI RenameButton { get; init; }
    public required RenamePopupUI RenamePopup { get; init; }

    /// <summary>One star, as it stands in a text.</summary>
    public required string StarText { get; init; }

    /// <summary>What is seen around each version.</summary>
    public IReadOnlyDictionary<NewHorseType, SceneObject> Particles { get; init; } = new Dictionary<NewHorseType, SceneObject>();

    /// <summary>For a horse that was born rare, or better.</summary>
    public required SceneObject Festival { get; init; }

    public Rarity Rarity { get; private set; }

    /// <summary>The player has thought of a name.</summary>
    public event Action<string>? OnNamed;

    public void Setup(HorseSaveData horse, NewHorseType type)
    {
        Rarity = horse.Rarity.Rarity;
        NameText.Value = horse.Personal.Name;
        TextRare.Value = $"{Rarity} {string.Concat(Enumerable.Repeat(StarText, Math.Max(horse.Rarity.Stars, 0)))}";
        foreach (var (version, particles) in Particles) particles.Active = version == type;
        Preview.Show(horse);
    }

    public void Celebrate(Rarity born) => Festival.Active = born >= Rarity.Rare;

    public void Clear()
    {
        RenamePopup.HideImmediately();
        Preview.Clear();
        Festival.Active = false;
    }

    protected override void OnCreated() => RenameButton.OnClicked += () => RenamePopup.Show(NameText.Value, name => OnNamed?.Invoke(name));
}
