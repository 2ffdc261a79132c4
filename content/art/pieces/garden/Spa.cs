/*
 * Maps names to recipes for the pools, sun terraces, fountain and huts of the spa. A recipe is run
 * with a MeshBuilder and adds its shapes through chained helpers; moving water goes through
 * Flowing and the rainbow through Shining, each given its own small action. Larger pieces are
 * split into a lower entry and a _top entry that must agree on positions, which is why PoolDepth
 * and HarpStand are constants. Changing PoolDepth moves the water, rim, flowers and froth of a
 * pool together.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The spa: turquoise water, cream stone, cherry blossom, and the great fountain.</summary>
internal static class Spa
{
    /// <summary>Metres from the ground to the water of a pool for horses.</summary>
    public const float PoolDepth = 0.38f;

    /// <summary>
    /// Used twice, as the height of the block in sun_terrace_3 and as the foot of the harp in
    /// sun_terrace_top_3, so that the two entries meet.
    /// </summary>
    private const double HarpStand = 1.15; // it is seen over the table and a horse's back

    /// <summary>
    /// The dry fountain carries its statue within it, while the running one leaves it to the
    /// fountain_statue entry, which uses the same coordinates.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["fountain_dry"] = m => m.Fountain(Moss).Put(Statue).Overgrowth(0.9, 0.4, 1.2, 2, 1.2).Overgrowth(-0.4, 1.62, 0.5, 1.4, 1).Overgrowth(-1.7, 0.55, -0.6, 1, 1.6),
        ["fountain"] = m => m.Fountain(Turquoise).Water(2.12, 0.39).Water(1.08, 1.5).Around(12, 0, Arc, 15)
            .Around(3, 1.75, pad => pad.Put(Trees.Recipes["lily"], y: 0.38)),
        ["fountain_statue"] = Statue, // by itself, so that its basin stays when it turns to glass
        ["warm_spring"] = m => m.Turn(OldStone, 9, 0.05, (0.8, -0.05), (0.7, 0.16), (0.5, 0.16), (0.48, 0)).Turn(Turquoise, 9, 0, (0.52, 0.1), (0, 0.1)),
        ["pool_1"] = m => m.Pool(Turquoise).Backdrop(),
        ["pool_2"] = m => m.Pool(Mix(Turquoise, Lagoon, 0.4f)).Backdrop().Froth(),
        ["pool_top_2"] = m => m.Pillars(),
        ["pool_top_3"] = m => m.Pillars().Cascade(),
        ["rainbow"] = Rainbow,
        ["sun_terrace_1"] = m => m.SunDeck(Lemon),
        ["sun_terrace_2"] = m => m.SunDeck(Ember),
        ["sun_terrace_3"] = m => m.SunDeck(Pink).Block(1.5, HarpStand, 0.6, Marble, z: -2.9),
        ["sun_terrace_top_2"] = m => m.Parasols(),
        ["sun_terrace_top_3"] = m => m.Parasols().Put(Harp, 0, HarpStand, -2.9, scale: 1.6),
        ["salt_shelf"] = SaltShelf,
        ["clay_pit"] = m => m.Slab(Terracotta, Limestone).Put(Pit, z: -1.7),
        ["massage_table"] = m => m.Slab(Marble, Limestone)
            .Block(1.8, 0.12, 0.75, Lagoon, y: 0.92)
            .Put(Towels, 0.55, 1.04)
            .Put(jar => jar.Jar(Lilac), -0.75, 1.04, -0.28),
        ["changing_hut"] = Hut,
        ["telescope"] = m => m.Around(3, 0, leg => leg.Beam(0, 1.1, 0, 0, 0, 0.4, Walnut, 0.07))
            .Put(tube => tube.Turn(Gold, 10, 0.02, (0, -0.4), (0.07, -0.4), (0.13, 0.55), (0, 0.55)), y: 1.2, pitch: 75),
    };

    /// <summary>
    /// The colour given for the water also fills the dry fountain, as moss. The surface has a
    /// radius of 2.12 and so reaches into the inner wall at 2.1, which hides its edge. The plinth
    /// ends at 1.8, the height at which Statue sets the horse.
    /// </summary>
    private static MeshBuilder Fountain(this MeshBuilder m, uint water) => m
        .Turn(Limestone, 24, 0.03, (2.7, 0), (2.7, 0.12), (0, 0.12))
        .Turn(Marble, 24, 0.05, (2.35, 0.1), (2.3, 0.42), (2.45, 0.46), (2.45, 0.58), (2.1, 0.58), (2.1, 0.3)).Turn(water, 24, 0, (2.12, 0.38), (0, 0.381))
        .Put(bowl => bowl.Bowl(Marble, water), y: 0.38, scale: 2.45).Turn(Limestone, 10, 0.03, (0.55, 1.4), (0.5, 1.8), (0, 1.8));

    private static void Statue(MeshBuilder m) => m.Put(Stonework.RearingHorse, 0.25, 1.8, 0.05, yaw: 80); // her hind hooves are in the middle

    /// <summary>A thin bow of water, from the upper bowl down into the basin.</summary>
    private static void Arc(MeshBuilder m)
    {
        // A parabola in steps: it leaves at height 1.6, rises to 1.683 at step 1, and reaches 1.6
        // + 0.84 - 2.052 = 0.388 at step 6, level with the basin's water. It is then 1.86 from the
        // middle, well inside the wall at 2.1.
        static (double Y, double Z) At(int i) => (1.6 + 0.14 * i - 0.057 * i * i, 1.2 + 0.11 * i);
        for (var i = 0; i < 6; i++)
        {
            var (from, to) = (At(i), At(i + 1));
            // Neighbouring pieces share an end point, so the bow has no gaps, and it thins from
            // 0.09 to 0.06 on the way down.
            m.Flowing(bow => bow.Beam(0, from.Y, from.Z, 0, to.Y, to.Z, Brook, 0.09 - i * 0.006, 0.04, 0));
        }
        m.Flowing(splash => splash.Bead(0, 0.38, At(6).Z, 0.1, Foam)); // or it would lie there without its bow
    }

    /// <summary>Its rim is low enough for a horse to step over, and who stands in it is wet to the knees.</summary>
    private static MeshBuilder Pool(this MeshBuilder m, uint water)
    {
        const double Rim = PoolDepth + 0.05;
        // The water runs 0.1 into the marble at the ends and 0.08 at the long sides, so its edges
        // stay hidden. The rim stands 0.05 above it.
        m.Flowing(bath => bath.Block(4, PoolDepth, 2.3, water, round: 0)).Pair(2.1, end => end.Block(0.4, Rim, 2.7, Marble));
        m.Around(2, 1.22, side => side.Block(4.2, Rim, 0.3, Marble)).Pair(2.45, step => step.Block(0.4, Rim / 2, 1.8, Limestone));
        // Eleven tiles in two colours along the front. Taking off 0.07, half their height, centres
        // them on the rim; at 1.37, the rim's outer face, half of their 0.04 depth shows.
        for (var i = -5; i <= 5; i++) m.Block(0.2, 0.14, 0.04, i % 2 == 0 ? Turquoise : Denim, i * 0.38, Rim / 2 - 0.07, 1.37, round: 0);
        // A hundredth above the water, so that the flowers do not share its surface. It is a float
        // because Vector3 takes floats.
        const float Floating = PoolDepth + 0.01f;
        return m.Blossom(new(1.4f, Floating, 0.6f), Vector3.UnitY, 0.14f, Pink).Blossom(new(-1.5f, Floating, -0.5f), Vector3.UnitY, 0.14f, White);
    }

    /// <summary>
    /// The stool is 0.5 high and the towels are put at 0.5, so the two numbers go together. The urn
    /// balances them on the other side.
    /// </summary>
    private static MeshBuilder Backdrop(this MeshBuilder m) =>
        m.Slab(Marble, Turquoise, -2).Block(0.7, 0.5, 0.7, Limestone, 1.55, 0, -2).Put(Towels, 1.55, 0.5, -2).Urn(Turquoise, Pink, White, -1.55, 0, -2);

    private static MeshBuilder Froth(this MeshBuilder m)
    {
        // Turning by 2.4 radians each time spreads the beads along x without a visible pattern,
        // and the sign of the cosine sends each to one of the long sides. Bead 1 gets x = 1.25 and
        // z = -0.92 - 0.06 = -0.98. The farthest, at -1.04, is still inside the rim at -1.07.
        for (var i = 0; i < 26; i++) m.Bead(1.85 * Math.Sin(i * 2.4), PoolDepth + 0.01, 0.92 * Math.Sign(Math.Cos(i * 2.4)) - i % 3 * 0.06, 0.09 + i % 4 * 0.04, Foam);
        return m;
    }

    /// <summary>
    /// The lantern is built at its own origin and only then moved up to 2.2, the top of the column,
    /// so that the scale of 1.2 enlarges it without shifting it.
    /// </summary>
    private static MeshBuilder Pillars(this MeshBuilder m) => m.Put(back => back
        .Pair(2.1, side => side.Column(2.2, Marble, 0.17).Put(lamp => lamp.Lantern(0, 0, 0), y: 2.2, scale: 1.2)).Balusters(3.7, Marble), z: -2.7);

    /// <summary>Water runs down behind the table, and two marble horses reach past that and pour into the pool.</summary>
    private static void Cascade(this MeshBuilder m) => m
        .Ashlar(2.6, 2.3, 0.5, Limestone, z: -2.81).Niche(0, 0.95, -2.52, 1.3, 1.2, Turquoise, Marble).Overgrowth(0, 2.3, -2.8, 2.6, 0.6, Pink)
        .Fall(1.2, 0.8, 2.2, -2.4).Put(both => both.Put(Spout, 1.4).Put(Spout, -1.4));

    /// <summary>
    /// Built around x = 0; Cascade puts one on each side. Melt is called within the head's own Put,
    /// before the column and the water are joined with it. The water comes down at z = -1.05, just
    /// inside the pool's rim, which ends at -1.07.
    /// </summary>
    private static void Spout(MeshBuilder m) => m
        .Column(1.5, Marble, 0.17, z: -1.6).Put(head => head.Put(Stonework.HorseHead).Melt(0.07, 0.025), 0, 1.55, -1.65, pitch: 12, scale: 1.1)
        .Fall(0.45, 0.25, 1.85, -1.05);

    /// <summary>It stands in the spray over a pool, from the horse's tail to its head.</summary>
    private static void Rainbow(MeshBuilder m)
    {
        const int Steps = 16;
        foreach (var (band, color) in ((uint[])[Rose, Amber, Fixed(0xFFF29A), Fixed(0xA8E8A0), Cornflower, Lilac]).Index())
            for (var (i, radius) = (0, 2 - band * 0.075); i < Steps; i++)
            {
                // Each piece covers a sixteenth of the half circle plus 0.03 of a step at both
                // ends, which closes the joints. The sine gives the height and the cosine the
                // place along z.
                var (from, to) = (Math.SinCos((i - 0.03) * Math.PI / Steps), Math.SinCos((i + 1.03) * Math.PI / Steps));
                m.Shining(bow => bow.Beam(0, from.Sin * radius, from.Cos * radius, 0, to.Sin * radius, to.Cos * radius, color, 0.02, 0.078, 0));
            }
    }

    private static MeshBuilder SunDeck(this MeshBuilder m, uint towel)
    {
        // Boards of 0.35 every 0.37 leave narrow gaps, and their tops are at 0.03 like those of
        // Floor, because Mats counts on that level.
        for (var i = 0; i < 7; i++) m.Block(4.3, 0.06, 0.35, Shade(Cut, 0.88 + i % 3 * 0.05), y: -0.03, z: (i - 3) * 0.37, round: 0.02);
        // The mat's top is at 0.05, so a sun at 0.055 lies just over it.
        m.Mats(towel).Put(sun => sun.Turn(Cream, 12, 0, (0.35, 0), (0, 0.001)).Around(10, 0.55, ray => ray.Block(0.1, 0.005, 0.24, Cream, round: 0)), y: 0.055);
        return m.Slab(Marble, Terracotta, -2).Urn(Terracotta, Lemon, White, 1.5, 0, -2).Urn(Terracotta, Ember, Lemon, -1.5, 0, -2);
    }

    private static MeshBuilder Parasols(this MeshBuilder m) => m.Parasol(2, -2.6, Turquoise, 1.15).Parasol(-2, -2.6, Pink, 1.15);

    private static void Harp(MeshBuilder m)
    {
        m.Beam(0.1, 0, 0, 0.45, 1.5, 0, Gold, 0.11).Beam(0, 0, 0, -0.5, 1.1, 0, Gold, 0.16).Bead(0.45, 1.55, 0, 0.11, Gold);
        m.Beam(0.45, 1.45, 0, 0, 1.2, 0, Gold, 0.11).Beam(0, 1.2, 0, -0.5, 1.12, 0, Gold, 0.11);
        // The strings start along the slanting sound box and end under the neck, so they shorten
        // from about 1.26 to 0.33. Both slopes are written into these numbers and must follow the
        // gold beams.
        for (var i = 0; i < 5; i++) m.Beam(0.02 - i * 0.09, 0.1 + i * 0.18, 0, 0.28 - i * 0.15, 1.33 - i * 0.045, 0, White, 0.02, round: 0);
    }

    private static void Towels(MeshBuilder m)
    {
        // The two lower rolls, of radius 0.12, touch at x = 0. The third at 0.3 is about 0.22 from
        // each centre, a little less than two radii, so it settles between them.
        foreach (var (x, y, color) in ((double, double, uint)[])[(-0.12, 0.11, White), (0.12, 0.11, Blush), (0, 0.3, Lagoon)])
            m.Put(roll => roll.Turn(color, 8, 0.03, (0, -0.25), (0.12, -0.25), (0.12, 0.25), (0, 0.25)), x, y, 0, pitch: 90);
    }

    private static void SaltShelf(MeshBuilder m)
    {
        m.Slab(Marble, Turquoise)
            .Ashlar(2.8, 2.4, 0.5, Limestone, z: -0.85)
            .Block(3, 0.16, 0.7, Marble, y: 2.4, z: -0.85)
            .Overgrowth(0.5, 2.56, -0.85, 2, 0.6, Pink);
        // The ledges end at 1.26 + 0.06 = 1.32, where the jars are put. The niches lie at -0.56,
        // just before the wall's face at -0.6.
        for (var i = -1; i <= 1; i++)
            m.Niche(i * 0.85, 1.3, -0.56, 0.55, 0.8, Turquoise, Marble).Block(0.7, 0.06, 0.35, Marble, i * 0.85, 1.26, -0.42)
                .Put(jar => jar.Jar(i == 0 ? Lilac : Blush), i * 0.85, 1.32, -0.38, scale: 1.3);
    }

    /// <summary>
    /// The clay reaches out to radius 1, beneath stones whose inner faces are at 0.89, so its edge
    /// is covered. The bubbles are centred at 0.27, near the surface, and only their upper parts
    /// come out.
    /// </summary>
    private static void Pit(MeshBuilder m) => m
        .Around(11, 1.05, stone => stone.Block(0.58, 0.42, 0.32, Limestone, round: 0.09)).Turn(Sage, 12, 0, (1, 0.28), (0, 0.281))
        .Turn(Shade(Sage, 0.88), 12, 0.04, (0.78, 0.27), (0.7, 0.33), (0.62, 0.27)).Overgrowth(-0.7, 0.42, -0.7, 0.9, 0.7, Pink)
        .Around(4, 0.5, bubble => bubble.Bead(0.1, 0.27, 0, 0.14, Shade(Sage, 1.12))).Beam(0.2, 0.2, 0, 0.8, 1.4, -0.5, Pine, 0.08);

    private static void Hut(MeshBuilder m)
    {
        // Twelve pairs of planks close the ring. The two of a pair overlap by 0.01, and the white
        // one is lower by 0.01 so that their tops do not coincide there.
        m.Around(12, 0.92, board => board.Block(0.26, 2, 0.1, Turquoise, -0.125, round: 0).Block(0.26, 1.99, 0.1, White, 0.125, round: 0));
        // Six turns of 60 degrees, each split into two wedges of 30, give twelve stripes like the
        // walls below.
        m.Around(6, 0, roof => roof.Wedge(Turquoise, 1.25, 2.05, 2.9, 0, 30).Wedge(White, 1.25, 2.05, 2.9, 30, 30)).Bead(0, 2.95, 0, 0.13, Gold);
        m.Turn(Marble, 12, 0, (0.9, 1), (0, 1.001)); // no room inside for anybody to be shut in, and a bright one when its roof is out of the way
        m.Niche(0, 0, 0.98, 0.75, 1.65, Pink, Marble);
    }
}
