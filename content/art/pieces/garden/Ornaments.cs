/*
 * Draws the garden's free-standing ornaments: wells, basins, climbing frames, a dovecote, a boat
 * and a flower cart. Short recipes are written into the table, longer ones have a method of their
 * own, and all of them add to the MeshBuilder they receive. Stone, water and urns come from
 * Masonry, while lily pads, cart wheels and the café table are borrowed from other classes when a
 * recipe runs.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What stands about between the places, because somebody lives and works here.</summary>
internal static class Ornaments
{
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["quench_trough"] = m => m.Ashlar(1.9, 0.55, 0.85, OldStone).Flowing(water => water.Block(1.6, 0.04, 0.58, Turquoise, y: 0.53, round: 0))
            .Beam(0.4, 0.55, 0, 0.95, 1.05, -0.2, Soot, 0.05).Beam(0.5, 0.55, 0.05, 0.85, 1.08, -0.15, Soot, 0.05).Creeper(-0.6, 0.3, 0.47, 0.9, 0.6, Ember),
        ["grindstone"] = m => m.Pair(0.2, side => side.Beam(0, 0, -0.4, 0, 0.75, 0, Walnut, 0.1).Beam(0, 0, 0.4, 0, 0.75, 0, Walnut, 0.1))
            .Put(stone => stone.Turn(Limestone, 14, 0.03, (0, -0.09), (0.45, -0.09), (0.45, 0.09), (0, 0.09)), y: 0.75, roll: 90)
            .Beam(-0.4, 0.75, 0, 0.4, 0.75, 0, Soot, 0.06).Beam(0.4, 0.75, 0, 0.4, 0.95, 0.2, Soot, 0.06),
        ["old_well"] = Well,
        ["flower_barrel"] = m => m.Turn(Oak, 10, 0.04, (0.36, 0), (0.46, 0.35), (0.44, 0.6), (0, 0.6)).Turn(Soot, 10, 0, (0.445, 0.22), (0.47, 0.3))
            .Shrub(0, 0.68, 0, 0.38, Ivy).Bloom(0, 0.68, 0, 0.48, 26, 0.125, Ember, Lemon).Creeper(0.1, 0.4, 0.46, 0.5, 0.5),
        ["rose_obelisk"] = m => m.Obelisk(Pink, Blush),
        ["clematis_obelisk"] = m => m.Obelisk(Violet, Lilac),
        ["bird_bath"] = m => m.Column(0.65, Limestone, 0.14).Put(bowl => bowl.Bowl(Marble, Turquoise), y: 0.55, scale: 1.05).Water(0.46, 1.035)
            .Put(Dove, 0.42, 1.08, 0.2, yaw: -110).Creeper(0, 0.3, 0.2, 0.5, 0.6, White),
        ["dovecote"] = Dovecote,
        ["lily_basin"] = m => m.Turn(Marble, 20, 0.05, (1.6, 0), (1.6, 0.42), (1.35, 0.42), (1.35, 0.2)).Water(1.36, 0.3)
            .Around(3, 0.75, pad => pad.Put(Trees.Recipes["lily"], y: 0.31, scale: 1.2)).Put(iris => iris.Sedge(9, 0.16, 0.7), y: 0.3)
            .Overgrowth(-1.1, 0.42, -0.9, 1, 0.9, Pink).Overgrowth(1.3, 0.42, 0.5, 0.6, 0.9, White),
        ["bank_stones"] = m => m.Boulder(0, 0, 0.55).Boulder(0.75, 0.25, 0.34).Boulder(-0.6, 0.4, 0.25).Overgrowth(0.1, 0.4, -0.15, 0.8, 0.6, White)
            .Put(sedge => sedge.Sedge(14, 0.25, 0.8), -0.5, 0, -0.35),
        ["rowing_boat"] = Boat,
        ["flower_cart"] = FlowerCart,
        ["cafe_parasol"] = m => m.Put(Market.Recipes["cafe_table"]).Parasol(0, -0.6, Verdigris, 1),
    };

    /// <summary>Four laths that meet at the top, and what climbs them.</summary>
    private static void Obelisk(this MeshBuilder m, uint one, uint other)
    {
        // The laths lean from 0.38 to 0.03 off the axis; starting at 45 degrees puts them at the
        // corners of a square.
        m.Around(4, 0, lath => lath.Beam(0, 0, 0.38, 0, 2.1, 0.03, Marble, 0.06, round: 0), 45).Bead(0, 2.18, 0, 0.1, Gold);
        // Four tufts going up, from radius 0.38 at height 0.3 to 0.185 at 1.56, narrowing with the
        // frame. Blooms drop from 16 to 7, and would run out at a seventh tuft.
        for (var i = 0; i < 4; i++)
        {
            var x = i % 2 * 0.1 - 0.05;
            var y = 0.3 + i * 0.42;
            var radius = 0.38 - i * 0.065;
            m.Shrub(x, y, 0, radius, Ivy).Bloom(x, y, 0, radius + 0.09, 16 - i * 3, 0.115, one, other);
        }
    }

    /// <summary>
    /// One shape of radius 1, scaled by size. Size also sets the shade, 1.065 for 0.55 and 0.975
    /// for 0.25, and x sets the yaw, so that neighbours differ. The foot at -0.2 stays buried
    /// although the roll lifts one side by about 0.12.
    /// </summary>
    private static MeshBuilder Boulder(this MeshBuilder m, double x, double z, double size) => m.Put(stone => stone
        .Turn(Shade(OldStone, 0.9 + size * 0.3), 6, 0.2, (1, -0.2), (0.95, 0.45), (0.5, 0.8), (0, 0.82)), x, 0, z, yaw: x * 90, roll: 7, scale: size);

    private static void Well(MeshBuilder m)
    {
        // At their outer face, 0.81 from the middle, nine stones have about 0.565 of room each for
        // a width of 0.56, so they meet there and overlap inside. The water's radius of 0.58 runs
        // in under the coping's lip at 0.56.
        m.Around(9, 0.68, stone => stone.Ashlar(0.56, 0.7, 0.26, OldStone)).Turn(Limestone, 12, 0.03, (0.88, 0.68), (0.88, 0.8), (0.56, 0.8), (0.56, 0.6)).Water(0.58, 0.62);
        // The arch must match the posts: its span of 1.44 is twice 0.72, and it springs from 1.5
        // where they end. The lantern's tip at 1.99 hangs under the crown at 2.05.
        m.Pair(0.72, post => post.Block(0.07, 0.7, 0.07, Soot, y: 0.8)).Arch(1.44, 1.5, 0.55, 0.07, Soot, thick: 0.06).Lantern(0, 1.35, 0);
        m.Creeper(0.72, 1.2, 0.06, 0.4, 1.1, Ember).Overgrowth(0.45, 1.98, 0, 0.8, 0.35, Ember).Overgrowth(-0.6, 0.8, 0.4, 0.8, 0.7).Creeper(-0.3, 0.35, 0.82, 0.9, 0.7, Lemon);
    }

    /// <summary>
    /// It looks along +z and sits about at y = 0, so callers give the height of the perch and a
    /// yaw.
    /// </summary>
    private static void Dove(MeshBuilder m) => m
        .Bead(0, 0.08, 0, 0.1, White).Bead(0, 0.2, 0.08, 0.06, White).Beam(0, 0.09, -0.05, 0, 0.14, -0.22, White, 0.1, 0.03, 0)
        .Block(0.025, 0.025, 0.05, Ember, 0, 0.185, 0.15, round: 0);

    private static void Dovecote(MeshBuilder m)
    {
        m.Block(0.16, 1.8, 0.16, Marble).Turn(Marble, 6, 0.02, (0, 1.75), (0.62, 1.8), (0.62, 1.87), (0, 1.87)).Turn(Cream, 6, 0.02, (0.42, 1.85), (0.42, 2.45));
        // Starting at 30 degrees, half of a sixth, sets the openings on the flat sides. The middle
        // of a side is 0.42 * cos 30 = 0.36 from the axis, so 0.33 sinks them into the wall.
        m.Turn(Verdigris, 6, 0.02, (0, 2.42), (0.62, 2.421), (0, 3)).Around(6, 0.33, side => side.Niche(0, 1.95, 0, 0.16, 0.28, Dark, Marble), 30);
        // Both doves stand about 0.5 from the axis, between the wall at 0.42 and the rim of the
        // shelf at 0.62.
        m.Put(Dove, 0.25, 1.87, 0.45, yaw: 60).Put(Dove, -0.42, 1.87, 0.25, yaw: -20).Creeper(0, 0.7, 0.12, 0.5, 1.5, Pink);
    }

    private static void Boat(MeshBuilder m)
    {
        (double X, double Z)[] side = [(0.36, -1.1), (0.55, -0.4), (0.52, 0.4), (0.3, 0.95), (0, 1.35)];
        // Five points of half the outline make four lengths of plank, and hand mirrors them. The
        // last point has x = 0, where both sides meet in the bow.
        for (var i = 0; i + 1 < side.Length; i++)
            foreach (var hand in (int[])[-1, 1])
            {
                var (from, to) = (side[i], side[i + 1]);
                m.Beam(hand * from.X, 0.14, from.Z, hand * to.X, 0.14, to.Z, White, 0.08, 0.36, 0.02)
                    .Beam(hand * from.X, 0.34, from.Z, hand * to.X, 0.34, to.Z, Verdigris, 0.12, 0.06, 0.02);
            }
        // The floor is two boards because the hull narrows: 0.85 wide up to z = 0.6, then 0.45
        // towards the bow.
        m.Block(0.78, 0.38, 0.08, White, z: -1.1).Block(0.85, 0.05, 1.7, Walnut, z: -0.25, round: 0).Block(0.45, 0.05, 0.5, Walnut, z: 0.8, round: 0);
        m.Block(1.02, 0.05, 0.28, Pine, y: 0.24).Block(0.75, 0.05, 0.3, Pine, y: 0.24, z: -0.9).Beam(0.1, 0.3, 0.5, 0.95, 0.25, -0.8, Pine, 0.05);
        m.Urn(Oak, Pink, White, 0, 0.05, 0.7, 0.5);
    }

    private static void FlowerCart(MeshBuilder m)
    {
        m.Block(2, 0.3, 1, Verdigris, y: 0.55).Block(0.1, 0.55, 0.7, Walnut, -0.85).Beam(-1, 0.75, 0.35, -1.5, 0.9, 0.35, Walnut, 0.06);
        m.Put(Parts.Wheel, 0.4, 0, 0.58, yaw: 90, scale: 0.8).Put(Parts.Wheel, 0.4, 0, -0.58, yaw: 90, scale: 0.8);
        // Two rows of three: i = 4 gives x = 0 in the back row, which is 0.2 higher and 0.46
        // further back, so its flowers show above the front row's.
        foreach (var (i, color) in ((uint[])[Crimson, Lemon, Violet, White, Pink, Cornflower]).Index())
            m.Urn(Terracotta, color, Mix(color, White, 0.4f), i % 3 * 0.62 - 0.62, 0.78 + i / 3 * 0.2, 0.22 - i / 3 * 0.46, 0.62);
    }
}
