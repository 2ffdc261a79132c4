namespace GameModules.WeightedGenerator;

public sealed class WeightSample<T>(WeightItem<T> weightItem) where T : IWeightedEntry
{
    public WeightItem<T> WeightItem { get; internal set; } = weightItem;

    /// <summary>Its share of all weights, in percent.</summary>
    public float SampleChance { get; internal set; }
}
