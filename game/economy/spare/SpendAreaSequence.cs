namespace GameModules.ResourceSpending;

/// <summary>Areas that are paid strictly one after the other, without a graph.</summary>
internal sealed class SpendAreaSequence : Component
{
    private IResourceSpendingService _spendingService = null!;
    private int _index = -1;

    public required IReadOnlyList<SpendArea> Sequence { get; init; }

    public bool IsCompleted => _index < 0 || _index >= Sequence.Count;

    [Inject]
    private void Construct(IResourceSpendingService spendingService) => _spendingService = spendingService;

    public void Initialize()
    {
        if (!IsCompleted) return; // it is at work already
        _index = 0;
        while (_index < Sequence.Count && Sequence[_index] is { IsCompleted: true, IsEnabled: false }) _index++;
        if (!IsCompleted) Sequence[_index].OnCompleted += Continue;
    }

    /// <summary>Shows the area whose turn it is, and lets it be paid. What was paid before but never came to stand is built.</summary>
    public void Enable()
    {
        if (IsCompleted) return;
        var area = Sequence[_index];
        _spendingService.SetEnableSpendArea(area.UniqueID, true);
        if (area.IsCompleted) area.Complete();
        else area.Show();
    }

    protected override void OnDestroyed()
    {
        if (!IsCompleted) Sequence[_index].OnCompleted -= Continue;
    }

    private void Continue(SpendArea area)
    {
        area.OnCompleted -= Continue;
        _spendingService.SetEnableSpendArea(area.UniqueID, false);
        _index++;
        if (IsCompleted) return;
        Sequence[_index].OnCompleted += Continue;
        Enable();
    }
}
