namespace GameCore.Gameplay.Interactable;

/// <summary>Branches on what another step has drawn. Before the first draw nothing matches.</summary>
public abstract class IfMatchGeneratedWeightedEntryInteractionBehavior<TSource, TGenerator, TEntry> : ConditionBaseInteractionBehavior
    where TSource : GenerateWeightedEntryInteractionBehavior<TGenerator, TEntry>
    where TGenerator : WeightedGeneratorBase<TEntry>
    where TEntry : class, IWeightedEntry
{
    public required TSource EntrySource { get; init; }

    public required TEntry ExpectedEntry { get; init; }

    public override bool AssertCondition() => EntrySource.GeneratedEntry?.Equals(ExpectedEntry) == true;
}
