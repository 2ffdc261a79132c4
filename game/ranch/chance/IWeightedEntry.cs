namespace GameModules.WeightedGenerator;

/// <summary>Something that can be drawn. Entries are the same when their values are.</summary>
public interface IWeightedEntry
{
    IWeightedEntry Clone();

    bool Equals(IWeightedEntry? other);
}
