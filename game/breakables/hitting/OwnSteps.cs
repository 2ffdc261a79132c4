namespace GameModules.BreakableSystem;

/// <summary>The rider goes up to what he can see and is strong enough for, if he has been sent there.</summary>
internal sealed class OwnSteps(IPlayer player, IToolService tools)
{
    private const float Arm = 1, Little = 0.2f, Breast = 0.8f; // metres

    public bool TryGoTo(BreakableItem item, float most)
    {
        if (!item.IsAskedFor || item.Level > tools.GetEffectiveLevel()) return false;
        var from = player.MoveController.Transform.Position;
        var way = (item.Object.Position - from) with { Y = 0 };
        var length = way.Length();
        var left = Arm;
        while (left < length && !item.World.Space.Ways.IsFree(from + way * (1 - left / length))) left += Little; // a boulder is larger than that
        var goal = from + way * (1 - left / length);
        var eyes = Vector3.UnitY * Breast;
        if (length <= left || length >= most || !item.World.Space.IsClear(from + eyes, goal + eyes)) return false;
        player.StepUpTo(goal);
        return true;
    }
}
