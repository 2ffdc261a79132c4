/*
 * Builds the saddler's shop, the repair table and the supply tables as recipes, each a delegate
 * that adds shapes to the MeshBuilder it is handed. A caller looks up a recipe by key and runs it;
 * nothing is drawn before that. The private methods draw one part each around their own origin,
 * and Put moves, turns and scales them into place. The repair table and the supply tables stand on
 * the same Bench, so a change to its height shifts what must lie on it.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The saddlery, the tool bench, and the tables from which goods are fetched. Goods lie on them at a height of 0.92.</summary>
public static class Workshops
{
    private static readonly uint Bottle = Fixed(0x4F8A6B), Lemon = Fixed(0xFFE04F);

    /// <summary>
    /// The lambdas read the colours above only when they run. In the shop the blankets go under the
    /// board, not on it: their piles end at 0.04 + 0.45 = 0.49, and the board starts at 0.9.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["shop"] = m => m
            .Planking(4.5, 3.6, Oak, z: -0.3).Put(SaddlersHouse, z: -1.95)
            .Block(4, 0.12, 0.55, Pine, y: 0.9, z: -1.6).Put(Blankets, -1.2, 0.04, -1.6).Put(Blankets, 1.2, 0.04, -1.6, yaw: 180).Put(Boots, 0, 0.04, -1.55)
            .Put(SaddlersDesk, z: 0.6).Put(SaddleStand, -2.75, 0, -1.7, yaw: 55).FlowerTub(2.65, -1.75, Berry, White),
        ["repair_table"] = m => m
            .Put(Bench).Planking(1.8, 0.9, Pine, y: 0.92).Put(ToolWall, z: -0.46).Put(Vice, 0.72, 0.92, 0.25)
            .Block(0.5, 0.24, 0.3, Brick, 0.3, 0.92, -0.15).Block(0.3, 0.05, 0.05, Steel, 0.3, 1.2, -0.15).Punnet(-0.2, 0, 0.12, Steel),

        ["supply_chips"] = m => m.Laid(Terracotta, Fixed(0xD9B070)),
        ["supply_carrots"] = m => m.Laid(Moss, Fixed(0xFF8F2E)),
        ["supply_soda"] = m => m.Laid(Honey, Lemon),
        ["supply_papers"] = m => m.Laid(Denim, White),
        ["supply_saddles"] = m => m.Laid(Bottle, Cocoa),
        ["supply_soap"] = m => m.Laid(Rose, Sky),
        ["supply_hay_bags"] = m => m.Laid(Moss, Hay),
    };

    /// <summary>Only its front is there to be seen: a gable with a saddle on it, and tack on the wall.</summary>
    private static void SaddlersHouse(MeshBuilder m) => m
        .Block(4.2, 2.6, 1.1, Cream, z: -0.5).Boards(4.2, 2.4, Bottle, z: 0.03).Timbers(4.3, 2.6, 0.1, Cream)
        .Put(gable => gable.Gable(4.2, 0.1, 1.25, Cream, -0.5, 1.1), y: 2.55).Put(roof => roof.Roof(1.5, 5, 1.45, Brick, rows: 4), 0, 4.05, -0.45, yaw: 90)
        .Awning(4.3, 0.5, 0.2, Bottle, Cream, 2.62, 0.1, 11)
        .Put(sign => sign.Turn(Bottle, 16, 0.04, (0.62, 0), (0.62, 0.08), (0, 0.08)).Turn(Gold, 16, 0.02, (0.68, 0), (0.68, 0.1), (0.6, 0.1)), 0, 3.2, 0.42, pitch: 65)
        .Put(Parts.Horseshoe, 0, 3.25, 0.55, pitch: -25, scale: 0.9)
        .Bridle(-1.3, 2.1, 0.16, Terracotta).Bridle(-0.65, 2.1, 0.16, Sand).Rosette(0, 1.95, 0.18, Berry, 0.7).Bridle(0.65, 2.1, 0.16, Rose).Bridle(1.3, 2.1, 0.16, Sand)
        .Creeper(2.1, 1.9, 0.2, 0.6, 2.2, Rose);

    /// <summary>
    /// The cloth's top and its front fall must meet: the top ends at 1.04 + 0.03 = 1.07, the fall
    /// at 0.62 + 0.45 = 1.07. The two blocks of the last line rest on that height and share one
    /// yaw, so move them together.
    /// </summary>
    private static void SaddlersDesk(MeshBuilder m) => m
        .Counter(2.2, Bottle, Pine).Boards(2.2, 0.72, Bottle, y: 0.18, z: 0.24).Put(Stands.Register, 0.6, 1.02)
        .Block(0.8, 0.03, 0.82, Berry, -0.5, 1.04, round: 0).Block(0.8, 0.45, 0.03, Berry, -0.5, 0.62, 0.41, round: 0).Block(0.82, 0.08, 0.04, Gold, -0.5, 0.66, 0.415, round: 0)
        .Block(0.3, 0.08, 0.13, Walnut, -0.6, 1.12, 0.1, yaw: 25).Block(0.27, 0.06, 0.11, Cream, -0.6, 1.07, 0.1, yaw: 25, round: 0);

    /// <summary>
    /// Pair with an offset of 0 still makes two legs, leaning opposite ways and meeting at a height
    /// of 0.8.
    /// </summary>
    private static void SaddleStand(MeshBuilder m) => m
        .Around(2, 0.38, end => end.Pair(0, leg => leg.Beam(0.3, 0, 0, 0, 0.8, 0, Walnut, 0.09)))
        .Pair(0.16, cloth => cloth.Block(0.05, 0.5, 0.9, Denim, y: 0.45, roll: 28, round: 0.02)).Put(Items.Saddle, y: 0.5, scale: 1.45);

    private static void Blankets(MeshBuilder m)
    {
        uint[] colors = [Berry, Cream, Denim, Honey, Rose, Bottle];
        // Integer division picks the pile and the remainder the tier: i = 4 gives x = 0.34 and y =
        // 0.15. The yaw runs through -6, 5, 3, 1, -1, -3, so the piles look untidy yet come out
        // the same each time.
        for (var i = 0; i < colors.Length; i++) m.Block(0.6, 0.15, 0.5, colors[i], i / 3 * 0.68 - 0.34, i % 3 * 0.15, yaw: i * 37 % 13 - 6, round: 0.06);
    }

    /// <summary>
    /// Each foot is shifted 0.08 forward, so its back stays nearly flush with the shaft and only
    /// the toe sticks out.
    /// </summary>
    private static void Boots(MeshBuilder m) => m.Block(0.16, 0.5, 0.17, Cocoa, -0.11).Block(0.16, 0.13, 0.32, Cocoa, -0.11, 0, 0.08)
        .Block(0.16, 0.5, 0.17, Cocoa, 0.11).Block(0.16, 0.13, 0.32, Cocoa, 0.11, 0, 0.08);

    /// <summary>Saw, hammer and spanners, each on its nail, below a roof of their own.</summary>
    private static void ToolWall(MeshBuilder m) => m
        .Boards(1.8, 1.4, Denim, y: 0.9).Pair(0.92, post => post.Block(0.14, 2.5, 0.16, Walnut)).Roof(2.2, 0.8, 0.3, Terracotta, y: 2.85, rows: 2)
        .Put(saw => saw.Plate(Steel, 0.03, 0, (-0.13, 0.3), (0.1, 0.3), (0.02, -0.35), (-0.13, -0.35)).Block(0.24, 0.18, 0.07, Honey, y: 0.28), -0.58, 1.6, 0.1)
        .Block(0.06, 0.6, 0.05, Pine, -0.18, 1.35, 0.1, round: 0).Block(0.3, 0.13, 0.11, Iron, -0.18, 1.9, 0.11, round: 0.02)
        .Put(Items.Wrench, 0.3, 1.35, 0.14, scale: 0.9).Put(Parts.Horseshoe, 0.62, 1.85, 0.1, scale: 0.34).Put(Carpentry.Broom, 1.08, 0, 0.1);

    /// <summary>
    /// The jaws leave a gap of 0.08 between them, and the slanting handle lies at z = 0.2, clear of
    /// the front one.
    /// </summary>
    private static void Vice(MeshBuilder m) => m
        .Block(0.2, 0.1, 0.3, Bottle).Block(0.24, 0.16, 0.08, Bottle, y: 0.1, z: -0.08).Block(0.24, 0.16, 0.08, Bottle, y: 0.1, z: 0.08)
        .Beam(-0.14, 0.06, 0.2, 0.14, 0.14, 0.2, Steel, 0.03, round: 0);

    /// <summary>
    /// The legs end at 0.85, a little above the top's 0.82, and stand slightly proud of its sides,
    /// so no faces coincide. Laid hides their ends under its cloth.
    /// </summary>
    private static void Bench(MeshBuilder m) => m
        .Block(1.5, 0.2, 0.7, Oak, y: 0.62, round: 0).Pair(0.7, legs => legs.Block(0.16, 0.85, 0.16, Oak, z: 0.28).Block(0.16, 0.85, 0.16, Oak, z: -0.28));

    /// <summary>With a striped cloth in the colour of its goods, and more of them in boxes below. It is seen from either side.</summary>
    private static void Laid(this MeshBuilder m, uint cloth, uint goods)
    {
        const int Stripes = 9;
        // The cloth ends at 0.82 + 0.1 = 0.92, the height on which goods lie. The paler runner is
        // sunk 0.005 into it and shows 0.007 above.
        m.Put(Bench).Block(1.7, 0.1, 0.85, cloth, y: 0.82, round: 0.03).Block(1.5, 0.012, 0.66, Mix(cloth, Cream, 0.45f), y: 0.915, round: 0);
        // An odd number of stripes gives both ends the cloth's own colour. Adding 0.5 finds each
        // stripe's middle, from -0.756 to 0.756, and the depth of 0.89 lets them hang just outside
        // the 0.85 cloth.
        for (var i = 0; i < Stripes; i++)
            m.Block(1.7 / Stripes, 0.26, 0.89, i % 2 == 0 ? cloth : Cream, (i + 0.5) * 1.7 / Stripes - 0.85, 0.62, round: 0.04);
        m.Around(2, 0.24, side => side.Punnet(0.3, 0, 0, goods, yaw: 6).Punnet(-0.3, 0, 0, goods, yaw: -5));
    }
}
