namespace GameModules.ResourceSpending;

/// <summary>What a place costs, and where it stands in the order of building.</summary>
public sealed class SpendAreaData
{
    public required string UniqueID { get; init; }

    /// <summary>In the order in which they are shown and paid; each currency once.</summary>
    public List<CostResource> Resources { get; init; } = [];

    /// <summary>All of these must be complete before this one can be paid.</summary>
    public List<SpendAreaData> PreviousAreas { get; init; } = [];

    /// <summary>Opened when this one is complete.</summary>
    public List<SpendAreaData> NextAreas { get; init; } = [];

    public override string ToString() => UniqueID;

    public readonly record struct CostResource(CurrencyData Currency, PlaceValueNumberInt Cost);
}
