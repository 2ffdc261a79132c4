/*
 * Builds ferns and ivy from leaves, creepers and blossoms. Some recipes are plants that stand
 * alone, while the ones for buildings lay Drape on slopes and hang Curtain from edges. Their
 * positions are fixed numbers, and nothing here measures what lies beneath, so a changed roof or
 * rim needs its ivy moved by hand. Variation comes from remainders and sines instead of chance, so
 * a recipe places its parts the same way each time.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The green that the garden sleeps under. Nobody has to clear it: it is gone when its place wakes.</summary>
internal static class Wilderness
{
    /// <summary>
    /// Fern gives the first to its wide outer ring and the second to the steeper fronds in the
    /// middle.
    /// </summary>
    private static readonly uint Fronds = Fixed(0x9CCB6A), YoungFronds = Fixed(0xD0EC96);

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["bracken"] = m => m.Fern(7, 1).Put(small => small.Fern(5, 0.7), 0.85, 0, 0.35).Put(foxgloves => foxgloves.Foxgloves(), -0.6, 0, -0.4),
        ["wild_ivy"] = m => m.Around(4, 0, runner => runner.Runner(1.9), 20).Overgrowth(0, 0.1, 0, 1.4, 1.4).Bindweed(),
        ["smithy_ivy"] = m => m.Drape(2.4, 3.55, 1.05, 3.6, 2.8, 35).Drape(-2.6, 3.5, 1.1, 3.2, 2.6, 35).Curtain(2.6, 2.7, 2.05, 2.6).Curtain(-2.6, 2.7, 2.05, 2.6)
            .Creeper(0.5, 3.6, 2.12, 1.6, 3.4).Creeper(1.15, 1.3, 2.28, 0.8, 2.6),
        ["mill_ivy"] = m => m.Put(side => side.Drape(-0.5, 3.75, 1.4, 3, 3.4, 38), yaw: 90).Put(side => side.Drape(0.6, 3.6, 1.6, 2.8, 3, 38), yaw: -90)
            .Creeper(-1.3, 1.9, 1.62, 2.2, 3.4).Creeper(1.7, 1.2, 1.62, 1.4, 2.4).Curtain(0.9, 2.8, 1.7, 2.2),
        ["pavilion_ivy"] = m => m.Around(5, 0, side => side.Drape(0, 4.55, 1.72, 2.2, 1.9, 48).Drape(0.3, 3.7, 2.25, 2.4, 0.9, 20).Curtain(0, 3.5, 2.42, 1.7), 20)
            .Overgrowth(0, 5.15, 0, 2, 2),
        ["fountain_ivy"] = m => m.Around(5, 2.3, rim => rim.Overgrowth(0, 0.6, 0, 1.7, 0.9).Creeper(0, 0.3, 0.2, 1.4, 0.6).Runner(1.3), 10)
            .Around(4, 1.2, bowl => bowl.Curtain(0, 1.6, 0, 0.8), 30).Put(fern => fern.Fern(8, 0.9), -1.2, 0.38, 1.1),
    };

    /// <summary>On a roof that falls toward +z by so many degrees.</summary>
    private static MeshBuilder Drape(this MeshBuilder m, double x, double y, double z, double width, double depth, double slope) =>
        m.Put(roof => roof.Overgrowth(0, 0.1, 0, width, depth), x, y, z, pitch: slope);

    /// <summary>Strands that hang from an edge.</summary>
    private static MeshBuilder Curtain(this MeshBuilder m, double x, double y, double z, double width)
    {
        // A strand for each 0.4 m begun, starting at the left end: a width of 2.6 gives 7, and
        // zero gives none.
        for (var i = 0; i < width / 0.4; i++)
        {
            // Lengths go 0.8, 1.7, 1.4, 1.1 and then repeat, which keeps the lower edge ragged.
            var length = 0.8 + i * 7 % 4 * 0.3;
            // Longer strands are set lower, so that the growth goes downward from the edge: 0.28
            // lower for 0.8 m, about 0.6 for 1.7 m.
            m.Creeper(x - width / 2 + i * 0.4, y - length * 0.35, z, 0.3, length);
        }
        return m;
    }

    /// <summary>A shoot that winds over the ground, along +z.</summary>
    private static void Runner(this MeshBuilder m, double length)
    {
        // Clumps shrink from 0.56 to 0.33 wide on a runner of 1.9 m, which has six. The width
        // would reach zero at 4 m, so keep runners well short of that.
        for (var z = 0.3; z < length; z += 0.3) m.Overgrowth(0.3 * Math.Sin(z * 2.6), 0.03, z, 0.6 - z * 0.15, 0.45);
    }

    /// <summary>Its white trumpets are stiff, and so keep their colour while all that sways is green.</summary>
    private static void Bindweed(this MeshBuilder m)
    {
        for (var i = 0; i < 9; i++)
        {
            // 2.4 radians is close to the golden angle, so the flowers spiral outward, from 0.2 to
            // 1.08 m, without forming rows.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            m.Cup(new(sin * (0.2f + i * 0.11f), 0.16f, cos * (0.2f + i * 0.11f)), White);
        }
    }

    /// <summary>
    /// A tassel hangs, so the roll of 180 makes it stand up as a spire. It begins 0.1 below the
    /// tip, which hides the join with the stalk.
    /// </summary>
    private static void Foxgloves(this MeshBuilder m) =>
        m.Stalks(3, 0.22, 0.7, (tip, i) => m.Put(spire => spire.Tassel(0, 0, 0, 0.55, i == 1 ? Lilac : Pink), tip.X, tip.Y - 0.1, tip.Z, roll: 180, scale: 0.85));

    /// <summary>
    /// The inner ring has half as many fronds, rounded down: 7 outer ones get 3, and 5 get 2.
    /// </summary>
    private static MeshBuilder Fern(this MeshBuilder m, int fronds, double size) =>
        m.Put(fern => fern.Around(fronds, 0, frond => frond.Frond(0.55f, Fronds)).Around(fronds / 2, 0, frond => frond.Frond(0.95f, YoungFronds), 25), scale: size);

    /// <summary>It bends over toward +z, with a pair of leaves at every step.</summary>
    private static void Frond(this MeshBuilder m, float rise, uint color)
    {
        for (var i = 1; i <= 7; i++)
        {
            var share = i / 7f;
            // The frond is highest at about 0.73 of its way and then droops to 0.7 of rise. A
            // greater rise also shortens its reach: 1.07 m forward for 0.55, but 0.79 for 0.95.
            var at = new Vector3(0, rise * share * (2.2f - 1.5f * share), share * (1.45f - rise * 0.7f));
            // Leaves are longest near the middle, 0.27, and shrink to about 0.06 at the tip. The
            // sine stays positive for shares up to 1, so the pair never crosses over.
            var reach = 0.27f * MathF.Sin(0.5f + share * 2.4f);
            m.Blade(at, at + new Vector3(reach, 0, 0.1f), 0.08f, color).Blade(at, at + new Vector3(-reach, 0, 0.1f), 0.08f, color);
        }
    }
}
