using System.Collections.Concurrent;
using Content.Art.People;
using Content.Art.Shapes;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>Every piece that scenes are built from, by name. Those with "tool_" before their name fit into a hand.</summary>
public sealed class PieceArt
{
    private static readonly (string File, Dictionary<string, Recipe> Recipes)[] Groups =
    [
        ("Trees", Trees.Recipes), ("Breakables", Breakables.Recipes), ("Ruins", Ruins.Recipes), ("Items", Items.Recipes), ("Stands", Stands.Recipes),
        ("Barn", Barn.Recipes), ("Workshops", Workshops.Recipes), ("Shows", Shows.Recipes),
        ("Yard", Yard.Recipes), ("Buildings", Buildings.Recipes), ("Forest", Forest.Recipes), ("Journey", Journey.Recipes),
        ("Grooming", Grooming.Recipes), ("StableHall", StableHall.Recipes), ("StableBoxes", StableBoxes.Recipes), ("Finds", Finds.Recipes),
        ("Animals", Animals.Recipes), ("Washing", Washing.Recipes), ("OtherShapes", OtherShapes.Recipes), ("Keepsakes", Keepsakes.Recipes),
        ("Stonework", Stonework.Recipes), ("GardenPlants", GardenPlants.Recipes), ("Overgrown", Overgrown.Recipes), ("Rubble", Rubble.Recipes),
        ("Smithy", Smithy.Recipes), ("Orchard", Orchard.Recipes), ("Pavilion", Pavilion.Recipes), ("Market", Market.Recipes), ("Spa", Spa.Recipes),
        ("GardenWares", GardenWares.Recipes), ("Finery", Finery.Recipes), ("Workings", Workings.Recipes), ("Terraces", Terraces.Recipes),
        ("Festivities", Festivities.Recipes), ("Ornaments", Ornaments.Recipes), ("Inlays", Inlays.Recipes), ("Wilderness", Wilderness.Recipes),
        ("Bows", Bows.Recipes),
    ];

    /// <summary>One walks over these, whatever lies below.</summary>
    public static readonly string[] Bridges = ["bridge", "pier", "garden_bridge"];

    /// <summary>Ways through what keeps people out. Whoever rides at one comes through without aiming.</summary>
    public static readonly string[] Gates =
        ["bridge", "garden_bridge", "farm_gate", "gate_pier", "ranch_gate", "ranch_way", "forest_gate", "garden_gate", "breeding_spot", "barn_sill"];

    /// <summary>There is something to read on these, or an emblem. Where one is in the way, nobody is to see half of it.</summary>
    public static readonly string[] Signs = ["track_board", "name_sign", "ranch_gate", "ranch_way", "forest_gate", "garden_gate"];

    /// <summary>A horse leaps over these.</summary>
    public static readonly string[] Jumps = ["jump", "jump_2", "jump_3"];

    /// <summary>And over these, wherever they stand, if somebody rides at them.</summary>
    public static readonly string[] Hurdles =
    [
        "fence", "rail", "bridge_rail", "gate_leaf", "hedge", "box_hedge", "balustrade", "bush", "thicket", "rock", "fallen_log", "stump", "roots",
        "bench", "flower_box", "flower_barrel", "flower_bed", "vegetables", "barn_front", "horse_spot",
        "terrace_wall", "terrace_wall_short", "terrace_bed", "terrace_spout",
    ];

    /// <summary>Those that may close off a part of the land, and what makes them too tall to be leapt over while they do.</summary>
    public static readonly Dictionary<string, string> Fences = new()
    {
        ["fence"] = "trellis", ["rail"] = "trellis", ["hedge"] = "trellis", ["thicket"] = "saplings", ["gate_leaf"] = "trellis",
        ["terrace_wall"] = "wall_trellis", ["terrace_wall_short"] = "wall_trellis", ["terrace_bed"] = "wall_trellis", ["terrace_spout"] = "wall_trellis",
    };

    /// <summary>Guests' horses wade in, and so does the player's for her treat. Everybody else goes round them, since one of those may bathe there.</summary>
    public static readonly string[] Baths = ["pool_1", "pool_2"];

    /// <summary>Where a key turns before these open, as seen from their middle.</summary>
    public static readonly Dictionary<string, Vector3> Keyholes = new() { ["barn_door"] = new(0, 1.2f, -0.25f) };

    /// <summary>What moves about these, and where it sits: a piece of its own, without which nobody ever sees them.</summary>
    public static readonly Dictionary<string, (string Piece, Vector3 At)> MovingParts = new()
    {
        ["swing"] = ("swing_seat", new(0, 2.45f, 0)), ["wind_pump"] = ("sails", Yard.Hub),
        ["plume_grass"] = ("plumes", default), ["bloom"] = ("bloom_head", default),
    };

    /// <summary>Only the trunk stops anybody. Its leaves do not, however low they hang.</summary>
    private static readonly string[] Leafy =
        ["oak", "apple", "birch", "willow", "cherry", "maple", "jacaranda", "orchard_tree", "orchard_bloom", "picked_tree"];

    /// <summary>These bend aside: whoever strays off a road is not walled in by them. Nobody rests in them.</summary>
    public static readonly string[] Plants = [.. GardenPlants.Drifts, .. GardenPlants.Shrubs, "rose_bush", "sunflowers", "fern", "mushrooms"];

    /// <summary>So does what grows wild. What moves on the water is in nobody's way, and would have the ways made anew in every frame.</summary>
    private static readonly string[] Yielding = [.. Plants, .. Wilderness.Recipes.Keys, "picnic_rug", "swan", "mill_wheel"];

    /// <summary>Nobody steps into these, however low they are.</summary>
    private static readonly string[] Low = ["camp_fire", "flower_bed", "stump"];

    private const float Sole = 0.18f; // metres: what is lower is floor
    private const float Ankle = 0.1f; // metres above the ground
    private const float Leaves = 0.8f; // metres above the ground: the lowest ones

    private readonly Dictionary<string, Mesh> _meshes = [];
    private readonly ConcurrentDictionary<string, IReadOnlyList<Shape>> _solids = [], _walls = [];
    private readonly ConcurrentDictionary<string, Vector2> _treads = [];
    private readonly ConcurrentDictionary<string, Mesh> _slumped = [];

    public PieceArt(MakingCache cache)
    {
        var shared = Recipes.Stamp("art/shapes", "art/Palette", "art/pieces/Parts");
        var made = new Mesh[Groups.Length + 1][];
        Parallel.For(0, made.Length, i => made[i] = i == Groups.Length
            ? MeshFile.Get(cache, "art/tools", shared + Recipes.Stamp("art/people/Tools"), Tools.All)
            : MeshFile.Get(cache, $"art/{Groups[i].File}", shared + Recipes.Stamp("art/pieces"), () => Make(Groups[i].Recipes), haveBones: false));
        foreach (var mesh in made.SelectMany(group => group)) _meshes.Add(mesh.Name, mesh);
    }

    public Mesh this[string name] => _meshes.TryGetValue(name, out var mesh) ? mesh : throw new ArgumentException($"The kit has no {name}.");

    /// <summary>The boxes that nobody walks through; none for what lies flat, hangs high or bends aside.</summary>
    public IReadOnlyList<Shape> Solids(string name) => _solids.GetOrAdd(name, name =>
        Yielding.Contains(name) ? [] : Leafy.Contains(name) ? Footprint.Of(this[name], to: Leaves) : Walls(name));

    /// <summary>The boxes that nobody walks through, with all leaves, for what closes a way until it is cleared.</summary>
    public IReadOnlyList<Shape> Walls(string name) => _walls.GetOrAdd(name, name => Footprint.Of(this[name], Floor(name)));

    /// <summary>The width and depth of what one steps over, such as a stump; none for what is solid or flat.</summary>
    public Vector2 Tread(string name) => _treads.GetOrAdd(name, name => Yielding.Contains(name) || Floor(name) != Footprint.Knee || Solids(name).Count > 0
        ? default
        : 2 * Footprint.Of(this[name], from: Sole).Aggregate(default(Vector2), static (far, box) =>
            Vector2.Max(far, Flattening.Flat(Vector3.Abs(box.Center) + box.Size / 2))));

    /// <summary>Its width and depth.</summary>
    public Vector2 Spread(string name) => Flattening.Flat(this[name].High - this[name].Low);

    public bool Has(string name) => _meshes.ContainsKey(name);

    public IEnumerable<string> Names => _meshes.Keys;

    /// <summary>The shapes that a thing takes by turns: its own, and those that end in _2, _3 and so on.</summary>
    public string[] ShapesOf(string name) => [name, .. Enumerable.Range(2, int.MaxValue - 2).Select(number => $"{name}_{number}").TakeWhile(Has)];

    /// <summary>A shape half cleared away. If nothing is drawn for it that ends in _hurt it has slumped, so it always resembles itself.</summary>
    public Mesh Hurt(string shape) =>
        _meshes.TryGetValue($"{shape}_hurt", out var drawn) ? drawn : _slumped.GetOrAdd(shape, static (shape, art) => Slumped(art[shape]), this);

    /// <summary>An object that shows the piece. What stands for good takes some light from the ground around it.</summary>
    public Template Template(string name, bool standsForGood = false)
    {
        var mesh = this[name];
        return new(name, one => one.Add(new View(mesh) { ShadesGround = standsForGood }));
    }

    /// <summary>What is no higher than this is walked over.</summary>
    private static float Floor(string name) =>
        name == Terraces.Stairs ? Terraces.Height + 0.05f
        : Bridges.Contains(name) ? 0.9f
        : Low.Contains(name) ? Ankle : Footprint.Knee;

    /// <summary>Lower, askew, and with a bit of itself beside it.</summary>
    private static Mesh Slumped(Mesh whole)
    {
        var rest = Matrix4x4.CreateScale(0.8f, 0.6f, 0.8f) * Matrix4x4.CreateFromQuaternion(Angles.Turn(7, 0, 11));
        var bit = Matrix4x4.CreateScale(0.3f) * Matrix4x4.CreateFromQuaternion(Angles.Turn(20, 130, 75));
        return Mesh.Combine([(whole, rest), (whole, bit * Matrix4x4.CreateTranslation(whole.High.X, 0.1f, -0.3f))], $"{whole.Name}_hurt");
    }

    private static Mesh[] Make(Dictionary<string, Recipe> recipes)
    {
        var meshes = new Mesh[recipes.Count];
        Parallel.ForEach(recipes, (piece, _, i) =>
        {
            var builder = new MeshBuilder();
            piece.Value(builder);
            meshes[i] = builder.Build(piece.Key);
        });
        return meshes;
    }
}
