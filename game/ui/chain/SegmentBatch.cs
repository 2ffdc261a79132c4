namespace Kestrum.Features.UIChain;

/// <summary>Elements that are seen together: one that roots the batch, and those that were added to it.</summary>
internal sealed class SegmentBatch
{
    private const float UninitializedOrder = -1000;

    private readonly List<ChainSegment> _segments = []; // by their order
    private readonly List<ChainSegment> _dirty = [];    // to be told at the next pass whether they may be seen

    public ChainSegment? Root { get; private set; }

    public float BatchOrder { get; private set; } = UninitializedOrder;

    public bool IsEnable { get; private set; }

    public bool IsEmpty => _segments.Count == 0;

    /// <summary>What it was added to is gone.</summary>
    public bool IsBroken => Root == null && !IsEmpty;

    public bool IsBackground => Root?.Settings.IsBackgroundSegment != false;

    public IReadOnlyList<ChainSegment> Segments => _segments;

    public void AddSegment(ChainSegment segment)
    {
        _segments.Insert(_segments.FindLastIndex(one => one.Settings.Order <= segment.Settings.Order) + 1, segment);
        _dirty.Add(segment);
    }

    public void RemoveSegment(ChainSegment segment)
    {
        _segments.Remove(segment);
        _dirty.Remove(segment);
        if (segment == Root)
        {
            Root = null;
            BatchOrder = UninitializedOrder;
        }
    }

    public void RemoveAllSegments(List<ChainSegment> into)
    {
        into.AddRange(_segments);
        _segments.Clear();
        _dirty.Clear();
        Root = null;
        BatchOrder = UninitializedOrder;
    }

    public void SetRoot(ChainSegment segment)
    {
        Root = segment;
        BatchOrder = segment.Settings.Order;
    }

    public void SetEnable(bool value)
    {
        foreach (var segment in _segments)
            if (!_dirty.Contains(segment)) _dirty.Add(segment);
        IsEnable = value;
    }

    /// <summary>Tells those whose state may have changed, the lowest first when they come and the highest first when they go.</summary>
    public void Update()
    {
        if (_dirty.Count == 0) return;
        ChainSegment[] changed = [.. IsEnable ? _dirty.OrderBy(one => one.Settings.Order) : _dirty.OrderByDescending(one => one.Settings.Order)];
        _dirty.Clear();
        foreach (var segment in changed)
        {
            if (!segment.ChainElement.IsAlive() || segment.ChainElement.IsDisplaying == IsEnable) continue;
            if (IsEnable) segment.Enable();
            else segment.Disable();
        }
    }
}
