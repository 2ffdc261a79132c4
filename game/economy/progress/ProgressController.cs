/*
 * Opens the spend areas of a scene in their order, using the previous and next areas named in
 * their data. Build makes a node for each area and restores its state from the spending service;
 * Play and FinishPaid then act on that state. When an area completes, Continue disables it and
 * calls Open for its next areas. An area whose previous ones are not all complete is entered in
 * their NextAreas, so that their completion tries it again.
 */
namespace GameModules.ResourceSpending;

internal sealed class ProgressController(IResourceSpendingService spendingService) : IProgressController
{
    private readonly Dictionary<SpendAreaData, ProgressNode> _nodes = [];

    public event Action? OnProgressChanged;

    public void Initialize() { }

    public void Build(IEnumerable<SpendArea> areas)
    {
        // Drops the nodes and subscriptions of the last scene, so that building again does not
        // find its areas still there.
        Dispose();
        foreach (var area in areas) _nodes.Add(area.Data, new(area));
        // A second loop, because ArePreviousComplete looks up other areas, which must all be in
        // _nodes by then.
        foreach (var node in _nodes.Values)
        {
            var id = node.SpendArea.UniqueID;
            var isPaid = node.SpendArea.IsCompleted;
            // Paid and disabled means that Continue has already run for it. Paid but still enabled
            // is what FinishPaid completes, so that one is subscribed below.
            if (isPaid && !spendingService.IsEnabledSpendArea(id)) continue;
            node.SpendArea.OnCompleted += Continue;
            if (isPaid || !spendingService.IsUnlockedSpendArea(id)) continue;
            var isNext = ArePreviousComplete(node);
            spendingService.SetEnableSpendArea(id, isNext);
            if (!isNext) AwaitPrevious(node);
        }
    }

    public void Play()
    {
        foreach (var node in _nodes.Values)
        {
            if (node.SpendArea.IsEnabled) node.SpendArea.ShowImmediately();
            else node.SpendArea.HideImmediately();
        }
    }

    public void FinishPaid()
    {
        foreach (var node in _nodes.Values)
            if (node.SpendArea is { IsCompleted: true, IsEnabled: true } area) area.Complete();
    }

    public void Open(SpendAreaData data)
    {
        // Throws for an area that was not given to Build.
        var node = _nodes[data];
        OnProgressChanged?.Invoke();
        if (node.SpendArea.IsCompleted || node.SpendArea.IsEnabled) return;
        if (!spendingService.IsUnlockedSpendArea(data.UniqueID)) spendingService.SetUnlockedSpendArea(data.UniqueID, true);
        // If C needs A and B and A completes first, C is unlocked but waits in the NextAreas of B,
        // whose completion opens it.
        if (!ArePreviousComplete(node))
        {
            AwaitPrevious(node);
            return;
        }
        spendingService.SetEnableSpendArea(data.UniqueID, true);
        node.SpendArea.Show();
    }

    public void Dispose()
    {
        foreach (var node in _nodes.Values) node.SpendArea.OnCompleted -= Continue;
        _nodes.Clear();
    }

    private void Continue(SpendArea area)
    {
        area.OnCompleted -= Continue;
        // Together with the paid state this marks the area as done, and the next Build skips it.
        spendingService.SetEnableSpendArea(area.UniqueID, false);
        foreach (var next in _nodes[area.Data].NextAreas) Open(next);
    }

    private bool ArePreviousComplete(ProgressNode node)
    {
        foreach (var previous in node.PreviousAreas)
            if (!_nodes[previous].SpendArea.IsCompleted) return false;
        return true;
    }

    /// <summary>Lets each area that is still missing open this one again when it is complete.</summary>
    private void AwaitPrevious(ProgressNode node)
    {
        foreach (var data in node.PreviousAreas)
        {
            var previous = _nodes[data];
            // Contains keeps an area from being entered twice, as authored data may already name
            // it or Open may come again.
            if (!previous.SpendArea.IsCompleted && !previous.NextAreas.Contains(node.SpendArea.Data)) previous.NextAreas.Add(node.SpendArea.Data);
        }
    }

    /// <summary>An area in the order of building. The lists are its own: authored data never changes.</summary>
    private sealed class ProgressNode(SpendArea area)
    {
        public SpendArea SpendArea => area;
        public List<SpendAreaData> PreviousAreas { get; } = [.. area.Data.PreviousAreas];
        public List<SpendAreaData> NextAreas { get; } = [.. area.Data.NextAreas];
    }
}
