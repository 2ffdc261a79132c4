using Content.Art;
using Content.Art.Pieces;

namespace Content.Scenes;

/// <summary>
/// A place to play in: painted ground with grass, what stands on it, and the woods and hills around, so that no end of the
/// world is ever in sight. Making one takes a while and touches no running game; <see cref="Build"/> then puts it up.
/// </summary>
public sealed class Countryside
{
    private const float Tall = 1.5f, Edge = 3.5f; // metres: high, and beyond the flat part
    private const float AcrossFord = 3; // metres from the bounds to the far bank
    private const float House = 2.5f; // metres: nothing grows in what is so wide and deep, since one sees into it when it fades
    private const float Pile = 0.1f; // metres: what is no higher lies there like a rug, and no grass grows through it
    private const float Hooves = 0.8f; // metres: a horse that stands over something low seems to be in it with her forelegs, too

    private readonly PieceArt _pieces;
    private readonly Land _land;
    private readonly Dictionary<Thing, Deck> _decks;
    private readonly GroundPlan _plan;
    private readonly Thing[] _near;
    private readonly (Mesh Mesh, Instance[] Instances)[] _wild;

    public Countryside(string name, Kit kit)
    {
        var pieces = _pieces = kit.Pieces;
        Scenery = SceneryFile.Read(name);
        _land = new(Scenery);
        var bridges = Scenery.Things.Where(thing => PieceArt.Bridges.Contains(thing.Piece));
        _decks = bridges.ToDictionary(thing => thing, thing => new Deck(thing, pieces[thing.Piece]));
        Lamps = Lamplight.Find(Scenery, pieces);

        var rugs = Scenery.Things.Where(thing => pieces.Has(thing.Piece) && pieces[thing.Piece].High.Y < Pile)
            .Select(thing => new Floor(thing, Flattening.Flat(pieces[thing.Piece].Low), Flattening.Flat(pieces[thing.Piece].High))).ToList();
        Meadow? meadow = null;
        Mesh? shape = null;
        Thing[] wild = [];
        Parallel.Invoke(
            () => shape = _land.Shape(),
            () => meadow = new(Scenery, _land, spot => rugs.Exists(rug => rug.Has(spot))),
            () => wild = [.. new Wild(Scenery, _land, pieces).Grow().Select(thing => thing with { Y = _land.Height(thing.At) })],
            FindSolids);
        var floors = Scenery.Things.Where(thing => pieces.Has(thing.Piece)).Select(FloorOf);
        var houses = floors.Where(static floor => floor.Size is { X: > House, Y: > House }).ToList();
        wild = [.. wild.Where(thing => !houses.Exists(house => house.Has(thing.At)))];
        _plan = new(shape!, _land.Corner, _land.Span, _land.Map, kit.Grain, meadow!.Tufts, meadow.Flowers)
        {
            Paving = _land.Paving,
            Lamps = Lamplight.Paint(Lamps, _land),
        };

        Trees = [.. wild.Where(thing => _land.Beyond(thing.At) < 0)];
        _near = [.. wild.Where(IsNear)];
        var far = wild.Where(thing => !IsNear(thing)).GroupBy(thing => thing.Piece);
        _wild = [.. far.Select(alike => (pieces[alike.Key], alike.Select(Place).ToArray()))];
    }

    /// <summary>What stands where, and during which missions.</summary>
    public Scenery Scenery { get; }

    /// <summary>Where lanterns and fires shine, once all of them stand.</summary>
    public IReadOnlyList<Lamp> Lamps { get; }

    /// <summary>What grows inside the scene by itself, always.</summary>
    public IReadOnlyList<Thing> Trees { get; }

    /// <summary>Hangs land, woods and things below an object. What the game puts up by itself is left out.</summary>
    public SceneryStage Build(SceneObject root, Predicate<Thing> isLeftOut)
    {
        var land = root.AddChild("Land");
        var slumber = Scenery.Sleeps ? land.AddChild("Slumber").Add(new Slumber(Scenery, _plan)) : null;
        land.Add(new GroundView(_plan) { Sleep = slumber?.Map });
        var crossings = root.Add(new Crossings(_land, Scenery)); // above all that may be a bridge
        var hem = new Vector2(_land.HasFords ? AcrossFord : 0);
        land.Add(new Ground
        {
            Low = Scenery.Low - hem,
            High = Scenery.High + hem,
            Height = crossings.Height,
            Depth = crossings.Depth,
            IsWalkable = crossings.IsWalkable,
            Surface = crossings.Surface,
        });
        foreach (var (mesh, instances) in _wild) land.Add(new ScatteredView(mesh, instances));
        foreach (var tree in _near) land.Add(Fading(tree));
        foreach (var tree in Trees)
        {
            if (_pieces.Solids(tree.Piece).Count > 0) land.Add(Solid(tree));
            if (PieceArt.Plants.Contains(tree.Piece)) land.Add(Placed(tree).With(new Plot { Size = _pieces.Spread(tree.Piece), IsBed = true }));
        }
        return root.AddChild("Scenery").Add(new SceneryStage(this, isLeftOut, slumber));
    }

    /// <summary>One thing as it is seen, with what is solid about it.</summary>
    public SceneObject Make(Thing thing)
    {
        var one = Solid(thing);
        one.Add(ViewOf(thing));
        if (PieceArt.MovingParts.TryGetValue(thing.Piece, out var part)) one.AddChild(part.Piece, part.At).Add(new View(_pieces[part.Piece]));
        if (_pieces.Tread(thing.Piece) is var tread && tread != default) one.Add(new Plot { Size = tread + new Vector2(Hooves), IsBed = true });
        if (_decks.TryGetValue(thing, out var deck)) one.Add(new Crossings.Bridge(deck));
        return one;
    }

    private Floor FloorOf(Thing thing)
    {
        var (low, high) = (Vector3.Zero, Vector3.Zero);
        foreach (var wall in _pieces.Solids(thing.Piece))
            (low, high) = (Vector3.Min(low, wall.Center - wall.Size / 2), Vector3.Max(high, wall.Center + wall.Size / 2));
        return new(thing, Flattening.Flat(low), Flattening.Flat(high));
    }

    /// <summary>The pieces remember them, which spares the frame that puts the scene up.</summary>
    private void FindSolids() => Parallel.ForEach(Scenery.Things.Select(thing => thing.Piece).Distinct().Where(_pieces.Has), piece => _pieces.Solids(piece));

    /// <summary>Whether it can come between camera and rider. Only what has an object of its own can fade then.</summary>
    private bool IsNear(Thing thing) => _pieces[thing.Piece].High.Y > Tall && _land.Beyond(thing.At) < Edge;

    private SceneObject Fading(Thing tree) => Placed(tree).With(ViewOf(tree));

    private View ViewOf(Thing thing) => new(_pieces[thing.Piece]) { Tint = Tint(thing), ShadesGround = true, SleepsWithLand = true };

    private static SceneObject Placed(Thing thing) => new(thing.Piece)
    {
        LocalPosition = thing.Position,
        LocalScale = new(thing.Scale),
        LocalRotation = Angles.Turn(0, thing.Yaw, 0),
    };

    /// <summary>An object as solid as the thing, and not to be seen.</summary>
    private SceneObject Solid(Thing thing)
    {
        var one = Placed(thing);
        var layer = Layers.Solid | (PieceArt.Hurdles.Contains(thing.Piece) ? InteractionLayers.Hurdles : 0);
        foreach (var shape in _pieces.Solids(thing.Piece)) one.Add(new Obstacle { Shape = shape, Layer = layer });
        return one;
    }

    private Instance Place(Thing thing)
    {
        var matrix = Matrix4x4.CreateScale(thing.Scale) * Matrix4x4.CreateRotationY(float.DegreesToRadians(thing.Yaw));
        matrix.Translation = thing.Position;
        var tint = Tint(thing);
        return new(matrix, new(tint.R, tint.G, tint.B)) { SleepsWithLand = true };
    }

    /// <summary>What the walls of a thing stand around, as it was modelled.</summary>
    private readonly record struct Floor(Thing Thing, Vector2 Low, Vector2 High)
    {
        private const float Slack = 0.01f; // metres by which rounding may be out

        /// <summary>Metres from the thing within which all of it lies.</summary>
        private readonly float _reach = Vector2.Max(Vector2.Abs(Low), Vector2.Abs(High)).Length() * Thing.Scale + Slack;

        public Vector2 Size => High - Low;

        public bool Has(Vector2 other)
        {
            var way = new Vector3(other.X - Thing.X, 0, other.Y - Thing.Z);
            if (way.LengthSquared() > _reach * _reach) return false; // thousands of tufts ask about each rug
            var spot = Flattening.Flat(Vector3.Transform(way, Angles.Turn(0, -Thing.Yaw, 0)) / Thing.Scale);
            return Vector2.Clamp(spot, Low, High) == spot;
        }
    }

    /// <summary>No two trees are of quite the same green.</summary>
    private static Color Tint(Thing thing)
    {
        var mood = MathF.Sin(thing.X * 12.9f + thing.Z * 7.3f);
        return new(1 + 0.16f * mood, 1 + 0.05f * mood, 1 - 0.12f * mood);
    }
}
