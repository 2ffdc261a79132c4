namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Nobody who lacks coins is led past his own: whoever sets out for something is first led over what lies beside his way there, if it gets him any further.
/// What he leaves lying, or what comes to lie there only then, does not call him back. A heap that he was shown stays, though he is sent elsewhere
/// meanwhile, unless it is gone or lies quite another way. It looks about only when he has moved, or coins have.
/// </summary>
internal sealed class CoinsOnTheWay
{
    private const float FewSteps = 4, OtherWay = 7; // metres that nobody minds on his way, and that he does
    private const float Share = 0.4f; // of a short way, which is as much as he does not mind there
    private const float SamePlace = 5; // metres from one goal to the next, for which nobody sets out anew
    private const float There = 2.5f; // metres from his goal
    private const float AFewSteps = 2; // metres
    private const float Rest = 0.8f; // seconds after which he sets out anew

    private readonly Clock _clock;
    private readonly SceneObject _rider;
    private readonly Heaps _heaps;
    private readonly Course _course;
    private readonly List<IncomeHolder> _taken = []; // on this way: guests go on paying, and would call him back for ever
    private IncomeHolder? _shown;
    private Vector3 _spot;
    private double _cameAt;
    private bool _hasRested, _hasNews;

    public CoinsOnTheWay(World world, SceneObject rider)
    {
        (_clock, _rider) = (world.Clock, rider);
        _course = new(rider, world.Space.Ways);
        _heaps = new(world, rider, CurrencyType.Money);
        foreach (var pile in _heaps.All) pile.OnIncomeChanged += () => _hasNews = true;
    }

    /// <summary>He has just picked up what he was shown, or somebody else has.</summary>
    public bool IsTaken => _shown is { IsBeingCollected: false } && Heaps.CoinsOn(_shown) <= 0;

    /// <summary>Who lacks so many coins is not led past these.</summary>
    public bool Matters(IncomeHolder pile, float missing) => _heaps.Matters(pile, missing);

    /// <summary>What lies on his way to that goal, or else the goal itself.</summary>
    /// <param name="goal">Where he is sent.</param>
    /// <param name="missing">Coins that he lacks.</param>
    public SceneObject Before(SceneObject goal, float missing)
    {
        var isElsewhere = !_course.LeadsTo(goal.Position, SamePlace);
        if (HasChanged() || isElsewhere) Look(goal, missing, isElsewhere);
        return _shown?.Object ?? goal;
    }

    /// <summary>He has gone a few steps or stands still since then, or coins have come or gone.</summary>
    private bool HasChanged()
    {
        var hasMoved = Vector3.Distance(_rider.Position, _spot) > AFewSteps;
        if (hasMoved) (_spot, _cameAt, _hasRested) = (_rider.Position, _clock.Time, false);
        var hasStopped = !_hasRested && _clock.Time > _cameAt + Rest;
        _hasRested |= hasStopped;
        return hasMoved || hasStopped || _hasNews;
    }

    private void Look(SceneObject goal, float missing, bool isElsewhere)
    {
        if (_shown is { IsBeingCollected: true }) return;
        _hasNews = false;
        var setsOut = isElsewhere || _hasRested || _course.HasTurnedAway();
        if (setsOut) _course.SetOut(goal.Position);
        if (isElsewhere) _taken.Clear();
        var isTaken = IsTaken;
        if (isTaken) _taken.Add(_shown!);
        if (isTaken || _shown != null && _shown.Object != goal && IsOutOfTheWay(_shown.Object.Position, goal.Position)) _shown = null;
        if (isTaken || setsOut) _shown ??= FindNext(goal, missing);
        _shown ??= _heaps.Find(goal);
    }

    private IncomeHolder? FindNext(SceneObject goal, float missing)
    {
        var (here, there) = (_rider.Position, goal.Position);
        var (next, nearest) = (default(IncomeHolder), Vector3.Distance(here, there));
        var most = _course.Walk(here, there);
        most += MathF.Min(FewSteps, most * Share);
        foreach (var pile in _heaps.All)
            if (pile.Object != goal && !_taken.Contains(pile) && _heaps.Matters(pile, missing) && Vector3.Distance(here, pile.Object.Position) is var distance
                && distance < nearest && distance + Vector3.Distance(pile.Object.Position, there) < most && WalkOver(pile.Object.Position, there) < most)
                (next, nearest) = (pile, distance);
        return next;
    }

    /// <summary>He has gone past it or another way, or has come to his goal without it.</summary>
    private bool IsOutOfTheWay(Vector3 pile, Vector3 goal)
    {
        var left = Vector3.Distance(_rider.Position, goal);
        return left < There && left < Vector3.Distance(_rider.Position, pile) || WalkOver(pile, goal) > _course.Walk(_rider.Position, goal) + OtherWay;
    }

    private float WalkOver(Vector3 pile, Vector3 goal) => _course.Walk(_rider.Position, pile) + _course.Walk(pile, goal);
}
