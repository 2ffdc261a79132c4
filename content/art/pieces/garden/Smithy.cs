/*
 * Maps names to recipes for the smithy, its workplaces and its dance floor. A recipe receives a
 * MeshBuilder and fills it by chaining calls or by handing parts such as Anvil and Fire to Put,
 * which moves and scales them. The shoeing entries lay the ground and the bench, while the
 * shoeing_top entries raise a frame behind in the same coordinates. Floor and Mats are public
 * because the salons and the sun terraces lay theirs with them too.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The smithy: dark stone, slate, rust and fire.</summary>
internal static class Smithy
{
    /// <summary>
    /// The recipes that borrow from other tables do so when run, not when this one is filled: a
    /// missing "log_pile" would throw only once House is built.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["smithy"] = House,
        ["forge_fire"] = m => m.Put(Fire, y: 0.66),
        ["anvil"] = m => m.Put(Anvil).Put(table => table.Slab(Walnut, Basalt), 1.9).Put(table => table.Slab(Walnut, Basalt), -1.9),
        ["iron_cart"] = IronCart,
        ["shoeing_1"] = m => m.Floor(Soot).Put(Setts).Put(ShoeInlay).Put(FarriersThings).Bench(),
        ["shoeing_2"] = m => m.Floor(Soot).Put(Setts).Mats(Rust).Put(FarriersThings).Bench(),
        ["shoeing_3"] = m => m.Floor(Vein).Mats(Crimson).Bench().Urn(Soot, Ember, Lemon, 1.55, 0, -1.7).Urn(Soot, Ember, Lemon, -1.55, 0, -1.7),
        ["shoeing_top_1"] = m => m.Frame(Walnut),
        ["shoeing_top_2"] = m => m.Frame(Walnut).Tiles(4.9, 1.7, 0.6, Rust, 3.05, -2.3).Put(Lamps),
        ["shoeing_top_3"] = m => m.Frame(Soot).Tiles(4.9, 1.7, 0.6, Verdigris, 3.05, -2.3).Put(Lamps)
            .Put(shoe => shoe.Shoe(Gold), 0, 3.3, -1.9, pitch: -25, scale: 0.9)
            .Put(vine => vine.Overgrowth(0, 0.1, 0, 1.7, 1.1, Ember), 1.7, 2.8, -1.9, pitch: 35),
        ["dance_floor"] = DanceFloor,
        ["brazier"] = m => m.Block(0.5, 0.45, 0.5, Basalt).Put(bowl => bowl.Bowl(Soot, Ember), y: 0.45, scale: 0.9)
            .Put(fire => fire.Around(4, 0.16, flame => flame.Flame(Ember, 0.4)).Flame(Lemon, 0.6), y: 0.85),
    };

    private static void House(MeshBuilder m)
    {
        m.Ashlar(7, 2.8, 0.5, Basalt, z: 1.3).Block(6.9, 2.8, 2.9, Shade(Basalt, 0.9), z: -0.3).Tiles(7.8, 4.3, 1.5, Rust, 4.25, -0.1);
        m.Pair(3.35, end => end.Put(gable => gable.Gable(3.2, 2.8, 1.3, Basalt), yaw: 90));
        // The chimney's three stages stand on one another, 3.1 + 0.8 + 1.6 = 5.5, where the cap
        // begins. Change one height and what is above it must move as well. The soot on the cap is
        // sunk by 0.02, so only 0.04 of it shows.
        m.Ashlar(2.8, 3.1, 0.9, OldStone, z: 1.75).Ashlar(1.9, 0.8, 0.9, OldStone, y: 3.1, z: 1.6).Ashlar(1.3, 1.6, 0.9, OldStone, y: 3.9, z: 1.5);
        m.Block(1.55, 0.2, 1.15, Limestone, y: 5.5, z: 1.5).Block(0.9, 0.06, 0.55, Soot, y: 5.68, z: 1.5);
        // The chimney's front is at 1.75 + 0.45 = 2.2, so the hearth opening at 2.22 lies just
        // before it. The soot bed ends at 0.68, and forge_fire starts its embers at 0.66 to rest
        // in it.
        m.Niche(0, 0.6, 2.22, 1.7, 1.45, Fixed(0x5A2E26), Limestone).Ashlar(2.2, 0.6, 0.8, Limestone, z: 2.55).Block(1.5, 0.08, 0.55, Soot, y: 0.6, z: 2.55);
        // The front wall ends at 1.3 + 0.25 = 1.55, so the door and window at 1.58 stand just
        // clear of it.
        m.Put(shoe => shoe.Shoe(Gold), 0, 2.65, 2.28, scale: 0.8)
            .Niche(2.4, 0, 1.58, 1.05, 2, Walnut, Limestone)
            .Niche(-2.4, 1, 1.58, 0.95, 1.1, Candle, Limestone);
        m.Lantern(1.62, 1.7, 1.8).Put(Parts.Flowers, -2.4, 0.7, 1.75).Put(Breakables.Recipes["log_pile"], -2.6, 0, 2.2, scale: 0.6);
        m.Put(Workshop, z: -0.3);
        m.Creeper(3.1, 1.7, 1.62, 0.9, 2.4, Ember).Creeper(-1.1, 2.4, 2.26, 0.8, 1.6).Put(moss => moss.Overgrowth(0, 0, 0, 2, 1.2), 2.5, 3.4, 1.3, pitch: 35);
    }

    /// <summary>One looks in from the terrace behind it, where the roof makes room.</summary>
    private static void Workshop(MeshBuilder m)
    {
        const int Boards = 10;
        const double Wide = 0.66;
        // Boards are centred on x = 0, from -2.97 to 2.97, with gaps of 0.03. The 2d matters: in
        // whole numbers 9 / 2 would be 4, and the floor would slide aside by half a board.
        for (var i = 0; i < Boards; i++)
            m.Block(Wide - 0.03, 0.06, 2.7, Shade(Oak, 0.85 + 0.2 * Parts.Chance(i, 3)), (i - (Boards - 1) / 2d) * Wide, 0.02, round: 0);
        // Both layers of the rug start at 0.08, the top of the boards. The inner one is thicker by
        // 0.002, so that it shows instead of sharing a surface with the outer.
        m.Block(2.6, 0.03, 1.5, Rust, -0.4, 0.08, round: 0).Block(2.2, 0.032, 1.1, Shade(Rust, 0.75), -0.4, 0.08, round: 0);
        m.Put(Anvil, 2.3, 0.08, scale: 0.5);
    }

    private static void Fire(MeshBuilder m) =>
        m.Block(1.3, 0.06, 0.45, Ember).Around(6, 0.3, flame => flame.Flame(Ember, 0.65)).Around(3, 0.12, flame => flame.Flame(Lemon, 0.95));

    /// <summary>
    /// A single blade from the origin to its tip, with 0.03 of lean. Callers set its place and
    /// decide how many make a fire.
    /// </summary>
    private static void Flame(this MeshBuilder m, uint color, double height) =>
        m.Shining(flame => flame.Blade(default, new(0.03f, (float)height, 0), 0.2f, color));

    /// <summary>
    /// Each part starts 0.01 or 0.02 below the top of the one beneath, so no seam opens. The horn
    /// is turned upright, then rolled by -90 degrees to point along +x; it starts at 0.32, inside
    /// the body, which ends at 0.345.
    /// </summary>
    private static void Anvil(MeshBuilder m) => m
        .Turn(Bark, 10, 0.05, (0.6, 0), (0.5, 0.15), (0.48, 0.5), (0, 0.5)).Block(0.62, 0.12, 0.42, Soot, y: 0.5).Block(0.34, 0.24, 0.26, Soot, y: 0.6)
        .Block(0.85, 0.22, 0.38, Basalt, -0.08, 0.82).Block(0.8, 0.03, 0.33, Steel, -0.08, 1.03, round: 0)
        .Put(horn => horn.Turn(Basalt, 8, 0, (0.13, 0), (0, 0.5)), 0.32, 0.93, 0, roll: -90);

    private static void IronCart(MeshBuilder m)
    {
        m.Block(2.1, 0.14, 1, Walnut, y: 0.78).Block(2.1, 0.4, 0.1, Rust, y: 0.85, z: -0.5).Pair(1.05, end => end.Block(0.1, 0.3, 1, Rust, y: 0.85));
        m.Put(Parts.Wheel, 0.4, 0, 0.6, yaw: 90, scale: 0.85).Put(Parts.Wheel, 0.4, 0, -0.6, yaw: 90, scale: 0.85).Block(0.12, 0.8, 0.7, Walnut, -0.85);
        // Whole-number division makes two layers: bars 0 to 2 lie below, bars 3 and 4 are raised
        // by 0.16 and moved by 0.12, about half the spacing, to rest over the gaps.
        for (var i = 0; i < 5; i++) m.Put(GardenWares.IronBar, -0.5 + i % 3 * 0.25 + i / 3 * 0.12, i / 3 * 0.16, 0.7);
    }

    /// <summary>Where a horse stands, side on, in front of whatever serves it.</summary>
    public static MeshBuilder Floor(this MeshBuilder m, uint color) =>
        m.Block(4.3, 0.05, 2.5, Shade(color, 0.8), y: -0.03, round: 0.02).Block(4, 0.06, 2.2, color, y: -0.03, round: 0.02);

    /// <summary>
    /// The mat starts at 0.02, sunk by 0.01 into a floor whose top is at 0.03. The stripes are
    /// slightly thicker and longer than the mat, or their faces would coincide with it.
    /// </summary>
    public static MeshBuilder Mats(this MeshBuilder m, uint color) =>
        m.Block(3.3, 0.03, 1.7, color, y: 0.02, round: 0).Pair(1.35, stripe => stripe.Block(0.14, 0.035, 1.71, Mix(color, Cream, 0.4f), y: 0.02, round: 0));

    /// <summary>Paving of end-grain oak, which is kind to hooves.</summary>
    private static void Setts(MeshBuilder m)
    {
        const int Across = 10, Rows = 6;
        const double Wide = 0.39, Deep = 0.36;
        for (var i = 0; i < Across * Rows; i++)
        {
            var (column, row) = (i % Across, i / Across);
            var color = Shade(Mix(Oak, Pine, (float)Parts.Chance(i, 1)), 0.85 + 0.2 * Parts.Chance(i, 2));
            // The offsets 4.5 and 2.5 are (Across - 1) / 2 and (Rows - 1) / 2, so they must follow
            // those constants. Alternate rows shift by 0.04 to either side, which breaks up the
            // joints. The tops reach 0.038, above the floor at 0.03 and under the mats at 0.05.
            m.Block(Wide - 0.04, 0.03, Deep - 0.04, color, (column - 4.5) * Wide + (row % 2 - 0.5) * 0.08, 0.008, (row - 2.5) * Deep, round: 0);
        }
    }

    private static void ShoeInlay(MeshBuilder m) => m.Put(shoe => shoe.Shoe(Steel), y: -0.08, pitch: 90, scale: 1.9);

    /// <summary>Beside the bench: a tub to quench in, and the shoes that have come off.</summary>
    private static void FarriersThings(MeshBuilder m)
    {
        // The hoop stands about 0.013 outside the staves, which widen upwards. The water at 0.43
        // is below the rim at 0.5 and wide enough to run into the wall, leaving no ring of air.
        m.Put(tub => tub
            .Turn(Walnut, 10, 0.02, (0.3, 0), (0.37, 0.5), (0.31, 0.5), (0.3, 0.4))
            .Turn(Soot, 10, 0, (0.345, 0.22), (0.355, 0.3)).Water(0.31, 0.43), 1.6, 0, -1.95);
        for (var i = 0; i < 5; i++)
        {
            var (x, z) = (-1.75 + 0.5 * Parts.Chance(i, 3), -1.9 + 0.4 * Parts.Chance(i, 4));
            // Each shoe lies 0.03 higher than the one before, so those that land on each other do
            // not share a plane. The pitch of 90 lays them flat.
            m.Put(shoe => shoe.Shoe(i % 2 == 0 ? Rust : Steel), x, 0.04 + 0.03 * i, z, yaw: i * 67, pitch: 90, scale: 0.42);
        }
    }

    private static MeshBuilder Bench(this MeshBuilder m) =>
        m.Ashlar(4.4, 1.2, 0.4, OldStone, z: -2.7).Slab(Oak, Basalt, -2).Creeper(-1.6, 0.8, -2.45, 1.1, 0.9, Ember);

    /// <summary>
    /// Returns the builder so that a roof and lamps can follow. The posts are at z = -2.4, behind
    /// the bench top that Bench puts at -2.
    /// </summary>
    private static MeshBuilder Frame(this MeshBuilder m, uint wood)
    {
        m.Block(4.6, 0.2, 0.22, wood, y: 2.3, z: -2.4);
        m.Put(posts => posts.Pair(2.1, post => post.Block(0.22, 2.4, 0.22, wood).Beam(0, 1.8, 0, -0.5, 2.35, 0, wood, 0.12)), z: -2.4);
        for (var i = -1; i <= 1; i++) m.Put(shoe => shoe.Shoe(Steel), i * 0.7, 2.05, -2.3, scale: 0.5);
        return m;
    }

    private static void Lamps(MeshBuilder m) => m.Lantern(2.1, 1.6, -2.1).Lantern(-2.1, 1.6, -2.1);

    /// <summary>Boards laid as a star, under an arch of lanterns.</summary>
    private static void DanceFloor(MeshBuilder m)
    {
        m.Turn(Walnut, 24, 0.02, (2, 0), (2, 0.04), (0, 0.04)).Put(parquet => parquet.Compass(Oak, Cut, Rust, 8), y: 0.04, scale: 1.22);
        m.Put(posts => posts.Pair(1.9, post => post.Block(0.12, 2.8, 0.12, Soot)), z: -1.2);
        m.Creeper(1.9, 1.5, -1.12, 0.4, 2.8, Ember).Creeper(-1.9, 1.4, -1.12, 0.4, 2.6, Lemon);
        // The lanterns follow the two strings below: the middle one is at 2.36 over a string at
        // 2.33, the outer ones at 2.735 over about 2.72. Moving the strings' ends means changing
        // 0.125 too. Odd negative numbers give -1 as remainder, so comparing with 0 keeps the
        // colours symmetrical.
        for (var i = -3; i <= 3; i++) m.Put(lamp => lamp.PaperLantern(i % 2 == 0 ? Amber : Ember), i * 0.52, 2.36 + Math.Abs(i) * 0.125, -1.2);
        m.Beam(-1.9, 2.8, -1.2, 0, 2.33, -1.2, Soot, 0.03, round: 0).Beam(1.9, 2.8, -1.2, 0, 2.33, -1.2, Soot, 0.03, round: 0);
    }
}
