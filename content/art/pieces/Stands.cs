using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>Where visitors pay, buy and are served. They come from the front (+z), the player works behind or beside.</summary>
public static class Stands
{
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["till_1"] = m => m
            .Counter(2.4, Pine, Oak).Boarded(2.4, Sky, Cream).Put(Register, -0.55, 1.02).Put(Posy, 0.95, 1.02)
            .Put(CoinPost, 1.6).Put(LampPost, -1.25),
        ["till_2"] = m => m
            .Counter(2.8, Cream, Terracotta).Boarded(2.8, Cream, White).Awning(2.9, 0.34, 0.2, Terracotta, Cream, 1.04, 0.36).Put(Parts.Flowers, z: 0.62)
            .Put(Register, -0.45, 1.02).Put(Posy, 1.1, 1.02).Put(Items.Coins, 0.15, 1.02, 0.05, scale: 0.7)
            .Put(CoinPost, 1.42).Put(LampPost, -1.42).Creeper(-1.42, 0.6, 0.1, 0.4, 1.1, Rose).Creeper(1.42, 1.3, 0.1, 0.4, 0.9, Berry),
        ["till_bell"] = m => m.Put(Bell), // it hops whenever somebody pays
        ["till_roof"] = m => m.Parasol(1.55, 2.5, Terracotta, 1.2), // a piece of its own: it fades for whoever is below it, and the till stays

        ["chips_stand"] = m => m.Stall(Terracotta, Honey, Fixed(0xD9B070)).Put(Items.Chips, 0, 2.72, 0.1, pitch: -20, scale: 2.3),
        ["soda_stand"] = m => m.Stall(Sky, Cream, Fixed(0xFFE04F)).Put(Items.Soda, 0, 2.72, 0.1, pitch: -20, scale: 1.9),

        ["stall_ledge"] = m => m // hung before a stall once that sells something else as well
            .Planking(2.3, 0.42, Cut, y: 0.42, z: 0.97).Block(2.3, 0.13, 0.06, Moss, y: 0.42, z: 1.17, round: 0.02)
            .Put(ends => ends.Pair(1.1, end => end.Block(0.07, 0.2, 0.42, Oak, y: 0.38)), z: 0.97)
            .Beam(-0.8, 0.12, 0.74, -0.8, 0.44, 1.08, Oak, 0.07).Beam(0.8, 0.12, 0.74, 0.8, 0.44, 1.08, Oak, 0.07),

        ["toilet_1"] = Cabin,
        ["toilet_2"] = m => m
            .Put(Cabin, -0.95).Put(Cabin, 0.95).Put(Parts.Flowers, 0, 0, 1.05, scale: 0.7).Creeper(0, 1.3, 0.8, 0.6, 2.2, Rose)
            .Overgrowth(0, 2.45, 0.5, 0.7, 1.3, Rose).Put(Washstand, -2.3, 0, 0.3).Put(Washstand, 2.3, 0, 0.3),
        ["toilet_3"] = m => m
            .Put(Cabin, -1.9).Put(Cabin).Put(Cabin, 1.9).Put(Horn, 0, 2.85, 0.3)
            .Put(Mirror, -1.9, 2.4, 0.95, scale: 0.6).Put(Mirror, 1.9, 2.4, 0.95, scale: 0.6)
            .Put(Parts.Flowers, -0.95, 0, 1.05, scale: 0.7).Put(Parts.Flowers, 0.95, 0, 1.05, scale: 0.7)
            .Creeper(-0.95, 1.3, 0.8, 0.6, 2.2, Rose).Creeper(0.95, 1.3, 0.8, 0.6, 2.2, Berry).Overgrowth(-0.95, 2.45, 0.5, 0.7, 1.3, Rose).Overgrowth(0.95, 2.45, 0.5, 0.7, 1.3, Berry),

        ["trough"] = m => m
            .Block(1.66, 0.36, 0.66, Water, y: 0.12, round: 0).Block(1.8, 0.5, 0.12, Oak, y: 0.12, z: 0.36, pitch: 8)
            .Block(1.8, 0.5, 0.12, Oak, y: 0.12, z: -0.36, pitch: -8)
            .Pair(0.84, end => end.Block(0.12, 0.5, 0.72, Oak, y: 0.12)).Pair(0.55, foot => foot.Block(0.2, 0.2, 0.9, Walnut)),
    };

    public static MeshBuilder Counter(this MeshBuilder m, double width, uint front, uint top)
        => m.Block(width, 0.92, 0.55, front).Block(width + 0.08, 0.16, 0.63, Shade(top, 0.9)).Block(width + 0.2, 0.12, 0.78, top, y: 0.92);

    /// <summary>Painted boards over the front of a counter, with a horseshoe for luck.</summary>
    private static MeshBuilder Boarded(this MeshBuilder m, double width, uint one, uint other)
    {
        var count = (int)(width / 0.26);
        for (var i = 0; i < count; i++) m.Block(width / count - 0.03, 0.74, 0.05, i % 2 == 0 ? one : other, (i + 0.5) * width / count - width / 2, 0.17, 0.29, round: 0.015);
        return m.Put(Parts.Horseshoe, 0, 0.55, 0.34, scale: 0.42);
    }

    /// <summary>Boards that lie one above the other, against which light wares stand out.</summary>
    private static MeshBuilder Slats(this MeshBuilder m, double width, double height, uint color)
    {
        const int Count = 6;
        for (var i = 0; i < Count; i++) m.Block(width, height / Count - 0.025, 0.14, Shade(color, 1 + 0.12 * (i % 2)), y: i * height / Count, round: 0);
        return m;
    }

    private static void Posy(MeshBuilder m) => m.Turn(Sky, 8, 0.03, (0, 0), (0.1, 0), (0.12, 0.14), (0.07, 0.24)).Bead(0, 0.3, 0, 0.1, Moss)
        .Around(3, 0.09, blossom => blossom.Bead(0, 0.38, 0, 0.065, Rose)).Bead(0, 0.45, 0, 0.06, White);

    public static void Register(MeshBuilder m) => m
        .Block(0.54, 0.08, 0.46, Walnut, y: -0.02, round: 0).Block(0.5, 0.24, 0.42, Honey).Block(0.34, 0.05, 0.16, Cream, y: 0.23, z: -0.1, round: 0)
        .Block(0.44, 0.26, 0.16, Honey, y: 0.2, z: 0.1, pitch: 12).Block(0.36, 0.16, 0.04, Fixed(0xCDEBD2), y: 0.26, pitch: 12, round: 0);

    private static void Bell(MeshBuilder m) => m.Turn(Gold, 10, 0.03, (0.14, 0), (0.12, 0.1), (0, 0.16)).Bead(0, 0.18, 0, 0.03, Iron);

    private static void Post(MeshBuilder m) => m.Block(0.16, 2.5, 0.16, Oak).Block(0.3, 0.14, 0.3, Walnut).Block(0.26, 0.12, 0.26, Walnut, y: 2.46);

    /// <summary>It stands on top: on an arm it would hang before whoever serves, or before the coins beside the till.</summary>
    private static void LampPost(MeshBuilder m) => m.Put(Post).Put(Carpentry.StormLamp, y: 3.12);

    private static void CoinPost(MeshBuilder m) => m.Put(Post).Put(Parts.Coin, 0, 2.05, 0.16, pitch: -25, scale: 0.9);

    /// <summary>A shelf that leans toward the visitors, under a striped awning; 2.8 m wide. What its goods are made of stands at both ends.</summary>
    private static MeshBuilder Stall(this MeshBuilder m, uint one, uint other, uint harvest) => m
        .Block(2.8, 0.85, 0.8, Pine, z: 0.25).Block(2.9, 0.14, 0.9, Oak, z: 0.25).Planking(2.9, 0.95, Cut, y: 0.95, z: 0.28).Block(2.95, 0.12, 0.07, one, y: 0.88, z: 0.77)
        .Punnet(-1.17, 0.95, 0.3, harvest, yaw: 84).Punnet(1.17, 0.95, 0.3, harvest, yaw: 97).Pennants(-1.35, 1.35, 1.95, -0.18)
        .Put(front => front.Boarded(2.8, one, other), z: 0.37).Put(back => back.Slats(2.7, 1.5, Oak), 0, 0.9, -0.3)
        .Put(posts => posts.Pair(1.38, post => post.Block(0.16, 2.5, 0.16, Oak)), z: -0.3)
        .Awning(3.1, 0.75, 0.42, one, other, 2.6, -0.42);

    private static void Washstand(MeshBuilder m) => m
        .Block(0.7, 0.75, 0.5, Cream).Block(0.08, 0.6, 0.06, Gold, y: 0.7, z: -0.25).Put(Mirror, 0, 1.5, -0.2)
        .Turn(White, 10, 0.02, (0.16, 0.75), (0.26, 0.9), (0.22, 0.9)).Turn(Water, 10, 0, (0.23, 0.87), (0, 0.87));

    /// <summary>Round, in a golden frame, with a glint across it. It leans back, toward the camera's eye.</summary>
    private static void Mirror(MeshBuilder m) => m.Put(mirror => mirror
        .Turn(Gold, 14, 0.02, (0.42, 0), (0.42, 0.06), (0, 0.06)).Turn(Fixed(0xCDEFFA), 14, 0, (0.34, 0.07), (0, 0.075))
        .Beam(-0.2, 0.08, 0.04, 0.06, 0.08, -0.22, White, 0.07, 0.02, round: 0)
        .Beam(-0.1, 0.08, 0.16, 0.2, 0.08, -0.14, White, 0.04, 0.02, round: 0), pitch: 70);

    /// <summary>Of a gramophone.</summary>
    private static void Horn(MeshBuilder m) => m.Block(0.55, 0.3, 0.55, Walnut).Put(horn => horn
        .Turn(Gold, 12, 0, (0.06, 0), (0.1, 0.4), (0.22, 0.7), (0.5, 0.92), (0.46, 0.94))
        .Turn(Honey, 12, 0, (0.46, 0.94), (0.18, 0.74), (0, 0.6)), y: 0.25, yaw: 70, pitch: 50);

    private static void Cabin(MeshBuilder m) => m
        .Block(1.7, 0.14, 1.8, Stone).Block(1.55, 2.1, 1.5, Sky, y: 0.1).Boards(1.55, 2.1, Sky, y: 0.1, z: 0.7).Put(Parts.Door, -0.45, 0.14, 0.76, scale: 0.9).Put(Parts.Heart, 0, 1.62, 0.88, scale: 0.32)
        .Put(gable => gable.Gable(1.55, 0.1, 0.55, Cream, thickness: 1.5), y: 2.15)
        .Put(roof => roof.Roof(1.8, 1.85, 0.7, Terracotta, rows: 3), y: 2.9, yaw: 90);
}
