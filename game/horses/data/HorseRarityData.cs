namespace GameCore.Gameplay.Breeding;

/// <summary>What a rarity is called, and the colour of its name. Screens paint the rest by it.</summary>
public sealed class HorseRarityData
{
    public required Rarity Rarity { get; init; }
    public string ShortName { get; init; } = "";
    public Color TextColor { get; init; } = Color.White;
}
