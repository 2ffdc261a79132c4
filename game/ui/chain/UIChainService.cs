/*
 * Sorts screen elements into batches and, in the Screens phase of each frame, turns the batches on
 * and off. AddSegment and RemoveSegment place or take out an element at once, but it hears of this
 * only in Pass, which regroups the additives, greets newcomers, switches and updates the batches,
 * and reports removals last. The list of batches ascends by order, and the searches rely on that.
 * Initialize or Reset must come before the first additive, which may have to wait in the batch at
 * index 0.
 */
namespace Kestrum.Features.UIChain;

/// <summary>
/// Keeps the elements in batches by their order. Only the highest batch works; beneath it stay the backgrounds of an order
/// below 0. What is asked for during a frame is decided together, in one pass after the frame's steps.
/// </summary>
internal sealed class UIChainService(World world, IMessagingClient messages) : IUIChainService, IDisposable
{
    private readonly List<SegmentBatch> _batches = []; // the first one is never seen: in it waits what has nothing to hang on
    private readonly Queue<SegmentBatch> _cached = new();
    /// <summary>
    /// An element stays in _tracked from AddSegment until the pass that reports its removal; the
    /// other lists are emptied by each pass.
    /// </summary>
    private readonly List<ChainSegment> _tracked = [], _added = [], _removed = [], _unassigned = [], _moving = [];
    private SegmentBatch? _working;
    private IDisposable? _pass;

    public bool IsRunningInBackground => _working == null;

    public void Initialize()
    {
        // Reset may have made the waiting batch already, and a second one would take the place of
        // a real batch at index 1.
        if (_batches.Count == 0) _batches.Add(new());
        _pass ??= world.Frame.On(Phase.Screens, Pass);
    }

    public void Reset()
    {
        _batches.Clear();
        _cached.Clear();
        foreach (var list in (List<ChainSegment>[])[_tracked, _added, _removed, _unassigned]) list.Clear();
        _working = null;
        _batches.Add(new());
    }

    public void AddSegment(ChainSegment segment)
    {
        // Added again before the pass has reported its removal: the removal is cancelled and it is
        // only placed anew, without a second Added.
        if (!_removed.Remove(segment))
        {
            if (_tracked.Contains(segment)) return;
            _added.Add(segment);
            _tracked.Add(segment);
        }
        Assign(segment);
    }

    public void RemoveSegment(ChainSegment segment)
    {
        if (!_tracked.Contains(segment)) return;
        if (_removed.Contains(segment))
        {
            world.Log.Error("The segment is already removed");
            return;
        }
        // An element whose root has left waits in _unassigned and is in no batch, so that list is
        // asked first.
        if (!_unassigned.Remove(segment) && _batches.Find(batch => batch.Segments.Contains(segment)) is { } batch) Take(segment, batch);
        _removed.Add(segment);
    }

    /// <summary>
    /// Goes from the lowest batch to the highest. Enabled backgrounds do not count as working, and
    /// elements still in _unassigned are left out.
    /// </summary>
    public List<UIChainDebugEntry> GetDebugSnapshot() =>
        [.. from batch in _batches from segment in batch.Segments select new UIChainDebugEntry(
            (segment.ChainElement as Component)?.Object.Name ?? "unknown", segment.Settings.Order, batch == _working,
            segment.ChainElement.IsDisplaying, segment.Settings.Category)];

    public void Dispose() => _pass?.Dispose();

    private void Pass()
    {
        ResolveBatchingGroups();
        foreach (var segment in _unassigned) PreferableBatch(segment).AddSegment(segment);
        _unassigned.Clear();
        // The count is read anew at each turn, so an element that Added() itself brings in is
        // greeted in the same pass.
        for (var i = 0; i < _added.Count; i++) _added[i].Added();
        _added.Clear();
        EnableBackgrounds();
        UpdateWorkingBatch();
        for (var i = 0; i < _batches.Count; i++) _batches[i].Update();
        // Comes last, so that an element added and removed within one frame hears Added before
        // Removed.
        ProcessRemoved();
        messages.Publish(new UIChainUpdatedMessage());
    }

    /// <summary>A background or an overlay has a batch of its own; the others go where they fit.</summary>
    private void Assign(ChainSegment segment)
    {
        if (segment.Settings.Category == ChainSegmentCategory.Additive)
        {
            PreferableBatch(segment).AddSegment(segment);
            return;
        }
        if (!_cached.TryDequeue(out var batch)) batch = new();
        batch.AddSegment(segment);
        batch.SetRoot(segment);
        // With orders -1000, 0 and 5, a new 5 goes to index 2, below the older 5.
        _batches.Insert(_batches.FindLastIndex(one => one.BatchOrder < batch.BatchOrder) + 1, batch); // of equals the oldest stays on top
    }

    private void Take(ChainSegment segment, SegmentBatch batch)
    {
        batch.RemoveSegment(segment);
        // The waiting batch has no root and would always pass for broken; it must also stay in the
        // list when it is empty.
        if (batch == _batches[0]) return;
        // The root has gone, so the elements that hung on it wait for the next pass to find them
        // another batch.
        if (batch.IsBroken) batch.RemoveAllSegments(_unassigned);
        if (!batch.IsEmpty) return;
        if (batch == _working) _working = null;
        // A cached batch must be off when it is used again, or its new root would be shown without
        // being on top.
        batch.SetEnable(false);
        _batches.Remove(batch);
        _cached.Enqueue(batch);
    }

    private SegmentBatch PreferableBatch(ChainSegment segment)
    {
        // From the top down, the first batch that is no background and not above the element. With
        // overlays at 0 and 5, an additive of 3 joins the one at 0; an additive of -1 waits in the
        // first batch.
        for (var i = _batches.Count - 1; i > 0; i--)
            if (!_batches[i].IsBackground && _batches[i].BatchOrder <= segment.Settings.Order) return _batches[i];
        return _batches[0];
    }

    private void ResolveBatchingGroups()
    {
        // A new overlay can suit an additive better than its present batch: one of order 10 on an
        // overlay at 0 moves once an overlay at 5 is there. They are collected first, because
        // moving them changes the list that is being walked.
        for (var i = 0; i < _batches.Count; i++)
        {
            var batch = _batches[i];
            for (var j = 0; j < batch.Segments.Count; j++) // every frame: without an enumerator
                if (batch.Segments[j] is { Settings.Category: ChainSegmentCategory.Additive } additive && PreferableBatch(additive) != batch)
                    _moving.Add(additive);
            foreach (var segment in _moving)
            {
                batch.RemoveSegment(segment);
                PreferableBatch(segment).AddSegment(segment);
            }
            _moving.Clear();
        }
    }

    private void EnableBackgrounds()
    {
        // The batches ascend, so the walk can end at the first one of order 0 or more.
        for (var i = 1; i < _batches.Count && _batches[i].BatchOrder < 0; i++)
            if (!_batches[i].IsEnable) _batches[i].SetEnable(true);
    }

    private void UpdateWorkingBatch()
    {
        var top = _batches[^1];
        if (top == _working) return;
        _working?.SetEnable(false);
        // The waiting batch counts as a background, so an otherwise empty chain leaves nothing
        // working.
        _working = top.IsBackground ? null : top;
        _working?.SetEnable(true);
    }

    private void ProcessRemoved()
    {
        for (var i = 0; i < _removed.Count; i++)
        {
            _tracked.Remove(_removed[i]);
            _removed[i].Removed();
        }
        _removed.Clear();
    }
}
