namespace GameModules.WeightedGenerator;

/// <summary>
/// Draws one of several entries, the heavier the more often. Rules change the weights for good: each change of entries or
/// rules applies all rules once more.
/// </summary>
public sealed class WeightedSampler<T>(Random chance) where T : IWeightedEntry
{
    private readonly List<WeightSample<T>> _samples = [];
    private readonly List<WeightGenerationRule<T>> _rules = [];

    public IReadOnlyList<WeightSample<T>> GetSamples() => _samples;

    public void Add(WeightItem<T> weightItem)
    {
        _samples.Add(new(weightItem with { Value = (T)weightItem.Value.Clone() }));
        Recalculate();
    }

    public bool Remove(WeightItem<T> weightItem) => RemoveAt(_samples, _samples.FindIndex(sample => sample.WeightItem.Value.Equals(weightItem.Value)));

    public void AddRule(WeightGenerationRule<T> rule)
    {
        _rules.Add(rule);
        Recalculate();
    }

    /// <summary>Takes away the first rule for that entry, of whatever kind. The weight that it has made stays.</summary>
    public bool RemoveRule(WeightGenerationRule<T> rule) => RemoveAt(_rules, _rules.FindIndex(rule.Target, static (one, target) => one.Target.Equals(target)));

    /// <summary>The smallest chance that a throw from 0 to 100 does not exceed wins, else the largest.</summary>
    public T Sample()
    {
        if (_samples.Count == 0) throw new InvalidOperationException("There is nothing to draw from.");
        var thrown = chance.NextSingle() * 100;
        WeightSample<T>? smallest = null;
        var largest = _samples[0];
        foreach (var sample in _samples)
        {
            // Negated, so that they also hold while there is no smallest yet, and for chances that are no numbers (all weights are 0).
            if (sample.SampleChance >= thrown && !(sample.SampleChance >= smallest?.SampleChance)) smallest = sample;
            if (!(sample.SampleChance < largest.SampleChance)) largest = sample;
        }
        return (smallest ?? largest).WeightItem.Value;
    }

    private bool RemoveAt<TPart>(List<TPart> parts, int index)
    {
        if (index < 0) return false;
        parts.RemoveAt(index);
        Recalculate();
        return true;
    }

    private void Recalculate()
    {
        var total = 0f;
        foreach (var sample in _samples)
        {
            var weight = sample.WeightItem.Weight;
            foreach (var rule in _rules)
                if (rule.Target.Equals(sample.WeightItem.Value)) weight = rule.Apply(weight);
            sample.WeightItem = sample.WeightItem with { Weight = weight };
            total += weight;
        }
        foreach (var sample in _samples) sample.SampleChance = 100 / total * sample.WeightItem.Weight;
    }
}
