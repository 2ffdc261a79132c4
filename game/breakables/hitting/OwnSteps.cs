namespace GameModules.BreakableSystem;

/// <summary>
/// The rider, or his horse, goes up to what he can see and is strong enough for, if he means it; and round the post or the corner that keeps
/// him from it right beside it.
/// </summary>
internal sealed class OwnSteps(IPlayer player, Stance stance, IToolService tools)
{
    private const float Arm = 1, Little = 0.2f, Round = 1.2f; // metres: the last more than straight on, which no way round a fence is
    private const int Open = 5; // of the ways round it, where nothing keeps him from it

    private static readonly Vector3 Eyes = new(0, 0.8f, 0);
    private static readonly float[] Asides = [0, 35, -35, 70, -70, 105, -105, 140, -140]; // degrees round it, if somebody or something is before it

    private readonly Way _way = new();

    /// <summary>
    /// To where he reaches it, from whatever side; or else only nearer to it, for what lies before it. His horse leaves a mark only for what he was sent to
    /// and has ridden at.
    /// </summary>
    public bool TryGoTo(BreakableItem item, float most)
    {
        if (!player.Intent.IsMeant(item) || item.Level > tools.GetEffectiveLevel() || stance.IsNewToHim(item)) return false;
        if (stance.IsMounted && player.Intent.IsOnMark && !(item.IsAskedFor && player.Intent.HasComeToClear)) return false;
        var from = player.CurrentMoveController.Transform.Position;
        var back = (from - item.Object.Position) with { Y = 0 };
        var length = back.Length();
        if (length >= most) return false;
        var barrier = new Barrier(item.World.Space);
        var isBarred = barrier.IsCovered(item, from + Eyes, out var cover) && cover == null;
        if (length <= Arm + stance.Further && !isBarred) return false;
        if (!isBarred) most = length;
        var size = item.Trigger.Shape.Size;
        var inReach = Arm + stance.Further + MathF.Max(size.X, size.Z) / 2 + Little;
        if ((FindGoal(MathF.Min(inReach, most)) ?? FindGoal(most)) is not { } goal) return false;
        player.StepUpTo(goal);
        return true;

        Vector3? FindGoal(float furthest)
        {
            for (var i = 0; i < (isBarred ? Asides.Length : Open); i++)
            {
                var side = Vector3.Transform(back / length, Angles.Turn(0, Asides[i], 0));
                if (FindBeside(item, side, furthest) is not { } spot) continue;
                var canGo = isBarred ? IsNear(item.World, from, spot) : item.World.Space.IsClear(from + Eyes, spot + Eyes);
                if (canGo && !barrier.IsBefore(item, spot + Eyes)) return spot;
            }
            return null;
        }
    }

    private bool IsNear(World world, Vector3 from, Vector3 goal) =>
        world.Space.Ways.Find(from, goal, _way) && _way.IsComplete && _way.Length < Vector3.Distance(from, goal) + Round;

    /// <summary>A boulder is larger than his arm is long.</summary>
    private Vector3? FindBeside(BreakableItem item, Vector3 side, float most)
    {
        for (var apart = Arm + stance.Further; apart < most; apart += Little)
            if (item.Object.Position + side * apart is var spot && item.World.Space.Ways.IsFree(spot)) return spot;
        return null;
    }
}
