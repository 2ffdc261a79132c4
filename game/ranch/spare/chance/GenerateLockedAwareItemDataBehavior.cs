/*
 * Keeps the weights of a draw in step with the open requests: a registered kind drops to weight 0,
 * and a completed one returns to the weight noted in Initialize. The subscriptions last from
 * Initialize to Dispose.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Leaves out the kinds for which somebody waits already, so that two guests never ask for the same.</summary>
internal sealed class GenerateLockedAwareItemDataBehavior : GenerateItemDataWeightedEntryInteractionBehavior
{
    private readonly Dictionary<string, float> _originalWeights = [];

    public required CentralRequestManager CentralRequestManager { get; init; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        _originalWeights.Clear();
        List<ItemData> locked = [];
        foreach (var sample in GetSamples())
        {
            if (sample.WeightItem.Value.Value is not { } kind) continue;
            _originalWeights[kind.UniqueID] = sample.WeightItem.Weight;
            // Only collected here and locked after the loop, so that no rule changes while the
            // samples are read and no 0 is noted as an original weight.
            if (CentralRequestManager.IsLocked(kind)) locked.Add(kind);
        }
        CentralRequestManager.OnRequestRegistered += Lock;
        CentralRequestManager.OnRequestCompleted += Unlock;
        foreach (var kind in locked) Lock(kind);
    }

    public override void Dispose()
    {
        base.Dispose();
        CentralRequestManager.OnRequestRegistered -= Lock;
        CentralRequestManager.OnRequestCompleted -= Unlock;
    }

    private void Lock(ItemData kind) => SetWeight(kind, 0);

    /// <summary>
    /// A kind that was not among the samples has no noted weight; null then removes its rule and
    /// adds none.
    /// </summary>
    private void Unlock(ItemData kind) => SetWeight(kind, _originalWeights.TryGetValue(kind.UniqueID, out var weight) ? weight : null);

    private void SetWeight(ItemData kind, float? weight)
    {
        var entry = new ItemDataWeightedEntry { Value = kind };
        RemoveSamplerRule(entry);
        if (weight is { } set) AddSamplerRule(entry, set);
    }
}
