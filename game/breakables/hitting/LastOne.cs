namespace GameModules.BreakableSystem;

/// <summary>Who has broken all but one of what he was sent to goes up to that one by himself, if it is only a few steps away.</summary>
internal sealed class LastOne(IPlayer player, OwnSteps steps)
{
    private const float FewSteps = 4; // metres

    private BreakableGroup? _group;

    public void Follow(BreakableItem broken) => _group = broken.Object.FindAbove<BreakableGroup>();

    /// <summary>Nothing is left in reach, or he has gone on.</summary>
    public void Seek()
    {
        if (_group is not { } group) return;
        _group = null;
        if (!player.IsCanBreak || group.GoneItemsCount != group.Items.Count - 1) return;
        if (group.NearestLeft(player.MoveController.Transform.Position) is { } last) steps.TryGoTo(last, FewSteps);
    }
}
