namespace Content.Scenes;

/// <summary>
/// Nothing comes to stand in anybody. Whoever is where it comes up hops out of it, and sees it rise: the rider, his horse, guests and helpers.
/// What comes up close beside the rider stops him only when he has gone on: otherwise it might wedge him against something.
/// </summary>
public sealed class MakesRoom : Component
{
    private const float Small = 2, Beside = 1.2f; // metres: nothing larger wedges anybody
    private const float LookEvery = 0.3f; // seconds
    private const float LeastHop = 0.25f, HopPerMetre = 0.05f; // seconds
    private const float HopHeight = 0.3f; // metres
    private const float Landing = 0.1f; // seconds, in which he still slides a little
    private const float Shoulders = 0.45f, Flank = 0.7f; // metres: half of somebody's width, and a little air
    private const float Waist = 0.4f; // metres

    private readonly List<Neighbour> _near = [];
    private readonly List<List<Obstacle>> _coming = [];
    private readonly List<SceneObject> _there = [];
    private readonly List<Outline> _solid = [], _whole = [];
    private readonly List<Vector3> _body = [];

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
        foreach (var one in coming)
        {
            if (one.All<Obstacle>() is not { Count: > 0 } solids) continue;
            _coming.Add(solids);
            foreach (var solid in solids) _solid.Add(Outline.Around(solid));
            if (solids[0].Object.Find<View>() is not { Mesh: { } mesh }) continue;
            _whole.Add(new(solids[0].Object, mesh.Low, mesh.High));
            World.Space.FindNeighbours(one, Flattening.Flat(mesh.High - mesh.Low).Length() + Beside, _near);
            foreach (var other in _near)
                if (!_there.Contains(other.Object)) _there.Add(other.Object);
        }
    }

    /// <summary>Gives the seconds that it takes him, and none to one who may stay.</summary>
    private float LetOut(SceneObject one, List<Outline> taken, bool isSeen)
    {
        var bulk = one.Find<Bulk>();
        var berth = bulk == null ? Shoulders : Flank;
        _body.Clear();
        _body.Add(one.Position);
        if (bulk != null)
            foreach (var end in (ReadOnlySpan<float>)[bulk.Reach, -bulk.Reach]) _body.Add(one.Position + one.Forward * end);
        var way = SpotBeside.FindWayOut(World.Space.Ways, _body, way =>
            taken.Exists(outline => _body.Exists(part => outline.Holds(part + way, berth))) || isSeen && IsHidden(one.Position, way));
        if (way == default) return 0;
        var seconds = LeastHop + HopPerMetre * way.Length();
        var spot = one.Position + way;
        one.JumpTo(spot.WithY(World.Space.HeightAt(spot)), HopHeight, seconds).With(Ease.OutQuad);
        if (one == Rider) World.Find<Intent>()?.BeLed(seconds + Landing);
        if (bulk == null) one.TurnTo(Angles.Look(-way), seconds);
        return seconds;
    }

    /// <summary>Whether it comes up before him. The camera goes with him.</summary>
    private bool IsHidden(Vector3 from, Vector3 way) => World.Views.Camera is { } camera
        && World.Views.FindCover(camera.Object.Position + way, from + way + Vector3.UnitY * Waist) is { } cover && _whole.Exists(one => one.Of == cover);

    private IEnumerator<Wait> Harden(List<Obstacle> solids, float seconds)
    {
        if (seconds > 0) yield return Wait.Seconds(seconds);
        while (Rider is { } rider && IsInWay(solids[0], rider)) yield return Wait.Seconds(LookEvery);
        foreach (var solid in solids) solid.Enabled = true;
    }

    private static bool IsInWay(Obstacle solid, SceneObject rider)
    {
        var reach = Flattening.Flat(solid.Shape.Size).Length() / 2;
        return reach < Small && Flattening.Flat(solid.Object.Position - rider.Position).Length() < reach + Beside;
    }
}
