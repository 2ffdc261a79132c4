namespace GameModules.WeightedGenerator;

/// <summary>Authored entries with their weights and rules. Each sampler made from it goes its own way.</summary>
public abstract class WeightedGeneratorBase<T> where T : IWeightedEntry
{
    public IReadOnlyList<WeightItem<T>> GenerationItems { get; init; } = [];

    public IReadOnlyList<WeightGenerationRule<T>> GenerationRules { get; init; } = [];

    public WeightedSampler<T> CreateWeightedSampler(Random chance)
    {
        var sampler = new WeightedSampler<T>(chance);
        foreach (var item in GenerationItems) sampler.Add(item);
        foreach (var rule in GenerationRules) sampler.AddRule(rule);
        return sampler;
    }
}
