namespace KestrumTemplates.RvPlacements;

/// <summary>The famous guest and her horse, and how often they come in place of an ordinary pair.</summary>
public sealed record VipRvPresetData(RidingPair Pair, float VipChance = 0.5f)
{
    /// <summary>For so many seconds after one no other comes, whatever chance says.</summary>
    public float Rest { get; init; }

    public bool IsSpawn(Random chance) => chance.RandomBool(VipChance);
}
