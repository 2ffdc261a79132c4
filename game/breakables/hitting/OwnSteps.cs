namespace GameModules.BreakableSystem;

/// <summary>The rider, or his horse, goes up to what he can see and is strong enough for, if he has been sent there.</summary>
internal sealed class OwnSteps(IPlayer player, Stance stance, IToolService tools)
{
    private const float Arm = 1, Little = 0.2f; // metres
    private static readonly Vector3 Eyes = new(0, 0.8f, 0);
    private static readonly float[] Asides = [0, 35, -35, 70, -70]; // degrees round it, if somebody stands before it

    public bool TryGoTo(BreakableItem item, float most)
    {
        if (!item.IsAskedFor || item.Level > tools.GetEffectiveLevel()) return false;
        var from = player.CurrentMoveController.Transform.Position;
        var back = (from - item.Object.Position) with { Y = 0 };
        var length = back.Length();
        if (length <= Arm + stance.Further || length >= most) return false;
        foreach (var aside in Asides)
        {
            var side = Vector3.Transform(back / length, Angles.Turn(0, aside, 0));
            if (FindBeside(item, side, length) is not { } goal || !item.World.Space.IsClear(from + Eyes, goal + Eyes)) continue;
            player.StepUpTo(goal);
            return true;
        }
        return false;
    }

    /// <summary>A boulder is larger than his arm is long.</summary>
    private Vector3? FindBeside(BreakableItem item, Vector3 side, float most)
    {
        for (var apart = Arm + stance.Further; apart < most; apart += Little)
            if (item.Object.Position + side * apart is var spot && item.World.Space.Ways.IsFree(spot)) return spot;
        return null;
    }
}
