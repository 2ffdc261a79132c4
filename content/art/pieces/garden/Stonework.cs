/*
 * Builds the garden's stone and marble pieces, and a few others such as the swan, from simple
 * shapes added to a MeshBuilder. A caller looks up a name in Recipes and runs the recipe found
 * there; nothing is built before that. Short recipes are lambdas, longer ones are methods below,
 * and Pier and Rail return the builder so that they fit into a chain. Terraces borrows HorseHead
 * for its water spouts and melts it there.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What holds the garden together: walls, gates, the bridge, and the stone things that stand about.</summary>
internal static class Stonework
{
    /// <summary>
    /// RailLength serves the loose bridge_rail piece alone; the bridge divides its own railing into
    /// sections of 7.8 / 6 = 1.3 m.
    /// </summary>
    private const double BridgeLength = 7.8, BridgeRise = 0.62, RailLength = 1.6;

    /// <summary>
    /// Parts are stacked by hand, with y as the height of a part's foot. In lantern_pier the pier
    /// is 1.1 high and its cap 0.16, so the lantern stands at 1.26: change one number and the
    /// others must follow. A name entered twice would not fail, as the later recipe replaces the
    /// earlier.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["garden_wall"] = Wall,
        ["gate_pier"] = m => m.Pier(1.6).Urn(Limestone, Pink, White, y: 1.75, scale: 0.95).Creeper(0.1, 0.7, 0.48, 0.8, 1.3),
        ["lantern_pier"] = m => m.Pier(1.1).Put(lamp => lamp.Lantern(0, 0, 0), y: 1.26, scale: 1.4).Creeper(0, 0.6, 0.48, 0.9, 1.1, Crimson),
        ["garden_arch"] = GreatArch,
        ["balustrade"] = m => m.Balusters(2, Marble).Block(0.36, 0.95, 0.42, Marble, -1).Bead(-1, 1.08, 0, 0.16, Marble),
        ["stone_urn"] = m => m.Block(0.7, 0.55, 0.7, Limestone).Urn(Marble, Pink, White, y: 0.55, scale: 1.1),
        ["stone_bench"] = m => m.Block(1.9, 0.14, 0.6, Marble, y: 0.42).Pair(0.65, leg => leg.Block(0.24, 0.44, 0.5, Limestone)),
        ["lantern_post"] = m => m
            .Turn(Shade(Verdigris, 0.7), 6, 0.02, (0.2, 0), (0.16, 0.25), (0.06, 0.4), (0.05, 1.7), (0.12, 1.76), (0, 1.77)).Lantern(0, 1.76, 0),
        ["sundial"] = m => m.Column(0.9, Limestone, 0.22).Turn(Verdigris, 14, 0.02, (0.42, 0.9), (0.44, 0.97), (0, 0.97))
            .Put(hand => hand.Plate(Gold, 0.05, 0.01, (-0.3, 0), (0.25, 0.36), (0.25, 0)), y: 0.97),
        ["horse_statue"] = m => m.Ashlar(1.7, 0.8, 1.1, Limestone).Block(1.9, 0.14, 1.3, Marble, y: 0.8).Put(RearingHorse, y: 0.94, yaw: 90)
            .Creeper(0.4, 0.4, 0.6, 1, 0.7, Pink),
        ["lady_bust"] = m => m.Ashlar(0.6, 0.8, 0.6, Limestone).Block(0.75, 0.12, 0.75, Marble, y: 0.8).Put(Rubble.Bust, y: 0.9, scale: 1.25).Creeper(-0.1, 0.4, 0.32, 0.4, 0.6, Lilac),
        ["flower_pillar"] = m => m.Column(1.2, Limestone, 0.24).Urn(Marble, Pink, White, y: 1.2, scale: 0.95).Creeper(0.05, 0.6, 0.26, 0.4, 0.9, White),
        ["planter"] = m => m.Ashlar(2.4, 0.4, 1, Limestone).Block(2.1, 0.42, 0.7, Soil, round: 0).Overgrowth(0, 0.42, 0, 2.6, 1.1, White)
            .Put(bed => bed.Pair(0.55, half => half.Meadow(Pink, Lemon)), y: 0.35, scale: 0.85),
        ["garden_bridge"] = Bridge,
        ["bridge_ruin"] = BridgeRuin,
        ["bridge_rail"] = m => m.Put(rail => rail.Rail(-RailLength / 2, 0, RailLength / 2, 0).Block(0.16, 1.1, 0.16, Marble, 0, 0, RailLength / 2), yaw: 90)
            .Overgrowth(0.2, 1.05, 0, 0.45, 1, Pink),
        ["stepping_stones"] = m => m.Around(3, 0.55, stone => stone.Turn(OldStone, 7, 0.05, (0.4, -0.05), (0.34, 0.08), (0, 0.1))),
        ["swan"] = Swan,
    };

    /// <summary>In marble, 2 m high, looking along +z.</summary>
    public static void RearingHorse(MeshBuilder m) => m
        .Tube(0, 0.78, -0.35, 0, 1.15, 0.15, 0.25, 0.24, Marble).Put(HorseHead, 0, 1.2, 0.18)
        .Tube(0, 0.85, -0.55, 0, 0.7, -0.8, 0.06, 0.12, Vein).Tube(0, 0.7, -0.8, 0, 0.2, -0.75, 0.12, 0.05, Vein)
        .Put(Legs, 0.13).Put(Legs, -0.13, 0, -0.07).Melt(0.075, 0.025);

    /// <summary>The limbs of neck, mane and head, for whoever melts them.</summary>
    public static void HorseHead(MeshBuilder m) => m
        .Tube(0, 0, 0, 0, 0.52, 0.08, 0.2, 0.13, Marble).Tube(0, 0.58, 0.12, 0, 0.42, 0.46, 0.14, 0.085, Marble)
        .Tube(0, 0.66, -0.02, 0, 0.08, -0.2, 0.07, 0.08, Vein)
        .Tube(0.07, 0.66, 0.08, 0.09, 0.82, 0.06, 0.05, 0.035, Marble).Tube(-0.07, 0.66, 0.08, -0.09, 0.82, 0.06, 0.05, 0.035, Marble);

    /// <summary>
    /// One hind leg and one raised foreleg, both at x = 0, so that RearingHorse can place them
    /// twice, at 0.13 and -0.13. Upper and lower limbs share their end points, which closes the
    /// knees. Melting is left to the caller, after body and legs are together.
    /// </summary>
    private static void Legs(MeshBuilder m) => m
        .Tube(0, 0.7, -0.35, 0, 0.36, -0.42, 0.15, 0.07, Marble).Tube(0, 0.36, -0.42, 0, 0.05, -0.25, 0.065, 0.075, Marble)
        .Tube(0, 1.1, 0.25, 0, 1.14, 0.6, 0.1, 0.06, Marble).Tube(0, 1.14, 0.6, 0, 0.86, 0.66, 0.06, 0.07, Marble);

    private static void Wall(MeshBuilder m)
    {
        m.Ashlar(4, 1.1, 0.6, OldStone);
        // Five capstones, 0.79 wide and 0.8 apart, leave joints of 1 cm and end just inside the 4
        // m wall. i * 3 % 5 gives 0, 3, 1, 4, 2, so each of the five shades appears once and
        // neighbours differ clearly.
        for (var i = 0; i < 5; i++) m.Block(0.79, 0.16, 0.76, Shade(Limestone, 0.9 + i * 3 % 5 * 0.03), i * 0.8 - 1.6, 1.1);
        m.Overgrowth(-0.9, 1.27, 0, 2, 0.9, White).Around(2, 0, side => side.Creeper(-0.9, 0.75, 0.36, 1.7, 1).Creeper(1.2, 0.25, 0.34, 1, 0.6));
    }

    /// <summary>
    /// The cap adds 0.16 to the given height, so whatever stands on the pier belongs at about
    /// height + 0.16.
    /// </summary>
    private static MeshBuilder Pier(this MeshBuilder m, double height) => m.Ashlar(0.9, height, 0.9, Limestone).Block(1.15, 0.16, 1.15, Marble, y: height);

    private static void GreatArch(MeshBuilder m)
    {
        // The span of 5.4 is twice the pier offset of 2.7, and the arch springs at 2.35, 1 cm
        // inside the caps, which end at 2.36.
        m.Pair(2.7, side => side.Pier(2.2)).Arch(5.4, 2.35, 1.35, 0.7, Limestone).Put(Parts.Flower, 0, 3.75, 0.45, pitch: -20, scale: 0.7);
        m.Creeper(2.7, 1.3, 0.5, 1, 2.2, Pink).Creeper(-2.7, 0.9, 0.5, 1, 1.6, Pink);
        for (var i = 0; i < 14; i++)
        {
            // Subtracting 6.5 centres the 14 places on the arch: x runs from -2.47 to 2.47.
            var x = (i - 6.5) * 0.38;
            // Follows the arch as half an ellipse, 1.35 high; 7.3 is about 2.7 squared, half the
            // span. At x = 2.47 the root is about 0.41 and y about 2.9. An x beyond 2.7 would make
            // the root NaN, so widen the loop with care.
            var y = 2.35 + 1.35 * Math.Sqrt(1 - x * x / 7.3);
            // Skips the two middle places, x = -0.19 and 0.19, where the big flower sits. Tassel
            // lengths go 0.6, 0.99, 0.86, 0.73 and then repeat.
            if (Math.Abs(x) > 0.5) m.Overgrowth(x, y + 0.25, 0, 0.6, 0.8).Tassel(x, y + 0.1, 0.44, 0.6 + i * 7 % 4 * 0.13, i % 3 == 0 ? Lilac : Violet);
        }
    }

    /// <summary>White, in one bow. It runs along z.</summary>
    private static void Bridge(MeshBuilder m)
    {
        const int Planks = 20, Posts = 6;
        for (var i = 0; i < Planks; i++)
        {
            // Neighbouring planks compute their common edge from the same step, so the deck has no
            // gaps. The first plank runs from z = -3.9 to -3.51.
            var (from, to) = (Along(i, Planks), Along(i + 1, Planks));
            m.Beam(0, Bow(from), from, 0, Bow(to), to, Shade(Cut, 0.86 + i * 7 % 4 * 0.04), 3.1, 0.1, 0.02);
        }
        // 1.55 is half the deck's width of 3.1, which sets the railings on its edges.
        m.Pair(1.55, side =>
        {
            for (var i = 0; i < Posts; i++)
            {
                var (from, to) = (Along(i, Posts), Along(i + 1, Posts));
                // These are the heights at the start and the end of a section, not the smaller and
                // the larger: past the middle of the bridge, low is above high. The first section
                // climbs from -0.03 to 0.28.
                var (low, high) = (Bow(from), Bow(to));
                side.Rail(from, low, to, high);
                // Leaves out sections 1 and 4, so the flowers lie evenly about the middle.
                if (i % 3 != 1) side.Overgrowth(0, (low + high) / 2 + 1.05, (from + to) / 2, 0.45, 1, Pink);
            }
            // Rail sets a post only at its start, so the last section would end in the air without
            // these piers, which stand at z = -3.9 and 3.9.
            side.Around(2, BridgeLength / 2, end => end.Ashlar(0.55, 1.2, 0.55, Limestone).Lantern(0, 1.2, 0));
        });

        // Without the cast, step / steps would be an integer division and give 0 for each step
        // before the last.
        static double Along(int step, int steps) => (step / (double)steps - 0.5) * BridgeLength;
        // Half a cosine wave: 0.59 in the middle, and -0.03 at both ends, a little below the
        // ground.
        static double Bow(double z) => BridgeRise * Math.Cos(z / BridgeLength * Math.PI) - 0.03;
    }

    /// <summary>A part of its railing, along z.</summary>
    private static MeshBuilder Rail(this MeshBuilder m, double from, double low, double to, double high) => m
        .Beam(0, low - 0.1, from, 0, high - 0.1, to, Marble, 0.24, 0.34).Beam(0, low + 0.98, from, 0, high + 0.98, to, Marble, 0.16, 0.12)
        .Beam(0, low + 0.1, from, 0, high + 0.9, to, Marble, 0.06, round: 0).Beam(0, low + 0.9, from, 0, high + 0.1, to, Marble, 0.06, round: 0)
        .Block(0.16, 1.1, 0.16, Marble, 0, low, from);

    /// <summary>
    /// The posts and the fallen rail are built twice, half a turn apart. The two loose planks come
    /// after that and lie there once, at odd angles, which breaks the symmetry.
    /// </summary>
    private static void BridgeRuin(MeshBuilder m) => m
        .Around(2, 0, half => half
            .Block(0.24, 1, 0.24, Weathered, 1.2, -0.1, 1.7, roll: 9).Block(0.24, 0.6, 0.24, Walnut, -1.2, -0.1, 1.9, pitch: -12)
            .Beam(1.2, 0.7, 1.7, 0.9, -0.1, -0.2, Weathered, 0.2).Overgrowth(1.2, 0.85, 1.7, 0.6, 0.6))
        .Block(2.2, 0.08, 0.4, Weathered, 0, -0.02, 0.7, yaw: 20).Block(1.8, 0.08, 0.4, Oak, 0.3, -0.02, -0.9, yaw: -35);

    /// <summary>
    /// Melt comes after the tubes of body, tail and neck, and before the beak, which therefore
    /// keeps its own edges and colour. The beak starts at z = 0.36, inside the end of the neck.
    /// </summary>
    private static void Swan(MeshBuilder m) => m
        .Tube(0, 0.1, 0.1, 0, 0.16, -0.25, 0.22, 0.16, White).Tube(0, 0.2, -0.3, 0, 0.34, -0.5, 0.1, 0.04, White)
        .Tube(0, 0.2, 0.26, 0, 0.45, 0.22, 0.08, 0.055, White).Tube(0, 0.45, 0.22, 0, 0.68, 0.32, 0.055, 0.075, White).Melt(0.06, 0.02)
        .Beam(0, 0.68, 0.36, 0, 0.61, 0.5, Ember, 0.06, 0.05, 0.02);
}
