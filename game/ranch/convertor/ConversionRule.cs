namespace GameCore.Gameplay.Interactable;

/// <summary>Some items of a kind become some of what a spawner makes.</summary>
public sealed record ConversionRule(ItemData InputItemData, ItemSpawner OutputSpawner)
{
    public int InputAmount { get; init; } = 1;
    public int OutputAmount { get; init; } = 1;

    /// <summary>Slots that each new item takes.</summary>
    public int OutputSize { get; init; } = 1;

    public string InputItemId => InputItemData.UniqueID;
}
