using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The horses' boxes, and what lies about in a stable. A box is open toward +z, where its horse looks out over a low wall.</summary>
public static class StableBoxes
{
    /// <summary>From the middle of a box to its front, and the width of a door's leaf.</summary>
    public const float Front = 1.6f, Leaf = 1.1f;

    private const double Low = 1.0, Half = 3.25;

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        // Two boxes whose doors meet at the post between them.
        ["box_pair"] = m => m
            .Put(box => Box(box, 1)).Put(box => Box(box, -1)).Put(Partition).Put(Partition, Half).Put(Partition, -Half)
            .Put(post => Post(post, Oak), z: Front),
        ["box_door"] = m => Door(m, Terracotta),

        // Clover's spot: a rail and some straw, until her box is built around them.
        ["clover_rail"] = m => m
            .Put(Parts.Straw, 0.9, 0, 0, scale: 1.1)
            .Put(rail => rail.Pair(0.95, post => post.Block(0.16, Low + 0.1, 0.16, Weathered)).Block(2, 0.14, 0.1, Weathered, y: 0.86, roll: 2).Block(2, 0.14, 0.1, Weathered, y: 0.4, roll: -3), 0.9, 0, Front),
        ["clover_box"] = CloverBox,
        ["clover_door"] = m => Door(m, Rose),
        ["padlock"] = m => m.Put(Parts.Lock, y: -0.2),

        ["straw_bale"] = m => m.Put(Yard.Recipes["hay_bale"]),
        ["straw_bale_2"] = m => m.Put(OtherShapes.Stalks).Put(Parts.Straw, scale: 0.7),
        ["straw_bale_hurt"] = m => m.Put(Parts.Straw, scale: 0.7).Put(Yard.Recipes["hay_bale"], roll: 8, yaw: 20, scale: 0.7),
        ["old_beams"] = m => m
            .Beam(-0.7, 0.12, -0.2, 0.7, 0.12, 0.1, Weathered, 0.24).Beam(-0.6, 0.12, 0.3, 0.6, 0.12, -0.35, Bark, 0.22)
            .Beam(-0.55, 0.3, -0.3, 0.5, 0.42, 0.3, Weathered, 0.22).Beam(-0.1, 0.1, 0.45, 0.2, 0.85, -0.25, Shade(Weathered, 0.85), 0.2),
        ["old_beams_2"] = m => m
            .Block(1.3, 0.24, 0.5, Bark, yaw: 10).Beam(-0.5, 0.1, 0.35, 0.4, 0.5, -0.2, Weathered, 0.2).Put(Parts.Wheel, 0.1, 0.1, 0, yaw: 70, roll: 40, scale: 0.8),
        ["old_beams_hurt"] = m => m.Beam(-0.5, 0.1, -0.2, 0.3, 0.1, 0.05, Weathered, 0.22).Beam(-0.1, 0.1, 0.35, 0.55, 0.2, -0.2, Bark, 0.2),

        ["coin_rug"] = m => m
            .Turn(Berry, 28, 0, (1.25, 0.014), (1.1, 0.02)).Turn(Cream, 28, 0, (1.1, 0.02), (1, 0.02)).Turn(Fixed(0xD9707F), 28, 0, (1, 0.02), (0, 0.02))
            .Around(14, 1.3, tassel => tassel.Block(0.1, 0.02, 0.16, Gold, round: 0)),
        ["present"] = m => m
            .Block(0.7, 0.55, 0.7, Sky).Block(0.14, 0.56, 0.72, Rose, round: 0).Block(0.72, 0.56, 0.14, Rose, round: 0).Put(Items.Coins, y: 0.5, scale: 0.9)
            .Put(lid => lid.Block(0.8, 0.14, 0.8, Sky).Block(0.14, 0.15, 0.82, Rose, round: 0).Pair(0.14, bow => bow.Bead(0, 0.24, 0, 0.13, Rose)), 0.62, 0.3, 0, roll: -58),
        ["saddle_rack"] = m => m
            .Block(2.4, 0.2, 0.3, Walnut, y: 0.72).Pair(1.05, legs => legs.Beam(0, 0, 0.35, 0, 0.8, 0, Oak, 0.12).Beam(0, 0, -0.35, 0, 0.8, 0, Oak, 0.12))
            .Put(rug => Rug(rug, Sky), -0.55).Put(rug => Rug(rug, Berry), 0.55).Pair(0.55, seat => seat.Put(Items.Saddle, y: 0.6, yaw: 90, scale: 1.25)),
        ["carrot_crate"] = m => m
            .Block(0.9, 0.4, 0.6, Pine).Block(0.8, 0.05, 0.5, Soil, y: 0.38, round: 0)
            .Around(7, 0.17, carrot => carrot.Put(Grooming.Carrot, y: 0.3, pitch: 30, scale: 1.2)),
        ["stable_cat"] = Cat,
    };

    private static void Box(MeshBuilder m, int side)
    {
        const double start = Leaf + 0.12;
        m.Put(bed => Bed(bed, 2.9, 2.9), side * Half / 2).Put(Rack, side * 0.75, 1.2, -1.35).Put(Items.Bucket, side * 2.8, 0.08, -1.1, scale: 1.3)
            .Put(wall => LowWall(wall, Half - start, Pine), side * (Half + start) / 2, 0, Front).Put(post => Post(post, Oak), side * (start + 0.08), 0, Front);
    }

    private static void CloverBox(MeshBuilder m) => m
        .Put(bed => Bed(bed, 3.9, 2.9))
        .Put(wall => LowWall(wall, 2.6, White), 0.72, 0, Front).Put(post => Post(post, White), -0.62, 0, Front).Put(post => Post(post, White), -1.9, 0, Front)
        .Put(quilt => quilt.Block(1.2, 0.16, 1.5, Rose, round: 0.07).Block(1.22, 0.165, 0.2, Cream, round: 0.07).Block(0.7, 0.24, 0.45, White, 0, 0.12, -0.5, round: 0.11), -1.15, 0.1, -0.4, yaw: 12)
        .Put(Items.Recipes["apples"], -0.4, 0.1, 0.9, scale: 1.3).Put(Parts.Heart, 0.9, 3.72, Front + 0.14, pitch: -20, scale: 0.7)
        .Put(Garland, z: Front + 0.2);

    /// <summary>Up both posts of the hall, and along the beam between them.</summary>
    private static void Garland(MeshBuilder m)
    {
        Vector2[] spots = [.. Enumerable.Range(0, 9).SelectMany(i => (Vector2[])[new(-2.1f + 0.07f * (i % 2), 0.9f + 0.29f * i), new(2.1f - 0.07f * (i % 2), 0.9f + 0.29f * i)]),
            .. Enumerable.Range(0, 14).Select(i => new Vector2(-1.95f + 0.3f * i, 3.42f + 0.06f * (i % 2)))];
        foreach (var spot in spots) m.Ball(spot.X, spot.Y, 0, 0.15, Moss, 10);
        m.Melt(0.12, 0.05);
        foreach (var (i, spot) in spots.Index()) m.Bead(spot.X + 0.05 * (i % 3 - 1), spot.Y + 0.05, 0.14, 0.095, i % 3 == 0 ? White : i % 3 == 1 ? Rose : Berry);
    }

    private static void Bed(MeshBuilder m, double width, double depth)
    {
        var chance = new Random(3);
        m.Block(width, 0.16, depth, Hay, y: -0.09, round: 0.07);
        for (var i = 0; i < 26 * width; i++)
        {
            var color = i % 3 == 0 ? Palette.Straw : i % 3 == 1 ? Cream : Shade(Hay, 0.9);
            m.Block(0.045, 0.03, 0.3 + i % 4 * 0.08, color, (chance.NextDouble() - 0.5) * (width - 0.3), 0.07, (chance.NextDouble() - 0.5) * (depth - 0.3), yaw: i * 67, pitch: 6, round: 0);
        }
    }

    private static void LowWall(MeshBuilder m, double width, uint color)
    {
        var count = (int)Math.Round(width / 0.34);
        for (var i = 0; i < count; i++) m.Block(width / count - 0.02, Low - 0.05, 0.1, Shade(color, 1 - i % 2 * 0.06), (i + 0.5) * width / count - width / 2, 0.05, round: 0.02);
        m.Block(width, 0.1, 0.2, Cream, y: Low - 0.02, round: 0.04);
    }

    private static void Partition(MeshBuilder m)
    {
        m.Block(0.12, 1.25, 2 * Front, Pine).Block(0.2, 0.1, 2 * Front, Cream, y: 1.22, round: 0.04).Beam(0, 1.95, -Front, 0, 1.95, 0, Iron, 0.07).Beam(0, 1.95, 0, 0, 1.3, 1.2, Iron, 0.07);
        for (var z = -1.4; z < 0.9; z += 0.28) m.Block(0.04, 0.65 - Math.Max(z, 0) * 0.54, 0.04, Iron, 0, 1.3, z, round: 0);
    }

    private static void Post(MeshBuilder m, uint color) => m.Block(0.18, Low + 0.25, 0.2, color).Bead(0, Low + 0.33, 0, 0.1, Gold);

    /// <summary>Hinged at x = 0.</summary>
    private static void Door(MeshBuilder m, uint color) => m.Put(leaf => leaf
        .Block(Leaf - 0.04, Low - 0.08, 0.08, color, y: 0.1, round: 0.02).Block(Leaf - 0.03, 0.11, 0.14, Cream, y: 0.09, round: 0).Block(Leaf - 0.03, 0.11, 0.14, Cream, y: Low - 0.05, round: 0)
        .Beam(-0.45, 0.2, 0, 0.45, Low - 0.03, 0, Cream, 0.13, 0.09, 0).Beam(0.45, 0.2, 0, -0.45, Low - 0.03, 0, Cream, 0.125, 0.09, 0), Leaf / 2);

    private static void Rack(MeshBuilder m)
    {
        m.Tube(-0.3, 0.42, 0.1, 0.3, 0.42, 0.1, 0.24, 0.24, Hay).Fluff(0.16, 0.04, 50, 0.26, 0.04, 0.25).Block(1, 0.06, 0.06, Walnut, y: 0.5, z: 0.36, round: 0);
        for (var i = -2; i <= 2; i++) m.Beam(i * 0.22, 0, -0.05, i * 0.22, 0.52, 0.36, Walnut, 0.045, round: 0);
    }

    private static void Rug(MeshBuilder m, uint color) => m.Block(0.85, 0.5, 0.42, color, y: 0.45, round: 0.08).Block(0.86, 0.07, 0.43, Cream, y: 0.52, round: 0);

    /// <summary>Asleep, rolled up, on two bales.</summary>
    private static void Cat(MeshBuilder m) => m.Put(Yard.Recipes["hay_bale"]).Put(cat => cat
        .Tube(-0.14, 0.13, -0.04, 0.1, 0.13, -0.06, 0.17, 0.15, Copper).Ball(0.2, 0.14, 0.13, 0.125, Copper)
        .Tube(-0.27, 0.06, 0.04, -0.14, 0.05, 0.22, 0.05, 0.05, Copper).Tube(-0.14, 0.05, 0.22, 0.02, 0.05, 0.26, 0.05, 0.045, White)
        .Tube(0.13, 0.22, 0.12, 0.1, 0.32, 0.12, 0.045, 0.012, Copper).Tube(0.27, 0.22, 0.1, 0.31, 0.31, 0.1, 0.045, 0.012, Copper)
        .Ball(0.21, 0.1, 0.22, 0.055, White).Melt(0.03, 0.025)
        .Block(0.045, 0.012, 0.02, Dark, 0.155, 0.165, 0.238, round: 0).Block(0.045, 0.012, 0.02, Dark, 0.255, 0.165, 0.235, round: 0), y: 0.74, scale: 1.3);
}
