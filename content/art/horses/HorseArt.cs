namespace Content.Art.Horses;

/// <summary>All pieces of a horse: body and hair, coats, patterns and noises, saddles and accessories, by the ids under which looks are stored.</summary>
public sealed class HorseArt
{
    private readonly Dictionary<string, Picture> _pictures = [];
    private readonly Dictionary<string, Mesh> _gear = [];
    private readonly Mesh _body, _hair;

    public HorseArt(MakingCache cache)
    {
        var shape = Recipes.Stamp("art/shapes/SurfaceNet", "art/horses/clay", "art/horses/body", "art/horses/moves/Bone", "art/horses/moves/Skeleton", "art/horses/coats/Sheet");
        var paint = Recipes.Stamp("art/horses/coats");
        var body = new Lazy<Modelled>(() => new());
        var colors = Recipes.Stamp("art/Palette", "art/horses/coats/GearColors");
        var meshes = MeshFile.Get(cache, "art/horse", shape + colors, () => body.Value.Meshes(), areWorn: true);
        _body = meshes[0];
        _hair = meshes[1];
        foreach (var mesh in meshes.AsSpan(2)) _gear.Add(mesh.Name, mesh);

        string[] ids = [.. Coats.All.Keys, .. Patterns.All.Keys];
        var pictures = new Picture[ids.Length];
        var coats = new KeptCoats(cache, shape + paint);
        Parallel.For(0, ids.Length, i => pictures[i] = coats.Get(ids[i], body));
        for (var i = 0; i < ids.Length; i++) _pictures.Add(ids[i], pictures[i]);
    }

    public IEnumerable<Picture> Pictures => _pictures.Values;

    /// <summary>A coat ("t_horse_10"), a pattern ("tp_11") or a noise ("tn_02").</summary>
    public Picture Picture(string id) => _pictures.TryGetValue(id, out var picture) ? picture : throw new FormatException($"no horse wears \"{id}\"");

    public static IEnumerable<string> Saddles => GearColors.Saddles;

    /// <summary>The mesh of a saddle or an accessory.</summary>
    public Mesh Gear(string id) => _gear.TryGetValue(id, out var mesh) ? mesh : throw new FormatException($"there is no gear \"{id}\"");

    /// <summary>Where an accessory usually sits: its bone, and its place on it.</summary>
    public static (string Bone, Matrix4x4 Offset) Seat(string accessory) => Horses.Accessories.Seats[accessory] is var (bone, offset) ? (bone.ToString(), offset) : default;

    /// <summary>
    /// The figure of a horse: an object with an <see cref="Animator"/> and the children "Body", "Hair" and "Saddle", each with a
    /// <see cref="FigureView"/>. Its size is its age: a small horse looks like a foal.
    /// </summary>
    public Template Template(string name = "Horse", Material? coat = null, string? saddle = null) => new(name, one =>
    {
        one.Add(new Animator(new HorseSkeleton(), HorseMoves.Layer));
        var material = coat ?? Plain();
        one.AddChild("Body").Add(new FigureView(_body, material));
        one.AddChild("Hair").Add(new FigureView(_hair, material));
        one.AddChild("Saddle").Add(new FigureView(saddle == null ? null : Gear(saddle)));
    });

    /// <summary>The coat of a horse of which nothing else is known.</summary>
    public Material Plain()
    {
        var material = new Material("Horse");
        material.Set(MaterialValue.Coat1Tex, Picture("t_horse_11"));
        return material;
    }
}
