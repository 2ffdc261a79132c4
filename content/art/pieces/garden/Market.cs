/*
 * Draws the market's buildings, booths and decorations, looked up by name in a table of recipes. A
 * recipe receives a MeshBuilder and adds its shapes to it; the lambdas pass colours and sizes to
 * House and Booth, so variants share one design. Walls, arches, roofs, urns and lanterns come from
 * Masonry's extension methods. Other recipe tables may look up a name here, as the garden
 * ornaments do with the café table, so renaming a key breaks them when they are drawn.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The market: a little town of painted houses, terracotta and stripes.</summary>
internal static class Market
{
    private static readonly uint Ochre = Fixed(0xF2C878), Salmon = Fixed(0xF0A48A), Mint = Fixed(0xA9D8C0);

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["clock_tower"] = Tower,
        ["town_house"] = m => m.House(Ochre, Verdigris, 3.3),
        ["town_house_2"] = m => m.House(Salmon, Cream, 3.8),
        ["town_house_3"] = m => m.House(Mint, Brick, 3),
        ["market_shelf_1"] = m => m.Booth(Crimson),
        ["market_shelf_2"] = m => m.Booth(Denim),
        ["market_shelf_3"] = m => m.Booth(Verdigris),
        ["market_till"] = m => m.Put(Stands.Recipes["till_2"]).Put(bow => bow.Bow(Crimson), 0, 0.62, 0.5, scale: 1.2),
        ["ribbon_workshop"] = Workshop,
        ["cafe_table"] = CafeTable,
        ["bunting"] = Bunting,
        ["maypole"] = Maypole,
    };

    /// <summary>Guests come and go through its gateway, which is deep enough to hide where from.</summary>
    private static void Tower(MeshBuilder m)
    {
        // Two piers 0.9 wide at 1.85 from the middle make 4.6 in all, the width of the storey
        // above. The arch rises from 1.9 by 0.85 to 2.75, just where that storey begins.
        m.Pair(1.85, side => side.Ashlar(0.9, 2.8, 3.4, Limestone)).Block(4.4, 2.8, 0.3, Dark, z: -1.6).Arch(3.1, 1.9, 0.85, 0.5, Marble, 1.55);
        m.Block(4.6, 2.1, 3.4, Ochre, y: 2.75).Block(4.9, 0.18, 3.7, Marble, y: 4.8).Put(Clock, 0, 3.9, 1.72, pitch: 90);
        // A turn of four segments is a pyramid, and 45 degrees of yaw bring its sides parallel to
        // the walls. It ends at 4.95 + 2.4 = 7.35, inside the gold ball.
        m.Put(roof => roof.Turn(Terracotta, 4, 0.05, (0, 0), (3.2, 0.001), (1.1, 1.1), (0, 2.4)), y: 4.95, yaw: 45).Bead(0, 7.4, 0, 0.2, Gold);
        m.Creeper(1.9, 2, 1.76, 1, 3.2, Pink).Creeper(-1.9, 0.9, 1.76, 0.9, 1.6, Pink).Lantern(1.3, 1.5, 1.9).Lantern(-1.3, 1.5, 1.9);
    }

    /// <summary>
    /// Drawn lying on its back, face towards +y; the tower's pitch of 90 stands it up to look along
    /// +z, and -z becomes the top of the dial. The hands then show about five to two.
    /// </summary>
    private static void Clock(MeshBuilder m) => m
        .Turn(Verdigris, 16, 0.02, (0.78, 0), (0.78, 0.08), (0, 0.08)).Turn(White, 16, 0, (0.64, 0.1), (0, 0.101))
        .Around(12, 0.52, hour => hour.Block(0.05, 0.02, 0.12, Soot, y: 0.1, round: 0))
        .Beam(0, 0.13, 0, 0.28, 0.13, -0.16, Soot, 0.07, 0.03, 0).Beam(0, 0.13, 0, -0.2, 0.13, -0.42, Soot, 0.05, 0.03, 0);

    /// <summary>
    /// Roof, gables, chimney and creeper move with the height, while door, window and awning stay
    /// put. The lowest house, at 3, still clears the awning at 2.55.
    /// </summary>
    private static void House(this MeshBuilder m, uint plaster, uint paint, double height)
    {
        m.Block(3.9, height, 3, plaster).Ashlar(3.95, 0.45, 3.05, Limestone).Tiles(4.2, 3.7, 1.1, Terracotta, height + 1);
        // The gables end at height + 0.85, which keeps them 0.15 below the ridge at height + 1.
        m.Pair(1.8, end => end.Put(gable => gable.Gable(3, height, 0.85, plaster), yaw: 90)).Block(0.5, 1, 0.5, Limestone, 1, height + 0.5, -0.3);
        m.Niche(-0.9, 0, 1.52, 0.95, 1.9, paint, Marble).Window(0.8, 1.15, 1.5).Awning(1.5, 0.55, 0.3, paint, White, 2.55, 1.5, 5);
        m.Put(shutters => shutters.Pair(0.72, shutter => shutter.Block(0.34, 1, 0.08, paint)), 0.8, 1.1, 1.52).Creeper(-1.55, height - 1.1, 1.54, 0.9, 2, Pink);
    }

    private static void Booth(this MeshBuilder m, uint color)
    {
        m.Block(2.7, 0.85, 0.85, Cream, z: 0.28).Block(2.9, 0.1, 1, Oak, y: 0.85, z: 0.28).Block(2.6, 1.2, 0.1, Mix(color, White, 0.55f), y: 0.9, z: -0.3);
        m.Put(posts => posts.Pair(1.36, post => post.Block(0.14, 2.5, 0.14, Marble)), z: -0.3).Awning(3.1, 0.75, 0.4, color, White, 2.65, -0.45, 9);
        // Three bows on the counter's front and three on the back panel, with the colours swapped:
        // the middle one wears the booth's colour below, the outer two wear it above.
        for (var i = -1; i <= 1; i++)
            m.Put(bow => bow.Bow(i == 0 ? color : Pink), i * 0.85, 0.5, 0.74).Put(bow => bow.Bow(i == 0 ? Lemon : color), i * 0.8, 1.6, -0.2);
    }

    private static void Workshop(MeshBuilder m)
    {
        m.Slab(Pine, Brick)
            .Block(3, 2.3, 0.9, Salmon, z: -1.05)
            .Tiles(3.5, 1.7, 0.6, Terracotta, 2.85, -1.05)
            .Put(bow => bow.Bow(Crimson), 0, 3, -0.5, pitch: -25, scale: 2.2);
        m.Beam(-1.3, 1.85, -0.45, 1.3, 1.85, -0.45, Walnut, 0.06);
        // Roll 90 lays a spool along the rod. Its ribbon hangs 0.5 or, for odd i, 0.7 long; the
        // lower start makes up for the length, so both kinds begin at 1.85, the height of the rod.
        foreach (var (i, color) in ((uint[])[Crimson, Lemon, Cornflower, White, Verdigris]).Index())
            m.Put(spool => spool.Turn(color, 10, 0.02, (0, -0.14), (0.2, -0.14), (0.2, 0.14), (0, 0.14)), (i - 2) * 0.48, 1.85, -0.45, roll: 90)
                .Block(0.24, 0.5 + i % 2 * 0.2, 0.02, color, (i - 2) * 0.48, 1.35 - i % 2 * 0.2, -0.23, round: 0);
    }

    /// <summary>
    /// The stools' seats begin at 0.85 - 0.26 = 0.59, which leaves 0.04 to the table's edge at
    /// 0.55.
    /// </summary>
    private static void CafeTable(MeshBuilder m) => m
        .Turn(Marble, 12, 0.02, (0.28, 0), (0.05, 0.1), (0.05, 0.66), (0.55, 0.68), (0.55, 0.74), (0, 0.74)).Urn(Verdigris, Lemon, White, y: 0.74, scale: 0.32)
        .Pair(0.85, chair => chair.Turn(Verdigris, 8, 0.02, (0.18, 0), (0.05, 0.1), (0.05, 0.38), (0.26, 0.4), (0.26, 0.46), (0, 0.46)));

    /// <summary>Pennants on a line, 8 m from pole to pole.</summary>
    private static void Bunting(MeshBuilder m)
    {
        uint[] colors = [Crimson, White, Cornflower, Lemon, Verdigris];
        m.Pair(4, pole => pole.Block(0.12, 3.3, 0.12, Marble).Bead(0, 3.36, 0, 0.11, Gold));
        for (var i = 0; i < 16; i++)
        {
            // Sixteen pieces of 0.5 cover -4 to 4; a pennant hangs from the middle of its piece,
            // 0.25 further on.
            var from = i * 0.5 - 4;
            var to = i * 0.5 - 3.5;
            var color = colors[i % colors.Length];
            m.Beam(from, Sag(from), 0, to, Sag(to), 0, Cream, 0.03, round: 0)
                .Put(pennant => pennant.Plate(color, 0.02, 0.005, (-0.19, 0), (0.19, 0), (0, -0.42)), from + 0.25, Sag(from + 0.25), 0, pitch: -30);
        }

        // A parabola, 2.6 high in the middle and 2.6 + 16 * 0.04 = 3.24 at the poles, just under
        // their tops at 3.3.
        static double Sag(double x) => 2.6 + x * x * 0.04;
    }

    private static void Maypole(MeshBuilder m)
    {
        m.Turn(Limestone, 12, 0.04, (1.25, 0), (1.25, 0.45), (1.05, 0.45), (1.05, 0.3))
            .Turn(Soil, 12, 0, (1.06, 0.36), (0, 0.361))
            .Overgrowth(0, 0.42, 0, 2, 2, Lemon);
        m.Turn(White, 8, 0, (0.1, 0), (0.07, 3.9)).Shrub(0, 3.8, 0, 0.3, Ivy).Bloom(0, 3.8, 0, 0.38, 14, 0.12, Pink, Lemon);
        // A colour gives two ribbons opposite each other, and i * 45 turns the next pair between
        // them, so four colours make eight even steps.
        foreach (var (i, color) in ((uint[])[Crimson, Lemon, Cornflower, Pink]).Index())
            m.Around(2, 0, ribbon => ribbon.Beam(0, 3.6, 0.1, 0.3, 0.45, 1.1, color, 0.13, 0.02, 0), i * 45);
    }
}
