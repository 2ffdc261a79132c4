namespace GameCore.Gameplay.Interactable;

/// <summary>Leaves out the kinds for which somebody waits already, so that two guests never ask for the same.</summary>
public sealed class GenerateLockedAwareItemDataBehavior : GenerateItemDataWeightedEntryInteractionBehavior
{
    private const float HardlyEver = 1e-6f; // and yet always if nothing else is left
    private const int MostInARow = 3;

    private readonly Dictionary<string, float> _originalWeights = [];
    private ItemDataWeightedEntry? _wished; // by who has taken something else in the end
    private ItemData? _last;
    private int _inARow;

    public required CentralRequestManager CentralRequestManager { get; init; }

    /// <summary>Nobody wishes for what cannot be had yet. Asked anew for each guest. Three in a row may wish for the same, and no more.</summary>
    public Predicate<ItemData>? IsOffered { get; init; }

    /// <summary>What lies there already keeps nobody waiting, however many ask for it elsewhere.</summary>
    public Predicate<ItemData>? IsInStock { get; init; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        _originalWeights.Clear();
        List<ItemData> locked = [];
        foreach (var sample in GetSamples())
        {
            if (sample.WeightItem.Value.Value is not { } kind) continue;
            _originalWeights[kind.UniqueID] = sample.WeightItem.Weight;
            if (CentralRequestManager.IsLocked(kind)) locked.Add(kind);
        }
        CentralRequestManager.OnRequestRegistered += Lock;
        CentralRequestManager.OnRequestCompleted += Unlock;
        foreach (var kind in locked) Lock(kind);
    }

    public override void StartInteraction()
    {
        var last = (_wished ?? GeneratedEntry)?.Value;
        _inARow = _wished != null ? MostInARow : last == _last ? _inARow + 1 : 1;
        _last = last;
        _wished = null;
        if (IsOffered != null) Weigh(IsOffered);
        base.StartInteraction();
    }

    /// <summary>Whoever has wished for something else takes this. The next one does not wish for what nobody has brought.</summary>
    public void TakeInstead(ItemData kind)
    {
        _wished = GeneratedEntry;
        GeneratedEntry = EntryOf(kind);
    }

    public override void Dispose()
    {
        base.Dispose();
        CentralRequestManager.OnRequestRegistered -= Lock;
        CentralRequestManager.OnRequestCompleted -= Unlock;
    }

    /// <summary>The first guest of all wishes for the first kind.</summary>
    private void Weigh(Predicate<ItemData> isOffered)
    {
        var samples = GetSamples();
        for (var i = 0; i < samples.Count; i++)
        {
            var kind = samples[i].WeightItem.Value.Value!;
            var isFree = !CentralRequestManager.IsLocked(kind) || IsInStock?.Invoke(kind) == true;
            var weight = isFree && isOffered(kind) ? _originalWeights[kind.UniqueID] : 0;
            var isEnough = _last == null ? i > 0 : kind == _last && _inARow >= MostInARow;
            SetWeight(samples[i].WeightItem.Value, isEnough ? weight * HardlyEver : weight);
        }
    }

    private void Lock(ItemData kind)
    {
        if (EntryOf(kind) is { } entry) SetWeight(entry, 0);
    }

    private void Unlock(ItemData kind)
    {
        if (EntryOf(kind) is { } entry) SetWeight(entry, _originalWeights[kind.UniqueID]);
    }

    /// <summary>Somebody elsewhere may have wished for what is never drawn here.</summary>
    private ItemDataWeightedEntry? EntryOf(ItemData kind)
    {
        var samples = GetSamples();
        for (var i = 0; i < samples.Count; i++)
            if (samples[i].WeightItem.Value is var entry && entry.Value == kind) return entry;
        return null;
    }

    private void SetWeight(ItemDataWeightedEntry entry, float weight)
    {
        RemoveSamplerRule(entry);
        AddSamplerRule(entry, weight);
    }
}
