namespace GameCore.Gameplay.Riding;

/// <summary>
/// Fences, hedges and the edges of terraces that a rider may leap over wherever they are, because he has plainly ridden at them: who only turns beside
/// one taps his keys. There has to be free ground behind them to which he could as well ride: a leap spares a way round, and never opens one.
/// </summary>
internal sealed class HurdleSense(RidingMoveController riding, IPlayer player)
{
    private const float Eager = 0.12f, Caught = 0.1f, Leaving = 0.3f, Deliberate = 0.6f; // seconds: who rides onto a mark has come for that
    private const float Stubborn = 0.6f; // seconds that a slanting key holds her against something: by then he does not only want to get past it
    private const float InVain = 0.5f; // seconds as well: by then she would have got round its end
    private const float Urged = 0.6f; // seconds as well: until then he may have run into it, or have come only for the view
    private const float InStride = 1.1f, Pressing = 0.3f; // seconds that he has ridden straight at it: then she does not stop, or only for so long
    private const float LookEvery = 0.3f, Foresight = 0.15f; // seconds
    private const float Knee = 0.45f, Shoulders = 0.7f, Elbow = 1.2f; // metres
    private const float Shortest = 2.6f, Longest = 7, Step = 0.3f; // metres from take-off to landing
    private const float Ledge = 0.4f, Terrace = 1.3f; // metres up or down
    private const float Across = 0.75f; // the cosine of an angle: a key that slants points along it
    private const float Standing = 0.5f; // metres a second
    private const float Fan = 7.5f, Running = 30, Stopped = 45; // degrees to the side that she may choose for herself, and in what steps
    private const float PerDegree = 0.08f; // metres that she would rather fly further than turn aside
    private const float Clear = 0.4f; // metres further, for her tail
    private const float AroundEnds = 1, Back = 0.1f, Beyond = 2; // metres to the side, back and ahead
    private const float TooEarly = 2.4f; // metres to the side as well, further on the way from which he has turned
    private const float AStep = 1; // also metres

    private static readonly Vector3 Nowhere = new(float.PositiveInfinity);

    private readonly List<Collider> _between = [];
    private readonly List<Neighbour> _others = new(32);
    private readonly Way _past = new();
    private Predicate<JumpObstacle>? _isAwaited;
    private Vector3 _ranOn; // where she ran as he took the key that he holds
    private Vector3? _landing; // that she has seen
    private float _riddenFor, _aimedFor, _caughtFor;
    private bool _isUndecided; // he may still turn along what holds her
    private Vector3 _inVain = Nowhere; // where she has been held and has seen no landing

    private World World => riding.World;
    private Footways Footways => field ??= new(World);
    private float HeldFor => riding.Snag.HeldFor;
    private Vector3 Here => riding.Object.Position;

    /// <summary>Seconds until she leaps away from a mark.</summary>
    private float Patience => riding.Leaving < AStep ? Leaving : Deliberate;

    /// <summary>She knows where she would land, and waits until he plainly means it.</summary>
    public bool IsReady => _landing != null;

    /// <summary>He has brought her up to it, and she waits there for his word.</summary>
    public bool IsEager => IsReady && HeldFor > 0;

    /// <summary>Nor does she look for a way past a fence that is there for leaping.</summary>
    public bool IsGathered => IsReady || World.Find(_isAwaited ??= fence => fence.Awaits(riding.Object)) != null;

    /// <summary>She has not seen yet whether she can leap over what holds her, and refuses nothing before that.</summary>
    public bool MayLeap(Vector3 way) => Vector3.Distance(Here, _inVain) > AStep && IsBefore(way, 0);

    /// <summary>She has landed, or he has got on. The key that he still holds tells nothing yet about the next fence: he has to ride at that as well.</summary>
    public void SetOut() => riding.Snag.Forget();

    /// <summary>What he leaps over now.</summary>
    /// <param name="way">Where he is steered; 1 long, or nothing.</param>
    /// <param name="seconds">Since the last time.</param>
    public IJumpObstacle? Find(Vector3 way, float seconds)
    {
        var isSteady = way != default && riding.Snag.IsSteady;
        var isCaught = isSteady && HeldFor > 0;
        if (!isSteady) (_ranOn, _inVain) = (riding.Body.Velocity.WithY(0), Nowhere);
        _riddenFor = isSteady ? _riddenFor + seconds : 0;
        _aimedFor = isSteady && (isCaught || IsBefore(way)) ? _aimedFor + seconds : 0;
        _caughtFor = isCaught ? _caughtFor + seconds : 0;
        _isUndecided = isCaught && HeldFor < Stubborn && !IsBefore(way);
        if (_aimedFor == 0) _landing = null;
        if (_landing is { } seen ? !IsMeant(seen, isCaught) : !IsTimeToLook(way, isCaught)) return null;
        World.Space.FindNeighbours(riding.Object, Longest + Elbow, _others);
        var landing = FindLanding(way, isCaught ? Stopped : Running);
        if (isCaught && landing == null) _inVain = Here;
        _landing = landing is { } found && !IsMeant(found, isCaught) ? landing : null;
        return !IsReady && landing is { } spot ? new Hurdle(spot) : null;
    }

    /// <summary>He urges her on against it, or has come at a gallop, and does not only turn her there. Nobody gallops off a terrace.</summary>
    private bool IsMeant(Vector3 landing, bool isCaught) =>
        riding.IsRiddenOn && (HeldFor > Urged || _riddenFor > InStride && !IsLedge(landing.Y) && (!isCaught || HeldFor > Pressing));

    /// <summary>One is right ahead, and the way leads rather over it than along it.</summary>
    public bool IsBefore(Vector3 way) => IsBefore(way, Across);

    private bool IsBefore(Vector3 way, float across)
    {
        var reach = riding.Body.Nose + riding.Body.Size.Radius + riding.GetSpeed() * Foresight;
        return World.Space.Ray(Here + Vector3.UnitY * Knee, way, reach, out var hit, Layers.Solid)
            && (hit.Collider!.Layer & InteractionLayers.Hurdles) != 0
            && -Vector3.Dot(hit.Normal, way) > across;
    }

    /// <summary>Where the shortest leap would end, the ground lies on another level.</summary>
    public bool IsBeforeLedge(Vector3 way) => IsLedge(World.Space.HeightAt(Here + way * Shortest));

    private bool IsTimeToLook(Vector3 way, bool isCaught)
    {
        if (_isUndecided || _aimedFor < Eager || isCaught && _caughtFor < Caught || _aimedFor < Patience && player.Intent.IsOnMark) return false;
        _caughtFor = Caught - LookEvery; // in vain, or she has landed by then
        if (riding.IsLedThroughGate || !isCaught && Footways.LeadOn(Here, way)) return false;
        if (HeldFor > InVain) return true;
        return !riding.Body.GetsOn(way, Beyond) && !LeadsPast(new(way, Back), AroundEnds) && !HasTurnedTooEarly(way);
    }

    /// <summary>Into a way that begins somewhat further on.</summary>
    private bool HasTurnedTooEarly(Vector3 way)
    {
        var on = _ranOn - way * Vector3.Dot(way, _ranOn);
        return on.Length() > Standing && LeadsPast(new(way, way, Vector3.Normalize(on), Back, Back), TooEarly);
    }

    private bool LeadsPast(in Steering steering, float aside) =>
        World.Space.Ways.FindPast(Here, steering, riding.Body.Nose + riding.Body.Size.Radius + Beyond, aside, _past);

    /// <summary>The nearest, since he aims at what he sees right behind the fence. She goes aside for it where that spares her a long flight.</summary>
    private Vector3? FindLanding(Vector3 wanted, float widest)
    {
        Vector3? best = null;
        var least = Longest + widest * PerDegree;
        for (var aside = 0f; aside <= widest; aside += Fan)
            for (var side = 1; side >= (aside > 0 ? -1 : 1); side -= 2)
            {
                var way = Vector3.Transform(wanted, Angles.Turn(0, aside * side, 0));
                for (var distance = Shortest; distance <= Longest && distance + aside * PerDegree < least; distance += Step)
                {
                    if (LandAt(way, distance) is not { } spot) continue;
                    (best, least) = (LandAt(way, distance + Clear) ?? spot, distance + aside * PerDegree);
                }
            }
        return best;
    }

    private Vector3? LandAt(Vector3 way, float distance)
    {
        var spot = Here + way * distance;
        spot.Y = World.Space.HeightAt(spot);
        return MathF.Abs(spot.Y - Here.Y) <= Terrace && World.Space.Ways.IsFree(spot) && IsLow(spot) && CanLand(spot, way) ? spot : null;
    }

    /// <summary>Who stands beside her now is not in the way.</summary>
    private bool CanLand(Vector3 spot, Vector3 way)
    {
        var nose = Flattening.Flat(Here + way * riding.Body.Nose);
        foreach (var other in _others)
            if (Segments.Distance(nose, Flattening.Flat(spot), other.Spot) < Elbow) return false;
        return riding.HasFooting(spot, way) && World.Space.Ways.IsReachable(Here, spot);
    }

    private bool IsLedge(float height) => MathF.Abs(height - Here.Y) > Ledge;

    /// <summary>Nothing stands on the way there but what can be leapt over, and something does.</summary>
    private bool IsLow(Vector3 landing)
    {
        var way = (landing - Here).WithY(0);
        World.Space.InBox((Here + landing) / 2 + Vector3.UnitY, new(Shoulders, 1, way.Length()), Angles.YawOf(way), _between, Layers.Solid);
        foreach (var one in _between)
            if ((one.Layer & InteractionLayers.Hurdles) == 0) return false;
        return _between.Count > 0;
    }
}
