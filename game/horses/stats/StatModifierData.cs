namespace GameCore.Gameplay.Breeding;

/// <summary>A trait, such as "Loves a gallop".</summary>
public sealed class StatModifierData
{
    private readonly string _description = "{0}";

    public required string UniqueID { get; init; }
    public required HorseRarityData Rarity { get; init; }
    public ModifierCategory Category { get; init; }
    public float Value { get; init; }

    /// <summary>Authored with a place for the value, read with the value in it.</summary>
    public string Description
    {
        get => string.Format(_description, Value);
        init => _description = value;
    }
}
