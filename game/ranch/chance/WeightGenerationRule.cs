namespace GameModules.WeightedGenerator;

/// <summary>Changes the weight of one entry: adds to it, raises it by percent, or sets it.</summary>
public readonly record struct WeightGenerationRule<T>(T Target, float Weight, WeightGenerationRuleType ChangeType) where T : IWeightedEntry
{
    public float Apply(float weight) => ChangeType switch
    {
        WeightGenerationRuleType.Set => Weight,
        WeightGenerationRuleType.Percent => weight * (Weight / 100 + 1),
        WeightGenerationRuleType.Constant => weight + Weight,
        _ => weight,
    };
}
