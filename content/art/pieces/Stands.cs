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
            .Counter(2.4, Pine, Oak).Boarded(2.4, Sky, Cream).Put(Register, -0.55, 1.02).Put(Bell, 0.45, 1.02, 0.1).Put(Posy, 0.95, 1.02)
            .Put(CoinPost, 1.6).Put(Post, -1.25).Bunting(-1.25, 1.6, 2.45),
        ["till_2"] = m => m
            .Counter(2.8, Cream, Terracotta).Boarded(2.8, Cream, White).Awning(2.9, 0.34, 0.2, Terracotta, Cream, 1.04, 0.36).Put(Parts.Flowers, z: 0.62)
            .Put(Register, -0.45, 1.02).Put(Bell, 0.6, 1.02, 0.1).Put(Posy, 1.1, 1.02).Put(Items.Coins, 0.15, 1.02, 0.05, scale: 0.7)
            .Pair(1.42, post => post.Put(Post)).Bunting(-1.42, 1.42, 2.45),
        ["till_roof"] = m => m.Parasol(2.25, 0, Terracotta, 1.15), // a piece of its own: it fades for whoever is below it, and the till stays
        ["till_3"] = m => m
            .Counter(3.2, Cream, Plum).Awning(3.3, 0.34, 0.2, Plum, Honey, 1.04, 0.36).Put(Parts.Flowers, -0.75, 0, 0.66).Put(Parts.Flowers, 0.75, 0, 0.66)
            .Put(Register, -0.5, 1.02, scale: 1.15).Put(Bell, 0.75, 1.02, 0.1).Put(Items.Coins, 0.2, 1.02, 0.05)
            .Pair(1.9, post => post.Put(Post).Beam(0.05, 2.45, 0, -1, 2.95, 0, Honey, 0.18)).Beam(-1, 2.93, 0, 1, 2.93, 0, Honey, 0.18)
            .Put(Parts.Coin, 0, 3.05, 0.12, pitch: -25, scale: 1.2),

        ["chips_stand"] = m => m.Stall(Terracotta, Honey).Put(Items.Chips, 0, 2.72, 0.1, pitch: -20, scale: 2.3),
        ["soda_stand"] = m => m.Stall(Sky, Cream).Put(Items.Soda, 0, 2.72, 0.1, pitch: -20, scale: 1.9),
        ["shop"] = m => m
            .Block(4.4, 0.06, 3.6, Weathered, y: -0.04, z: -0.3, round: 0).Block(4.2, 2.6, 0.2, Sage, z: -1.95).Awning(4.5, 0.95, 0.4, Moss, Cream, 2.75, -1.9, 9)
            .Put(Parts.Horseshoe, 0, 3.15, -1.75, pitch: -20, scale: 1.1)
            .Block(4, 0.12, 0.5, Oak, y: 0.9, z: -1.6)
            .Put(desk => desk.Counter(2.2, Cream, Moss).Put(Register, 0.5, 1.02), 0, 0, 0.6),

        ["supply_chips"] = Table, ["supply_soda"] = Table, ["supply_papers"] = Table, ["supply_saddles"] = Table, ["supply_soap"] = Table, ["supply_hay_bags"] = Table,
        ["supply_wrenches"] = m => m.Supply(Items.Wrench, 2),
        ["repair_table"] = m => m.Put(Table).Block(0.5, 0.3, 0.35, Brick, 0.4, 0.92)
            .Block(0.3, 0.08, 0.06, Steel, 0.4, 1.26),

        ["toilet_1"] = Cabin,
        ["toilet_2"] = m => m.Put(Cabin, -0.95).Put(Cabin, 0.95).Put(Parts.Flowers, 0, 0, 1.05, scale: 0.7),
        ["toilet_3"] = m => m
            .Put(Cabin, -1.9).Put(Cabin).Put(Cabin, 1.9).Put(Parts.Star, 0, 3.15, 0.75, pitch: -20, scale: 0.8)
            .Put(Parts.Flowers, -0.95, 0, 1.05, scale: 0.7).Put(Parts.Flowers, 0.95, 0, 1.05, scale: 0.7),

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

    /// <summary>Pennants on a cord that sags between two posts.</summary>
    private static MeshBuilder Bunting(this MeshBuilder m, double from, double to, double height)
    {
        const int Pennants = 8;
        uint[] colors = [Terracotta, Cream, Sky, Honey];
        (double X, double Y) At(double step) => (from + (to - from) * step / Pennants, height - 0.3 * Math.Sin(step / Pennants * Math.PI));
        for (var i = 0; i < Pennants; i++)
        {
            var color = colors[i % colors.Length];
            m.Beam(At(i).X, At(i).Y, 0, At(i + 1).X, At(i + 1).Y, 0, Walnut, 0.025, round: 0)
                .Put(pennant => pennant.Plate(color, 0.025, 0.005, (-0.13, 0), (0.13, 0), (0, -0.3)), At(i + 0.5).X, At(i + 0.5).Y, pitch: -25);
        }
        return m;
    }

    private static void Posy(MeshBuilder m) => m.Turn(Sky, 8, 0.03, (0, 0), (0.1, 0), (0.12, 0.14), (0.07, 0.24)).Bead(0, 0.3, 0, 0.1, Moss)
        .Around(3, 0.09, blossom => blossom.Bead(0, 0.38, 0, 0.065, Rose)).Bead(0, 0.45, 0, 0.06, White);

    private static void Register(MeshBuilder m) => m
        .Block(0.54, 0.08, 0.46, Walnut, y: -0.02, round: 0).Block(0.5, 0.24, 0.42, Honey).Block(0.34, 0.05, 0.16, Cream, y: 0.23, z: -0.1, round: 0)
        .Block(0.44, 0.26, 0.16, Honey, y: 0.2, z: 0.1, pitch: 12).Block(0.36, 0.16, 0.04, Fixed(0xCDEBD2), y: 0.26, pitch: 12, round: 0);

    private static void Bell(MeshBuilder m) => m.Turn(Gold, 10, 0.03, (0.14, 0), (0.12, 0.1), (0, 0.16)).Bead(0, 0.18, 0, 0.03, Iron);

    private static void Post(MeshBuilder m) => m.Block(0.16, 2.5, 0.16, Oak).Block(0.3, 0.14, 0.3, Walnut).Block(0.26, 0.12, 0.26, Walnut, y: 2.46);

    private static void CoinPost(MeshBuilder m) => m.Put(Post).Put(Parts.Coin, 0, 2.05, 0.16, pitch: -25, scale: 0.9);

    /// <summary>A shelf that leans toward the visitors, under a striped awning; 2.8 m wide.</summary>
    private static MeshBuilder Stall(this MeshBuilder m, uint one, uint other) => m
        .Block(2.8, 0.85, 0.8, Pine, z: 0.25).Block(2.9, 0.14, 0.9, Oak, z: 0.25).Block(2.9, 0.1, 0.95, Cream, y: 0.85, z: 0.28, pitch: 6)
        .Put(front => front.Boarded(2.8, one, other), z: 0.37).Put(back => back.Slats(2.7, 1.5, Oak), 0, 0.9, -0.3)
        .Put(posts => posts.Pair(1.38, post => post.Block(0.16, 2.5, 0.16, Oak)), z: -0.3)
        .Awning(3.1, 0.75, 0.42, one, other, 2.6, -0.42);

    private static void Table(MeshBuilder m) => m
        .Block(1.7, 0.12, 0.85, Pine, y: 0.8).Block(1.5, 0.2, 0.7, Oak, y: 0.62, round: 0)
        .Pair(0.7, legs => legs.Block(0.16, 0.8, 0.16, Oak, z: 0.28).Block(0.16, 0.8, 0.16, Oak, z: -0.28));

    private static MeshBuilder Supply(this MeshBuilder m, Recipe item, int count)
    {
        m.Put(Table);
        for (var i = 0; i < count; i++) m.Put(item, (i - (count - 1) / 2.0) * 1.35 / count, 0.92, 0.08 * (i % 2 * 2 - 1), yaw: 20 * i - 15);
        return m;
    }

    private static void Cabin(MeshBuilder m) => m
        .Block(1.7, 0.14, 1.8, Stone).Block(1.55, 2.1, 1.5, Sky, y: 0.1).Put(Parts.Door, -0.45, 0.14, 0.76, scale: 0.9).Put(Parts.Heart, 0, 1.62, 0.88, scale: 0.32)
        .Put(gable => gable.Gable(1.55, 0.1, 0.55, Cream, thickness: 1.5), y: 2.15)
        .Put(roof => roof.Roof(1.8, 1.85, 0.7, Terracotta, rows: 3), y: 2.9, yaw: 90);
}
