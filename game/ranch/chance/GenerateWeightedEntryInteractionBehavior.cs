/*
 * Draws a weighted entry as one step of a chain and keeps it for later steps to compare.
 * Initialize has to come first, since it builds this step's own sampler from the shared generator;
 * drawing or changing rules before that throws. StartInteraction completes at once, after the
 * entry is stored.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Draws an entry each time the chain comes by. Later steps read it.</summary>
public abstract class GenerateWeightedEntryInteractionBehavior<TGenerator, TEntry> : InteractionBehaviorBase
    where TGenerator : WeightedGeneratorBase<TEntry>
    where TEntry : class, IWeightedEntry
{
    private WeightedSampler<TEntry>? _weightedSampler;

    public required TGenerator Generator { get; init; }

    /// <summary>What was drawn last; nothing before the first time.</summary>
    public TEntry? GeneratedEntry { get; protected set; }

    private WeightedSampler<TEntry> Sampler => _weightedSampler ?? throw new InvalidOperationException($"{Object.Path} has not been initialised.");

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        _weightedSampler = Generator.CreateWeightedSampler(World.Chance);
    }

    public override void StartInteraction()
    {
        GeneratedEntry = Sampler.Sample();
        CompleteInteraction();
    }

    public void AddSamplerRule(TEntry entry, float weight) => Sampler.AddRule(new(entry, weight, WeightGenerationRuleType.Set));

    /// <summary>
    /// Only the entry is compared, so the 0 plays no part. A weight of 5 that was set to 20 stays
    /// 20 afterwards.
    /// </summary>
    public void RemoveSamplerRule(TEntry entry) => Sampler.RemoveRule(new(entry, 0, WeightGenerationRuleType.Set));

    public IReadOnlyList<WeightSample<TEntry>> GetSamples() => Sampler.GetSamples();
}
