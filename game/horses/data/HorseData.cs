namespace GameCore.Gameplay.Breeding;

/// <summary>A horse that can be bought or given away, as its author made it.</summary>
public sealed class HorseData
{
    public Sprite? Icon { get; init; }
    public string Name { get; init; } = "Mary";

    /// <summary>Who it is, in a few words, for whoever is to choose one.</summary>
    public string Character { get; init; } = "";

    /// <summary>One that the story brings along. It can never be sold.</summary>
    public bool IsFamily { get; init; }

    public GrownStage GrownStage { get; init; } = GrownStage.Adult;
    public int Level { get; init; } = 1;
    public int Stars { get; init; } = 1;
    public HorseGenderData? GenderData { get; init; }
    public required HorseStyleData StyleData { get; init; }
    public required HorseRarityData RarityData { get; init; }
    public StatData StatData { get; init; } = new();
    public StatModifierData[] StatModifiers { get; init; } = [];

    // What its author thinks of it. The game goes by its stats.
    public float Speed { get; init; } = 200;
    public float Luck { get; init; } = 5;
    public float Stamina { get; init; } = 200;

    /// <summary>For the shop. Without one of its own a horse shows its usual icon.</summary>
    public Sprite? IapIcon { get => field ?? Icon; init; }

    public PurchasableItemDescriptionFormatData? DescriptionFormatData { get; init; }
}
