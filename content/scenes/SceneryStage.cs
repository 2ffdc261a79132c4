using Content.Art.Pieces;
using Content.Sounds;
using Content.Tables;

namespace Content.Scenes;

/// <summary>The things of a scene that the game does not put up by itself. They come and go with the missions.</summary>
public sealed class SceneryStage(Countryside country, Predicate<Thing> isLeftOut, Slumber? slumber) : Component
{
    private const float PopSeconds = 0.35f;

    /// <summary>Stand in the plan for figures, which the game has itself.</summary>
    public const string Person = "person", Horse = "horse", HiddenHorse = "hidden_horse";

    private static readonly string[] Barriers = ["gate_leaf", "rail", "fence"];

    public static readonly string[] Horses = [Horse, HiddenHorse];

    public static readonly string[] Figures = [Person, .. Horses];

    private readonly List<(Thing Thing, SceneObject Object)> _things = [];
    private readonly Dictionary<Thing, SceneObject> _objects = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<Place, List<SceneObject>> _ofPlaces = [];
    private readonly Dictionary<int, AreaBlocker> _barriers = []; // by the mission that opens them
    private readonly List<SceneObject> _coming = [];
    private readonly HashSet<SceneObject> _leaving = [];
    private bool _isShown;

    /// <summary>For whatever comes to stand in the scene.</summary>
    public MakesRoom Room => field ??= Object.Add(new MakesRoom());

    /// <summary>Gives a thing that is being put up what it can do. Without it things only stand there, as in a picture.</summary>
    public Action<Thing, SceneObject>? Furnish { get; set; }

    /// <summary>Tells whether somebody is still on his way to open it. Until then it looks as before, but stops nobody.</summary>
    public Predicate<Thing>? IsAwaited { get; set; }

    public SceneObject Stand(Thing thing, SceneObject under)
    {
        var one = country.Make(thing);
        Furnish?.Invoke(thing, one);
        _objects[thing] = one;
        if (thing.Place is { } place)
        {
            if (!_ofPlaces.TryGetValue(place, out var things)) _ofPlaces.Add(place, things = []);
            things.Add(one);
        }
        return under.Add(one);
    }

    /// <summary>The objects of the things that are cleared away in a mission.</summary>
    public IEnumerable<SceneObject> ClearedIn(Mission mission) => _things.Where(one => one.Thing.Mission == mission).Select(one => one.Object);

    /// <summary>The objects of a piece that are there now.</summary>
    public IEnumerable<SceneObject> Standing(string piece) =>
        _things.Where(one => one.Thing.Piece == piece && one.Object.Active).Select(static one => one.Object);

    /// <summary>All that stands there now.</summary>
    public IEnumerable<SceneObject> Standing(Place place) => _ofPlaces.GetValueOrDefault(place, []).Where(static one => one.IsActive);

    /// <summary>What stands at the place of another thing for no longer than that.</summary>
    public IEnumerable<SceneObject> StandingWith(Thing other) => _things
        .Where(one => one.Thing.Place == other.Place && one.Thing.During.Until == other.During.Until && one.Object.Active).Select(static one => one.Object);

    /// <summary>The one that stands across the way there.</summary>
    public SceneObject? GateAt(Place place) =>
        _things.Find(one => one.Thing.Place == place && one.Object.IsActive && PieceArt.Gates.Contains(one.Thing.Piece)).Object;

    public Thing ThingOf(SceneObject standing) => _things.First(one => one.Object == standing).Thing;

    /// <summary>What has been put up for it, be it by the game itself.</summary>
    public SceneObject ObjectOf(Thing thing) => _objects[thing];

    /// <summary>What is worth seeing when a mission ends: something that comes to stand there, or else a barrier that opens. Flowers are not.</summary>
    public SceneObject? FindNews(Mission mission)
    {
        var spot = country.Scenery.Things.Find(thing => thing.Mission == mission)?.Place?.At;
        if (spot == null) return null;
        var near = _things.Where(one => IsAwaited?.Invoke(one.Thing) != true).OrderBy(one => Vector2.Distance(one.Thing.At, spot.Value)).ToList();
        var coming = near.Find(one => one.Thing.During.After == mission.Number && one.Object.Has<Obstacle>(out _));
        return coming.Object ?? near.Find(one => one.Thing.During.Until == mission.Number && IsPlainBarrier(one.Thing)).Object;

        // Edge on, nobody would see it open.
        static bool IsPlainBarrier(Thing thing) => Barriers.Contains(thing.Piece) && MathF.Abs(MathF.Cos(float.DegreesToRadians(thing.Yaw))) > 0.5f;
    }

    /// <summary>Shows what is there while a mission runs, with all before it done.</summary>
    public void Show(int mission, bool isPopping = true) => Show(number => number < mission, isPopping);

    /// <summary>Shows what is there when these missions are done. What is new pops up, except at the very start.</summary>
    public void Show(Predicate<int> isDone, bool isPopping = true)
    {
        foreach (var (thing, one) in _things)
        {
            var isThere = thing.During.IsNow(isDone);
            if (isThere == one.Active) continue;
            if (_isShown && isPopping && IsAwaited?.Invoke(thing) == true)
            {
                foreach (var solid in one.All<Obstacle>()) solid.Enabled = false;
                continue;
            }
            if (_isShown && isPopping && !isThere && one.Parent != Object && _barriers.TryGetValue(thing.During.Until, out var barrier))
            {
                barrier.Unlock();
                continue;
            }
            if (!isThere && _isShown && isPopping)
            {
                if (_leaving.Add(one)) one.FadeAway();
                continue;
            }
            _leaving.Remove(one);
            one.Active = isThere;
            if (!isThere || !_isShown || !isPopping) continue;
            one.LocalScale = new(thing.Scale);
            _coming.Add(one);
            if (thing.Piece is "gate_leaf" or "farm_gate") one.Add(new Heard("gate-open") { Carries = true });
        }
        if (_coming.Count > 0) Room.For(_coming);
        foreach (var one in _coming) one.ScaleTo(one.LocalScale, PopSeconds).From(one.LocalScale / 2).With(Ease.OutBack);
        _coming.Clear();
        slumber?.Show(isDone, isPopping);
        _isShown = true;
    }

    protected override void OnCreated()
    {
        foreach (var thing in country.Scenery.Things)
            if (!Figures.Contains(thing.Piece) && !isLeftOut(thing)) _things.Add((thing, Stand(thing, BarrierOf(thing) ?? Object)));
    }

    /// <summary>What bars the way until a mission opens it. All of that fades as one.</summary>
    private SceneObject? BarrierOf(Thing thing)
    {
        var opener = thing.During.Until;
        if (Furnish == null || opener == int.MaxValue || !Barriers.Contains(thing.Piece)) return null;
        if (!_barriers.TryGetValue(opener, out var barrier))
        {
            var key = RecordKeys.Barrier(MissionTable.All[opener - 1].Id);
            _barriers.Add(opener, barrier = Object.AddChild(key).Add(new AreaBlocker { UniqueID = key }));
        }
        return barrier.Object;
    }
}
