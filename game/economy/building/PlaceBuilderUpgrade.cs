namespace GameModules.ResourceSpending;

/// <summary>What a place shows at one level, and the stars that building it gives.</summary>
public sealed class PlaceBuilderUpgrade
{
    public int Level { get; init; } = 1;
    public int Stars { get; init; }
    public IReadOnlyList<UpgradeStuffTween> UpgradeStuffTweens { get; init; } = [];
}
