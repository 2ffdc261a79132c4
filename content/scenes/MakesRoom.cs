namespace Content.Scenes;

/// <summary>
/// Nothing comes to stand in anybody. Whoever is where it comes up hops out of it, and sees it rise: the rider, his horse, guests and helpers.
/// What comes up close beside the rider stops him only when he has gone a step: otherwise it might wedge him against something. He may walk
/// through it until then, but does not stay in it.
/// </summary>
public sealed class MakesRoom : Component
{
    private const float Small = 2, Beside = 1.2f; // metres: nothing larger wedges anybody
    private const float Step = 1, Touch = 0.2f; // metres
    private const float LookEvery = 0.1f, Halt = 0.25f; // seconds
    private const float LeastHop = 0.25f, HopPerMetre = 0.05f; // seconds
    private const float HopHeight = 0.3f; // metres
    private const float Landing = 0.1f; // seconds, in which he still slides a little
    private const float Shoulders = 0.45f, Flank = 0.7f; // metres: half of somebody's width, and a little air
    private const float Waist = 0.4f; // metres
    private const float Hat = 2.5f, Knee = 0.4f; // metres: of a rider above the ground, and of what comes up
    private const float Broad = 4.5f, Heart = 2; // metres: no horse hides all of that, but its middle

    private readonly List<Neighbour> _near = [];
    private readonly List<List<Obstacle>> _coming = [];
    private readonly List<SceneObject> _there = [];
    private readonly List<Outline> _solid = [], _whole = [];
    private readonly List<Vector3> _body = [];
    private readonly List<(Vector2 From, Vector2 To)> _leaves = []; // of gates, from where they stand open to one side to the other

    private SceneObject? Rider => World.Find<IPlayer>()?.CurrentMoveController?.Transform;

    /// <param name="coming">What is about to come up. It stands there at its full size already, but has not been seen yet.</param>
    /// <param name="isNew">
    /// Nothing has stood there before, so that the rider has no business in it: he leaves all of it, with its roof and its leaves, and what it hides.
    /// </param>
    public void For(IReadOnlyList<SceneObject> coming, bool isNew = true)
    {
        if (Rider is not { } rider) return;
        Survey(coming);
        if (_there.Count == 0) return;
        foreach (var one in _coming)
            foreach (var solid in one) solid.Enabled = false;
        var longest = 0f;
        foreach (var one in _there)
            longest = MathF.Max(longest, LetOut(one, isNew && (one == rider || one.Has<RidingMoveController>(out _)) ? _whole : _solid, isNew && one == rider));
        foreach (var one in _coming) Run(Harden(one, longest));
    }

    /// <summary>What takes which ground, and who is near it.</summary>
    private void Survey(IReadOnlyList<SceneObject> coming)
    {
        _coming.Clear();
        _there.Clear();
        _solid.Clear();
        _whole.Clear();
        _leaves.Clear();
        foreach (var door in World.All<TwoSideRotateDoor>())
        {
            var (hinge, reach) = (door.Object.Position, door.Object.Forward * (door.Targets[0].Find<View>()?.Mesh?.High.X ?? 0));
            _leaves.Add((Flattening.Flat(hinge - reach), Flattening.Flat(hinge + reach)));
        }
        foreach (var one in coming)
        {
            if (one.All<Obstacle>() is not { Count: > 0 } solids) continue;
            _coming.Add(solids);
            foreach (var solid in solids) _solid.Add(Outline.Around(solid));
            var whole = solids[0].Object.Find<View>() is { Mesh: { } mesh } ? new(solids[0].Object, mesh.Low, mesh.High) : Outline.Around(solids[0]);
            _whole.Add(whole);
            World.Space.FindNeighbours(one, Flattening.Flat(whole.High - whole.Low).Length() + Beside, _near);
            foreach (var other in _near)
                if (!_there.Contains(other.Object) && !IsAtPlace(other)) _there.Add(other.Object);
        }
    }

    /// <summary>Guests queue and are served where the plan keeps room for them, whatever comes up there: a pool that becomes better, too.</summary>
    private static bool IsAtPlace(Neighbour one) =>
        one.Object.Find<HorseActor>() != null || one.Velocity == default && one.Object.Find<CustomerActor>() != null;

    /// <summary>Gives the seconds that it takes him, and none to one who may stay.</summary>
    private float LetOut(SceneObject one, List<Outline> taken, bool isSeen)
    {
        var bulk = MeasureBody(one);
        var berth = bulk == null ? Shoulders : Flank;
        var way = SpotBeside.FindWayOut(World.Space.Ways, _body, way => IsTaken(way) || IsAwkward(way));
        if (way == default) way = SpotBeside.FindWayOut(World.Space.Ways, _body, way => IsIn(way) || IsAwkward(way));
        if (way == default) way = SpotBeside.FindWayOut(World.Space.Ways, _body, IsTaken);
        if (way == default) return 0;
        var seconds = LeastHop + HopPerMetre * way.Length();
        var spot = one.Position + way;
        one.JumpTo(spot.WithY(World.Space.HeightAt(spot)), HopHeight, seconds).With(Ease.OutQuad);
        if (one == Rider) World.Find<Intent>()?.BeLed(seconds + Landing);
        if (bulk == null) one.TurnTo(Angles.Look(-way), seconds);
        return seconds;

        bool IsIn(Vector3 way) => taken.Exists(outline => _body.Exists(part => outline.Holds(part + way, berth)));

        bool IsAwkward(Vector3 way) => way != default && (bulk != null && IsInLeaf(way) || IsWedged(way, taken));

        bool IsTaken(Vector3 way) => IsIn(way)
            || isSeen && (IsHidden(one.Position, way) || bulk != null && taken.Exists(outline => Hides(one.Position + way, outline)));
    }

    /// <summary>Between what comes up and a river, a hedge or something else he would hardly get out again.</summary>
    private bool IsWedged(Vector3 way, List<Outline> taken)
    {
        const float Round = 1.6f; // metres
        const int Bearings = 8, Enough = 4;
        var open = 0;
        for (var turn = 0; turn < Bearings; turn++)
        {
            var spot = _body[0] + way + Angles.Along(Angles.PerTurn * turn / Bearings, Round);
            if (!World.Space.IsWater(spot) && World.Space.Ways.IsFree(spot) && !taken.Exists(outline => outline.Holds(spot, Shoulders))) open++;
        }
        return open < Enough;
    }

    /// <summary>The leaf of a gate swings through that horse, to the one side or the other.</summary>
    private bool IsInLeaf(Vector3 way)
    {
        var (nose, tail) = (Flattening.Flat(_body[1] + way), Flattening.Flat(_body[2] + way));
        return _leaves.Exists(leaf => Segments.Gap(nose, tail, leaf.From, leaf.To).Length() < Shoulders);
    }

    /// <summary>Notes where he is, with both ends of a horse.</summary>
    private Bulk? MeasureBody(SceneObject one)
    {
        var bulk = one.Find<Bulk>();
        _body.Clear();
        _body.Add(one.Position);
        if (bulk != null)
            foreach (var end in (ReadOnlySpan<float>)[bulk.Reach, -bulk.Reach]) _body.Add(one.Position + one.Forward * end);
        return bulk;
    }

    /// <summary>Whether it comes up before him, or something else stands there. The camera goes with him.</summary>
    private bool IsHidden(Vector3 from, Vector3 way) => World.Views.Camera is { } camera
        && World.Views.IsCrossed(camera.Object.Position + way, from + way + Vector3.UnitY * Waist, Shoulders);

    /// <summary>Whether somebody on horseback would hide it from the player, who has just paid for it.</summary>
    private bool Hides(Vector3 spot, Outline coming)
    {
        if (World.Views.Camera is not { } camera) return false;
        var isBroad = Flattening.Flat(coming.High - coming.Low).Length() > Broad;
        if (isBroad && coming.High.Y > Hat) return false;
        var foot = coming.Of.ToWorld(Vector3.Lerp(coming.Low, coming.High, 0.5f) with { Y = Knee });
        var sight = camera.Object.Position - foot;
        var away = sight.WithY(0).Direction();
        var before = Vector3.Dot(spot - foot, away);
        var aside = (spot - foot - away * before).WithY(0).Length();
        var width = isBroad ? Heart : coming.High.X - coming.Low.X;
        return before > 0 && aside < width / 2 + Shoulders && Knee + before * sight.Y / sight.WithY(0).Length() < Hat;
    }

    private IEnumerator<Wait> Harden(List<Obstacle> solids, float seconds)
    {
        if (seconds > 0) yield return Wait.Seconds(seconds);
        var from = Rider?.Position;
        while (Rider is { } rider && IsSmall(solids[0]) && (IsIn(solids, rider) || IsStillBeside(solids[0], rider, from)))
        {
            var hop = IsIn(solids, rider) && World.Find<Intent>()?.Rested() > Halt ? LetOut(rider, _solid, isSeen: false) : 0;
            yield return Wait.Seconds(hop + LookEvery);
        }
        foreach (var solid in solids) solid.Enabled = true;
    }

    private static bool IsSmall(Obstacle solid) => Reach(solid) < Small;

    private static float Reach(Obstacle solid) => Flattening.Flat(solid.Shape.Size).Length() / 2;

    private static bool IsStillBeside(Obstacle solid, SceneObject rider, Vector3? from) => from is { } start
        && Vector3.Distance(start, rider.Position) < Step && Flattening.Flat(solid.Object.Position - rider.Position).Length() < Reach(solid) + Beside;

    private bool IsIn(List<Obstacle> solids, SceneObject rider)
    {
        _solid.Clear();
        foreach (var solid in solids) _solid.Add(Outline.Around(solid));
        MeasureBody(rider);
        return _solid.Exists(outline => _body.Exists(part => outline.Holds(part, Touch)));
    }
}
