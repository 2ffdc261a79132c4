namespace GameCore.Gameplay.Riding;

/// <summary>
/// Fences and hedges that a rider may leap over wherever they stand, because he holds the way against them. There has to be free ground behind
/// them to which he could as well ride: a leap spares a way round, and never opens one.
/// </summary>
internal sealed class HurdleSense(RidingMoveController riding, IPlayer player)
{
    private const float Eager = 0.12f, Caught = 0.25f, Deliberate = 0.6f; // seconds: who stops on a mark before a fence has come for that
    private const float Insistent = 0.5f; // also in seconds: he wants to get over it, and not just past it
    private const float Balks = 0.6f, BalksAtMark = 1, BalksAgain = 1.5f; // seconds: before a counter he may only hold the key too long
    private const float LookEvery = 0.3f, Foresight = 0.15f; // seconds
    private const float Knee = 0.5f, Shoulders = 0.7f, Elbow = 1.2f; // metres
    private const float Shortest = 2.6f, Longest = 7, Step = 0.4f; // metres from take-off to landing
    private const float Ledge = 0.4f; // metres: she does not leap off a terrace
    private const float Squarely = 0.8f; // the cosine of an angle
    private const float Standing = 0.5f, Headway = 0.4f; // metres a second, and metres
    private const float AroundEnds = 1.4f, Back = 0.1f; // metres to the side, and back
    private const float HalfOfFord = 2.6f; // metres: it is broader than the lane through it
    private const float Steady = 0.9999f;

    /// <summary>Degrees to the side that she may choose for herself once she is caught.</summary>
    private static readonly float[] Asides = [0, 25, -25, 45, -45];

    private readonly List<Collider> _between = [];
    private readonly List<Neighbour> _others = new(32);
    private Vector3 _held;
    private Vector3 _stopped;
    private float _aimedFor, _caughtFor, _heldFor;

    private World World => riding.World;
    private Vector3 Here => riding.Object.Position;

    /// <summary>He wants to get over something like that, or on, and she does not go.</summary>
    public Refusal? Refusal { get; private set; }

    /// <summary>Whatever it is that holds her, be it before a counter: she shows that she has understood him.</summary>
    public bool Shakes { get; private set; }

    private Lanes Lanes => field ??= new(World);

    /// <summary>What he leaps over now.</summary>
    /// <param name="way">Where he is steered; 1 long, or nothing.</param>
    /// <param name="seconds">Since the last time.</param>
    public IJumpObstacle? Find(Vector3 way, float seconds)
    {
        var isSteady = way != default && Vector3.Dot(way, _held) > Steady;
        var isCaught = isSteady && riding.GetSpeed() < Standing;
        _held = way;
        Refusal = null;
        NoteHeadway(way, seconds);
        _aimedFor = isSteady && (isCaught || IsAtHurdle(way)) ? _aimedFor + seconds : 0;
        _caughtFor = isCaught ? _caughtFor + seconds : 0;
        if (_aimedFor < Eager || isCaught && _caughtFor < Caught || _aimedFor < Deliberate && player.Intent.IsOnMark) return null;
        _caughtFor = Caught - LookEvery; // in vain, or she has landed by then
        if (riding.Body.FindSidestep(way, AroundEnds, Back) != null) return null;
        World.Space.FindNeighbours(riding.Object, Longest + Elbow, _others);
        foreach (var aside in isCaught ? Asides : Asides.AsSpan(0, 1))
            if (FindLanding(Vector3.Transform(way, Angles.Turn(0, aside, 0))) is { } landing) return new Hurdle(landing);
        var reason = FindReason(way, isCaught);
        if (_aimedFor > Insistent || reason == Riding.Refusal.GuestsOnly) Refusal = reason; // nobody looks for a way round where he sees others ride on
        return null;
    }

    private void NoteHeadway(Vector3 way, float seconds)
    {
        _heldFor += seconds;
        if (way == default || Vector3.Distance(Here, _stopped) > Headway) (_stopped, _heldFor) = (Here, MathF.Min(_heldFor, 0));
        Shakes = _heldFor > (player.Intent.IsOnMark ? BalksAtMark : Balks) && riding.GetSpeed() < Standing;
        if (Shakes) _heldFor = -BalksAgain;
    }

    /// <summary>Other horses and people make room in time, and who stands before a counter has come for that.</summary>
    private Refusal? FindReason(Vector3 way, bool isCaught)
    {
        if (IsAtHurdle(way)) return Riding.Refusal.NoLanding;
        if (!isCaught || player.Intent.IsOnMark) return null;
        var reach = riding.Body.Nose + riding.Body.Size.Radius;
        var ahead = Here + way * reach;
        if (World.Space.Ways.IsFree(ahead)) return null;
        var isWall = World.Space.Ray(Here + Vector3.UnitY * Knee, way, reach, out _, Layers.Solid);
        return !isWall && IsFord(ahead, Vector3.Cross(Vector3.UnitY, way) * HalfOfFord) ? Riding.Refusal.GuestsOnly : Riding.Refusal.NoWay;
    }

    private bool IsFord(Vector3 spot, Vector3 aside) => Lanes.AreNear(spot) || Lanes.AreNear(spot + aside) || Lanes.AreNear(spot - aside);

    private bool IsAtHurdle(Vector3 way)
    {
        var reach = riding.Body.Nose + riding.Body.Size.Radius + riding.GetSpeed() * Foresight;
        return World.Space.Ray(Here + Vector3.UnitY * Knee, way, reach, out var hit, Layers.Solid)
            && (hit.Collider!.Layer & InteractionLayers.Hurdles) != 0
            && -Vector3.Dot(hit.Normal, way) > Squarely;
    }

    /// <summary>As far away as its speed carries it, or else the nearest to that.</summary>
    private Vector3? FindLanding(Vector3 way)
    {
        var wanted = riding.GetSpeed() * riding.JumpDuration;
        Vector3? best = null;
        var least = float.PositiveInfinity;
        for (var distance = Shortest; distance <= Longest; distance += Step)
        {
            if (MathF.Abs(distance - wanted) >= least) continue;
            var spot = Here + way * distance;
            spot.Y = World.Space.HeightAt(spot);
            if (MathF.Abs(spot.Y - Here.Y) > Ledge || !World.Space.Ways.IsFree(spot) || !IsLow(spot) || !CanLand(spot, way)) continue;
            best = spot;
            least = MathF.Abs(distance - wanted);
        }
        return best;
    }

    private bool CanLand(Vector3 spot, Vector3 way)
    {
        foreach (var other in _others)
            if (Vector2.Distance(other.Spot, Segments.Nearest(Flattening.Flat(Here), Flattening.Flat(spot), other.Spot)) < Elbow) return false;
        return riding.Body.Fits(spot, way) && World.Space.Ways.IsReachable(Here, spot);
    }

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
