namespace GameModules.Services.PathRendererService;

/// <summary>
/// Where one gets at a goal: on it, or beside it where nobody can stand there. Neither a wall nor a brink nor water lies between, however near
/// the goal is beyond it.
/// </summary>
internal sealed class GoalSides(Space space, PathRendererSettings settings)
{
    private const int Directions = 16;
    private const float Knee = 0.5f, Arm = 1.4f; // metres: above the ground, and to what he meets first of the goal
    private const float Girth = 0.35f, Elbow = 0.6f, Touch = 0.05f; // metres from the goal: of its heap, whoever stands beside a fence with it, and itself
    private const float Step = 0.2f, Thickest = 4, Deepest = 6; // metres from the goal's middle to free ground, and from there out of its heap

    private Predicate<Collider>? _isGoalItself; // or each new goal would leave garbage
    private Predicate<Vector3>? _isBesideRack;
    private readonly List<Collider> _solids = [];
    private Vector3 _goal;
    private float _least; // metres from its middle to where one may stand beside it

    /// <summary>One can stand on it, and nothing of its own stands round it: nobody has to step into a rack to take what lies there.</summary>
    public bool IsFree { get; private set; }

    public List<Vector3> Nearest { get; } = [];

    /// <summary>A heap may have hollows to which no way leads before some of it is gone. These lie beyond them.</summary>
    public List<Vector3> Outer { get; } = [];

    private uint Hiding => settings.ColliderLayerMask & ~Layers.Ground;

    private bool IsHeap => _solids.Exists(IsInHeap);

    /// <summary>What the goal itself stands in, however thick, hides nothing of it, and nor does its heap; but the hedge on which that leans does.</summary>
    public void TurnTo(Vector3 goal)
    {
        _goal = goal;
        space.InSphere(AtKnee(goal), Girth, _solids, Hiding);
        IsFree = space.Ways.IsFree(goal) || !_solids.Exists(_isGoalItself ??= IsGoalItself) && IsBesideFreeSpot();
        _least = IsFree ? settings.ComplexPointSearchRadius : Step;
        if (IsHeap) _solids.RemoveAll(static solid => !IsInHeap(solid));
        else space.InSphere(AtKnee(goal), Touch, _solids, Hiding);
        Find();
        IsFree &= !Nearest.Exists(_isBesideRack ??= IsBesideRack);
    }

    /// <summary>The one that faces somebody who can walk straight there.</summary>
    public Vector3? Facing(Vector3 start)
    {
        var way = (start - _goal).WithY(0);
        return way != default && FindFirst(Vector3.Normalize(way)) is { } side && space.Ways.IsStraight(start, side) ? side : null;
    }

    public bool IsSeen(Vector3 from) => IsSeen(from, float.PositiveInfinity);

    private void Find()
    {
        Nearest.Clear();
        Outer.Clear();
        for (var i = 0; i < Directions; i++)
        {
            var direction = Vector3.Transform(Vector3.UnitX, Angles.Turn(0, i * Angles.PerTurn / Directions, 0));
            if (FindFirst(direction) is not { } side) continue;
            Nearest.Add(side);
            if (IsHeap) FindOuter(side, direction);
        }
    }

    /// <summary>
    /// The first spot in a direction on which one can stand, if one gets on to the goal from there. Where one can stand on the goal itself, a way
    /// is missing for another reason, such as a fence around it, and the spot has to lie beyond that.
    /// </summary>
    private Vector3? FindFirst(Vector3 direction)
    {
        for (var away = _least; away <= Thickest; away += Step)
            if (OnGround(_goal + direction * away) is var side && space.Ways.IsFree(side)) return IsSeen(side, Arm) ? side : null;
        return null;
    }

    private void FindOuter(Vector3 side, Vector3 direction)
    {
        var wasFree = true;
        for (var away = Step; away <= Deepest; away += Step)
        {
            var spot = OnGround(side + direction * away);
            var isFree = space.Ways.IsFree(spot);
            if (isFree && !wasFree)
            {
                if (!IsSeen(spot, Arm)) return;
                Outer.Add(spot);
            }
            wasFree = isFree;
        }
    }

    /// <summary>Whoever stands with his elbow at the same fence stands there.</summary>
    private bool IsBesideFreeSpot()
    {
        var (goal, beside) = (OnGround(_goal), space.Ways.NearestFree(_goal));
        return Vector3.Distance(beside, goal) < Elbow && space.IsClear(AtKnee(beside), AtKnee(goal), Hiding);
    }

    private bool IsSeen(Vector3 from, float reach)
    {
        if (from == _goal) return true;
        if (!space.Ways.IsWhole(_goal, from)) return false;
        var apart = Vector3.Distance(from, _goal);
        return space.Ray(AtKnee(from), _goal - from, apart, out var hit, Hiding) ? IsOfGoal(hit.Collider) && hit.Distance <= reach : apart <= reach;
    }

    private bool IsBesideRack(Vector3 side) => space.Ray(AtKnee(side), _goal - side, Vector3.Distance(side, _goal), out var hit, Hiding)
        && hit.Collider is { } rack && IsGoalItself(rack);

    private bool IsOfGoal(Collider? hit)
    {
        if (hit == null) return false;
        if (IsGoalItself(hit)) return true; // also a rack that stands round it
        foreach (var solid in _solids)
            if (solid.Object == hit.Object || solid.Object.Parent is { } whole && whole == hit.Object.Parent || AreInOneCluster(solid, hit)) return true;
        return false;
    }

    private bool IsGoalItself(Collider solid) => Vector3.Distance(solid.Object.Position, _goal) < Touch;

    private Vector3 OnGround(Vector3 point) => point with { Y = space.HeightAt(point) };

    private static Vector3 AtKnee(Vector3 point) => point + Vector3.UnitY * Knee;

    private static bool IsInHeap(Collider solid) => solid.Object.FindAbove<Cluster>() != null;

    private static bool AreInOneCluster(Collider one, Collider other) =>
        one.Object.FindAbove<Cluster>() is { } cluster && cluster == other.Object.FindAbove<Cluster>();
}
