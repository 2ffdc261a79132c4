namespace GameCore.UI;

/// <summary>One trait of a horse, or how rare a horse must be to have it.</summary>
public sealed class ModifierUI : Component
{
    public required SceneObject UnlockedContent { get; init; }
    public required SceneObject LockedContent { get; init; }
    public required Text DescriptionText { get; init; }

    /// <summary>Follows the words "Comes with".</summary>
    public required Text RarityText { get; init; }

    public Rarity Rarity { get; private set; }

    public bool IsLocked => LockedContent.Active;

    public void Setup(StatModifierData modifier, bool isLocked) => Setup(modifier.Rarity, modifier.Description, isLocked);

    public void Setup(HorseRarityData rarity, string description, bool isLocked)
    {
        Rarity = rarity.Rarity;
        UnlockedContent.Active = !isLocked;
        LockedContent.Active = isLocked;
        DescriptionText.Value = description;
        RarityText.Value = rarity.ShortName;
        RarityText.Style = RarityText.Style.In(rarity.TextColor);
    }
}
