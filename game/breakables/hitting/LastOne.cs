namespace GameModules.BreakableSystem;

/// <summary>Who has broken all but one of what he was sent to goes up to that one by himself, if it is only a few steps away.</summary>
internal sealed class LastOne(IPlayer player, IToolService tools)
{
    private const float FewSteps = 4, Arm = 1, Breast = 0.8f; // metres

    private BreakableGroup? _group;

    public void Follow(BreakableItem broken) => _group = broken.Object.FindAbove<BreakableGroup>();

    /// <summary>Nothing is left in reach, or he has gone on.</summary>
    public void Seek()
    {
        if (_group is not { } group) return;
        _group = null;
        if (!player.IsCanBreak || group.GoneItemsCount != group.Items.Count - 1) return;
        var from = player.MoveController.Transform.Position;
        if (group.NearestLeft(from) is not { IsAskedFor: true } last || last.Level > tools.GetEffectiveLevel()) return;
        var way = (last.Object.Position - from) with { Y = 0 };
        var length = way.Length();
        var goal = from + way * (1 - Arm / length);
        var eyes = Vector3.UnitY * Breast;
        if (length is > Arm and < FewSteps && last.World.Space.IsClear(from + eyes, goal + eyes)) player.StepUpTo(goal);
    }
}
