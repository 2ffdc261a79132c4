/*
 * Draws the garden's plants: Recipes maps a name to a delegate that builds one plant, standing on
 * y = 0, from chained MeshBuilder calls. Trees come from Tree, which is then dressed by InBloom or
 * InFruit and strewn about by Fallen; low flowers come from Stalks, which hands each tip to a
 * callback that sets the flower. The spread is computed from the loop index or from seeded chance,
 * so a recipe gives the same plant each time.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The garden's trees and flowers. Each quarter has its own: maples, apples, cypresses, lemons, cherries.</summary>
internal static class GardenPlants
{
    /// <summary>Bushes in flower, as high as the rider's chest.</summary>
    public static readonly string[] Shrubs = ["azalea", "hydrangea", "red_roses"];

    /// <summary>One wades through these.</summary>
    public static readonly string[] Drifts = ["lavender", "lupins", "poppies", "daisies", "marigolds", "irises", "tulips"];

    /// <summary>
    /// Tree, InFruit and InBloom all walk this table, so fruit and blossoms stay on the leaves when
    /// a ball is moved or resized.
    /// </summary>
    private static readonly (double X, double Y, double Z, double Radius)[] Crown =
        [(0, 2.9, 0, 0.95), (1, 2.45, 0.3, 0.72), (-1, 2.55, -0.1, 0.76), (0.2, 2.4, -0.95, 0.68), (-0.3, 2.35, 0.95, 0.7)];

    /// <summary>
    /// The names in Shrubs and Drifts are keys of this table too; rename them together, since
    /// nothing here checks that they match.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["cherry"] = m => m.Tree(Fixed(0x6E4A48), Rgb(0xF7A9C4, 0.25f)).InBloom(Blush, White).Fallen(Blush),
        ["maple"] = m => m.Tree(Bark, Rgb(0xE2673A, 0.7f)).InBloom(Ember, Brick).Fallen(Ember),
        ["jacaranda"] = m => m.Tree(Bark, Rgb(0xA98BE2, 0.3f)).InBloom(Lilac, White).Fallen(Lilac),
        ["orchard_tree"] = m => m.Tree(Bark, Rgb(0x7DB552, 0.6f)).InFruit(),
        ["orchard_bloom"] = m => m.Tree(Bark, Rgb(0xFFE6EE, 0.1f)).InBloom(White, Pink).Fallen(White),
        ["cypress"] = m => m
            .Turn(Bark, 6, 0, (0.16, 0), (0.13, 0.6))
            .Tube(0, 0.95, 0, 0, 1.8, 0, 0.5, 0.56, Yew, 15).Tube(0, 1.8, 0, 0, 4.1, 0, 0.56, 0.1, Yew, 45).Fluff(0.3, 0.06, 130, 0.36, 0.2, 0.15),
        ["willow"] = Willow,
        ["lemon_tree"] = m => m
            .Turn(Terracotta, 10, 0.03, (0.28, 0), (0.42, 0.55), (0.47, 0.56), (0.47, 0.68), (0.38, 0.68)).Turn(Soil, 10, 0, (0.39, 0.62), (0, 0.621))
            .Block(0.1, 0.8, 0.1, Bark, y: 0.6).Shrub(0, 1.7, 0, 0.58, Ivy).Fruit(0, 1.7, 0, 0.62, 12, 0.1, Lemon),
        ["topiary"] = m => m.Block(0.62, 0.45, 0.62, Marble).Block(0.08, 1.2, 0.08, Bark, y: 0.4).Shrub(0, 0.88, 0, 0.42, Yew).Shrub(0, 1.6, 0, 0.28, Yew),
        ["box_hedge"] = m => m.Tube(-0.9, 0.26, 0, 0.9, 0.26, 0, 0.3, 0.3, Yew, 8).Fluff(0.24, 0.05, 80, 0.18, 0.15, 0.2),
        ["hydrangea"] = m => m.Flowering(Cornflower, Lilac),
        ["azalea"] = m => m.Flowering(Pink, Blush),
        ["red_roses"] = m => m.Flowering(Crimson, Rose),
        ["rose_arch"] = RoseArch,
        ["wisteria_walk"] = WisteriaWalk,

        ["lavender"] = m => m.Stalks(30, 0.5, 0.42, (tip, i) => m.Spike(tip, 0.085, 0.3, i % 2 == 0 ? Lilac : Mix(Violet, Lilac, 0.3f))).Sway(),
        ["lupins"] = m => m.Spires(Pink).Sway(),
        ["poppies"] = m => m.Meadow(Crimson, Ember),
        ["daisies"] = m => m.Meadow(White, Blush),
        ["marigolds"] = m => m.Meadow(Ember, Lemon),
        ["irises"] = m => m.Sedge(14, 0.4, 0.75).Stalks(7, 0.38, 0.8, (tip, i) => m.Blossom(tip, new(0, 1, 0.2f), 0.15f, i % 3 == 0 ? Lemon : Violet)),
        ["tulips"] = m => m.Stalks(15, 0.52, 0.4, (tip, i) => m.Cup(tip, i % 3 == 0 ? Lemon : i % 3 == 1 ? Crimson : Pink)).Sway(),
    };

    /// <summary>Tall spikes of small flowers.</summary>
    public static MeshBuilder Spires(this MeshBuilder m, uint color) =>
        m.Stalks(11, 0.45, 0.5, (tip, i) => m.Spike(tip, 0.09, 0.48, i % 4 == 0 ? White : i % 4 == 1 ? Lilac : color));

    /// <summary>
    /// Adding the tip to the upward direction makes a flower lean outward more the farther it
    /// stands from the middle: a tip at (0.5, 0.4, 0) faces (0.5, 1.4, 0).
    /// </summary>
    public static MeshBuilder Meadow(this MeshBuilder m, uint one, uint other) =>
        m.Stalks(20, 0.6, 0.42, (tip, i) => m.Blossom(tip, tip + Vector3.UnitY, 0.125f, i % 4 == 0 ? other : one));

    /// <summary>A sheaf of long leaves.</summary>
    public static MeshBuilder Sedge(this MeshBuilder m, int count, double radius, double height, uint? color = null)
    {
        for (var i = 0; i < count; i++)
        {
            // 2.4 radians is close to the golden angle, so successive leaves never line up in
            // spokes; the square root below keeps them evenly dense over the whole disc.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var foot = new Vector3(sin, 0, cos) * (float)radius * MathF.Sqrt((i + 0.5f) / count);
            // Multiplying by 7 before taking the remainder by 5 mixes the heights without chance:
            // 0.7, 0.9, 1.1, 0.8, 1.0 of the full height, then again.
            m.Blade(foot, foot * 1.7f + Vector3.UnitY * (float)height * (0.7f + i * 7 % 5 * 0.1f), 0.07f, Shade(color ?? Lawn, 0.9 + i % 3 * 0.09));
        }
        return m;
    }

    public static MeshBuilder Tree(this MeshBuilder m, uint bark, uint leaves)
    {
        // Both branches start at 1.2, inside the trunk that ends at 1.3, and end within the side
        // balls of the crown, so no open end shows.
        m.Tube(0, 0, 0, 0.1, 1.3, 0, 0.26, 0.17, bark)
            .Tube(0.1, 1.2, 0, 0.8, 2.2, 0.2, 0.15, 0.1, bark)
            .Tube(0.1, 1.2, 0, -0.7, 2.3, 0, 0.15, 0.1, bark)
            .Melt(0.17, 0.05);
        foreach (var (x, y, z, radius) in Crown) m.Ball(x, y, z, radius, leaves, 50);
        return m.Fluff(0.38, 0.07, 170, 0.36, 0.3);
    }

    public static MeshBuilder InFruit(this MeshBuilder m)
    {
        // The middle of a fruit lies 0.07 outside the ball while its size is 0.13, so it sits
        // partly sunk in the leaves.
        foreach (var (x, y, z, radius) in Crown) m.Fruit(x, y, z, radius + 0.07, 6, 0.13, Crimson);
        return m;
    }

    private static MeshBuilder InBloom(this MeshBuilder m, uint one, uint other)
    {
        // Flat blossoms need to stand farther out than fruit, or the leaves would swallow them.
        // Each ball gets 20, of which 7 take the other colour.
        foreach (var (x, y, z, radius) in Crown) m.Bloom(x, y, z, radius + 0.14, 20, 0.15, one, other);
        return m;
    }

    /// <summary>What the tree has let fall.</summary>
    private static MeshBuilder Fallen(this MeshBuilder m, uint color)
    {
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // 13 and 22 share no factor, so each of the 22 distances from 0.5 to 1.97 occurs once,
            // in mixed order: 0.5, 1.41, 0.78. Keep that true if the count changes.
            var reach = 0.5f + i * 13 % 22 * 0.07f;
            // The slight lift keeps the petals from lying in the same plane as ground at y = 0.
            m.Blossom(new(sin * reach, 0.004f, cos * reach), Vector3.UnitY, 0.075f, color);
        }
        return m;
    }

    /// <summary>
    /// Each Bloom repeats the middle of its Shrub with a radius about 0.1 larger; move or resize
    /// them in pairs.
    /// </summary>
    private static void Flowering(this MeshBuilder m, uint one, uint other) => m
        .Shrub(0, 0.42, 0, 0.52, Ivy).Shrub(0.5, 0.28, 0.2, 0.36, Ivy)
        .Bloom(0, 0.42, 0, 0.62, 36, 0.135, one, other).Bloom(0.5, 0.28, 0.2, 0.45, 16, 0.125, one, other);

    /// <summary>
    /// The profile begins 0.1 below the tip, so the stalk ends inside the flower, and the tilt
    /// grows with the distance from the middle: a tip at x = 0.5 rolls by -11 degrees.
    /// </summary>
    private static void Spike(this MeshBuilder m, Vector3 tip, double radius, double length, uint color) =>
        m.Put(spike => spike.Turn(color, 4, 0, (0, -0.1), (radius, 0), (0, length - 0.1)), tip.X, tip.Y, tip.Z, pitch: tip.Z * 22, roll: tip.X * -22);

    /// <summary>
    /// The last point, at 0.11, lies lower than the rim at 0.15, which leaves the flower hollow on
    /// top.
    /// </summary>
    public static void Cup(this MeshBuilder m, Vector3 tip, uint color) =>
        m.Put(cup => cup.Turn(color, 5, 0, (0, -0.05), (0.09, 0.02), (0.07, 0.15), (0, 0.11)), tip.X, tip.Y, tip.Z);

    private static void Willow(MeshBuilder m)
    {
        var leaves = Rgb(0xA4CB62, 0.5f);
        m.Tube(0, 0, 0, 0.2, 2.6, 0, 0.36, 0.22, Bark).Melt(0.2, 0.05);
        m.Ball(0, 3.1, 0, 0.85, Shade(leaves, 0.7), 40).Fluff(0.42, 0.08, 40, 0.5, 0.15, 0.1);
        for (var i = 0; i < 120; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Rods reach from 0.6 to about 1.9, spread evenly over the area; later ones are
            // farther out and, by the next line, darker.
            var reach = 0.6f + 1.3f * MathF.Sqrt(i / 120f);
            var shade = 1.12 - i * 0.002 - i % 3 * 0.07;
            // Each leaf spans 1.5 steps and so overlaps the next by half a step, which hides the
            // joints of a rod.
            for (var leaf = 0; leaf < 6; leaf++) m.Blade(Along(leaf), Along(leaf + 1.5f), 0.07f, Shade(leaves, shade + leaf % 2 * 0.06));

            // A rod rises from the crown, bends outward, and hangs down to just above a rider's head.
            Vector3 Along(float leaf)
            {
                // The last of six leaves ends at 5 + 1.5 = 6.5, which is share 1; a different leaf
                // count needs a different divisor.
                var share = leaf / 6.5f;
                var top = 4.6f - 0.55f * reach;
                var outward = reach * (1 - 0.85f * (1 - share) * (1 - share));
                // At share 1 the height comes to 4.6 - 1.5 * reach: 3.7 for the innermost rod and
                // about 1.8 for the outermost.
                return new(sin * outward, top + 0.8f * share - (0.8f + reach * 0.95f) * share * share, cos * outward);
            }
        }
    }

    private static void RoseArch(MeshBuilder m)
    {
        m.Pair(1.5, side => side.Block(0.12, 2, 0.5, Marble)).Arch(3, 2, 0.9, 0.5, Marble, thick: 0.1);
        m.Creeper(1.5, 1.1, 0.27, 0.55, 2.2, Pink).Creeper(-1.5, 1.2, 0.27, 0.55, 2.2, Pink);
        for (var i = 0; i <= 6; i++)
        {
            // SinCos gives the sine first, hence y before x. Seven shrubs, 30 degrees apart,
            // follow a half ellipse from one post over the top at 2.95 to the other; its 1.5 and
            // 0.9 must match the arch above.
            var (y, x) = Math.SinCos(i * Math.PI / 6);
            m.Shrub(x * 1.5, 2.05 + y * 0.9, 0, 0.3, Ivy).Bloom(x * 1.5, 2.05 + y * 0.9, 0, 0.38, 11, 0.13, Pink, i % 2 == 0 ? Crimson : White);
        }
    }

    /// <summary>One bay of a pergola: two columns, and a beam that drips with blossom.</summary>
    private static void WisteriaWalk(MeshBuilder m)
    {
        m.Pair(1.8, side => side.Column(2.7, Marble, 0.16)).Block(4.5, 0.16, 0.22, Marble, y: 2.7).Creeper(1.8, 1.5, 0.18, 0.45, 2.4);
        m.Overgrowth(0, 2.88, 0, 4.6, 0.9, Lilac);
        // Tassels run from -2.07 to 2.07, within the beam's half width of 2.25, in three rows by i
        // % 3, so the violet ones form one row. The longest, 0.94, ends at 1.91 above the ground.
        for (var i = 0; i < 24; i++) m.Tassel((i - 11.5) * 0.18, 2.85, i % 3 * 0.25 - 0.2, 0.5 + i * 7 % 5 * 0.11, i % 3 == 0 ? Violet : Lilac);
    }
}
