/*
 * Compares entries by value, so that rules and conditions recognise the clones that a sampler
 * holds.
 */
namespace GameModules.WeightedGenerator;

public abstract class WeightedEntry<T> : IWeightedEntry
{
    public required T Value { get; init; }

    /// <summary>
    /// Shallow: an object in Value is shared with the copy.
    /// </summary>
    public IWeightedEntry Clone() => (IWeightedEntry)MemberwiseClone();

    public bool Equals(IWeightedEntry? other) =>
        GetType().IsInstanceOfType(other) && EqualityComparer<T>.Default.Equals(Value, ((WeightedEntry<T>)other).Value);

    public override string ToString() => $"{Value}";
}
