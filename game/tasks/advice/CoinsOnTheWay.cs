namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Nobody is led past his own coins: whoever sets out for something is first led over what lies beside his way there, however little that is. What he
/// leaves lying, or what comes to lie there only then, does not call him back. A heap that he was shown stays, though he is sent elsewhere meanwhile,
/// unless it is gone or lies quite another way. Who has all the coins for a price is led to that: only what he would almost step on comes first.
/// </summary>
internal sealed class CoinsOnTheWay(World world, SceneObject rider)
{
    private const float FewSteps = 4, OtherWay = 7; // metres that nobody minds on his way, and that he does
    private const float Hurry = 0.4f; // of all these for who has come by the coins that he wanted
    private const float Share = 0.4f; // of a short way, which is as much as he does not mind there
    private const float SamePlace = 5; // metres from one goal to the next, for which nobody sets out anew
    private const float There = 2.5f; // metres from his goal
    private const float Glance = 0.5f; // seconds between two looks at where he goes
    private const float Step = 0.5f, Astray = 5; // metres
    private const float Rest = 0.8f; // seconds after which he sets out anew

    private readonly Heaps _heaps = new(world, CurrencyType.Money);
    private readonly Way _way = new();
    private Vector3 _goal = new(float.PositiveInfinity);
    private IncomeHolder? _shown;
    private Vector3 _spot;
    private float _nearest; // metres from his goal that he has come so far
    private double _looksAgainAt, _cameAt;

    /// <summary>He has just picked up what he was shown, or somebody else has.</summary>
    public bool IsTaken => _shown is { IsBeingCollected: false } && Heaps.CoinsOn(_shown) <= 0;

    /// <summary>What lies on his way to that goal, or else the goal itself.</summary>
    public SceneObject Before(SceneObject goal)
    {
        if (_heaps.All.Count == 0) return goal;
        var isNew = !(Vector3.Distance(goal.Position, _goal) < SamePlace);
        _goal = goal.Position;
        isNew |= SetsOut(isNew);
        if (_shown is { IsBeingCollected: true }) return _shown.Object;
        var isTaken = IsTaken;
        var patience = goal.Has<SpendArea>(out _) ? Hurry : 1; // nobody is sent to a price before he can pay it
        if (isTaken || _shown != null && _shown.Object != goal && IsOutOfTheWay(_shown.Object.Position, isNew, patience)) _shown = null;
        if (isTaken || isNew) _shown ??= FindNext(goal, patience);
        _shown ??= _heaps.Find(goal);
        return _shown?.Object ?? goal;
    }

    /// <summary>He has stood for a moment, or walked another way.</summary>
    private bool SetsOut(bool isNew)
    {
        var now = world.Clock.Time;
        var left = Vector3.Distance(rider.Position, _goal);
        var isAstray = left > _nearest + Astray;
        _nearest = isNew || isAstray ? left : MathF.Min(_nearest, left);
        var hasRested = now > _cameAt + Rest;
        if (hasRested || Vector3.Distance(rider.Position, _spot) > Step) (_spot, _cameAt) = (rider.Position, now);
        return isAstray || hasRested;
    }

    private IncomeHolder? FindNext(SceneObject goal, float patience)
    {
        var (next, nearest) = (default(IncomeHolder), Vector3.Distance(rider.Position, _goal));
        var most = Walk(rider.Position, _goal);
        most += MathF.Min(FewSteps * patience, most * Share);
        foreach (var pile in _heaps.All)
            if (pile.Object != goal && Heaps.CoinsOn(pile) > 0 && Vector3.Distance(rider.Position, pile.Object.Position) is var distance
                && distance < nearest && distance + Vector3.Distance(pile.Object.Position, _goal) < most && WalkOver(pile.Object.Position) < most)
                (next, nearest) = (pile, distance);
        return next;
    }

    /// <summary>He has gone past it or another way, or has come to his goal without it.</summary>
    private bool IsOutOfTheWay(Vector3 pile, bool isNew, float patience)
    {
        if (Vector3.Distance(rider.Position, _goal) is var left && left < There && left < Vector3.Distance(rider.Position, pile)) return true;
        if (!isNew && world.Clock.Time < _looksAgainAt) return false;
        _looksAgainAt = world.Clock.Time + Glance;
        return WalkOver(pile) > Walk(rider.Position, _goal) + OtherWay * patience;
    }

    private float WalkOver(Vector3 pile) => Walk(rider.Position, pile) + Walk(pile, _goal);

    /// <summary>In metres, round whatever stands between.</summary>
    private float Walk(Vector3 from, Vector3 to) => world.Space.Ways.Find(from, to, _way) ? _way.Length : float.PositiveInfinity;
}
