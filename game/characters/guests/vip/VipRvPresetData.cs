namespace KestrumTemplates.RvPlacements;

/// <summary>The famous guest and her horse, and how often they come in place of an ordinary pair.</summary>
public sealed record VipRvPresetData(RidingPair Pair, float VipChance = 0.5f)
{
    public bool IsSpawn(Random chance) => chance.RandomBool(VipChance);
}
