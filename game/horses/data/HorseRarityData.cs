namespace GameCore.Gameplay.Breeding;

/// <summary>How a rarity is called and shown wherever a horse of it appears.</summary>
public sealed class HorseRarityData
{
    public required Rarity Rarity { get; init; }
    public string ShortName { get; init; } = "";
    public Color TextColor { get; init; } = Color.White;
    public Sprite? CellBackground { get; init; }
    public Sprite? HeaderBackground { get; init; }
    public Sprite? BodyBackground { get; init; }
    public Sprite? CardBackground { get; init; }
    public Sprite? CardStatBackground { get; init; }
    public Sprite? SelectionHeaderBackground { get; init; }
    public Sprite? SelectionBodyBackground { get; init; }
    public Sprite? PopupDescriptionBackground { get; init; }
    public Sprite? CardDescriptionBackground { get; init; }
    public Sprite? CardIconBackground { get; init; }
    public Sprite? CardIconForeground { get; init; }
}
