namespace GameModules.BreakableSystem;

/// <summary>How the damage of a swing grows with the level. Chances and increases are percentages.</summary>
public sealed record DemolitionToolConfig
{
    public float BaseDamage { get; init; }

    /// <summary>Added for each level above the first.</summary>
    public float ScaleFactor { get; init; }

    public float BaseCriticalChance { get; init; }

    /// <summary>Added for each doubling of the level.</summary>
    public float CriticalChanceScaleFactor { get; init; }

    public float CriticalChanceMaxLimit { get; init; }

    /// <summary>What a critical hit does, in percent of a plain one.</summary>
    public float BaseCriticalIncrease { get; init; }

    public float CriticalIncreaseScaleFactor { get; init; }
    public float CriticalIncreaseMaxLimit { get; init; }
}
