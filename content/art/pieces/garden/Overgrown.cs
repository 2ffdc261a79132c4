/*
 * Draws the overgrown and rotten things of the garden in several shapes, along with broken ones
 * under keys ending in _hurt. Recipes combine a few private growths and ruins with tilts, so that
 * one Stump or Deck yields whole, leaning and broken shapes. Those that return the MeshBuilder are
 * chained; those that return nothing, such as HollowLog and Comb, are handed to Put or Pair as
 * they are. Some stalls and stumps borrow shapes from Breakables and Trees when they are drawn.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What has grown over the garden, or rotted in it: each in several shapes, and hurt.</summary>
internal static class Overgrown
{
    /// <summary>
    /// Read only while a recipe is being drawn, since the table below holds functions and no
    /// finished shapes.
    /// </summary>
    private static readonly uint Briar = Fixed(0x3F6E48), DeadWood = Fixed(0x94806F), Reed = Fixed(0xB5B860), Faded = Fixed(0xC98672);

    /// <summary>
    /// Numbered shapes mostly share one _hurt key, but the two ribbons have one each, both drawing
    /// the bare posts. The carpet has none. Where a whole thing is to lean, it goes into a Put with
    /// a roll, and plants added after that stay upright.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["ivy_carpet"] = m => m.Around(5, 0.48, runner => runner.Overgrowth(0, 0.05, 0, 0.75, 0.4)),

        ["ivy_gate"] = m => m.Railing(1.7)
            .Creeper(0, 0.85, 0.06, 1.2, 1.6)
            .Put(back => back.Creeper(0, 0.8, 0.06, 1.1, 1.5), yaw: 180)
            .Shrub(0.2, 0.2, 0, 0.38, Ivy),
        ["ivy_gate_2"] = m => m.Put(bent => bent.Railing(1.4), roll: 8).Shrub(-0.15, 0.4, 0, 0.5, Ivy).Shrub(0.15, 1, 0, 0.34, YoungIvy),
        ["ivy_gate_hurt"] = m => m.Put(bent => bent.Railing(1.1), roll: -14, pitch: 20).Overgrowth(0, 0.05, 0, 1.2, 0.9),

        ["rose_thicket"] = m => m.Briars(0.55, Crimson).Shrub(0.4, 0.25, 0.25, 0.34, Briar),
        ["rose_thicket_2"] = m => m.Briars(0.46, Pink).Put(top => top.Briars(0.32, Pink), 0.1, 0.62, 0, yaw: 70),
        ["rose_thicket_3"] = m => m.Put(one => one.Briars(0.4, White), -0.25).Put(other => other.Briars(0.36, Crimson), 0.32, 0, 0.15, yaw: 120),
        ["rose_thicket_hurt"] = m => m.Canes(0.5).Shrub(0, 0.16, 0, 0.28, Briar).Bloom(0, -0.3, 0, 0.55, 5, 0.1, Crimson, Pink),

        ["old_stump"] = m => m.Stump(0.42, 0.6).Put(Trees.Recipes["mushrooms"], 0.45, 0, 0.35, scale: 0.9),
        ["old_stump_2"] = m => m.Stump(0.33, 0.95).Beam(0.12, 0.9, 0.1, 0.2, 1.3, 0.14, Cut, 0.14).Creeper(0, 0.5, 0.36, 0.6, 0.8),
        ["old_stump_3"] = m => m.Put(one => one.Stump(0.3, 0.5), -0.22, roll: 10).Put(other => other.Stump(0.24, 0.72), 0.3, 0, 0.1, roll: -12),
        ["old_stump_hurt"] = m => m.Stump(0.36, 0.28).Splinters(Cut),

        ["dry_apple_tree"] = m => m.DeadTree(1.9, 3).Bead(0.5, 1.45, 0.3, 0.11, Rust).Creeper(0.1, 1, 0.2, 0.6, 0.7),
        ["dry_apple_tree_2"] = m => m.Put(tree => tree.DeadTree(1.6, 4), roll: 12).Overgrowth(-0.4, 1.45, 0.1, 0.7, 0.6).Fruit(-0.35, 1.15, 0, 0.4, 2, 0.09, Rust),
        ["dry_apple_tree_3"] = m => m.DeadTree(2.1, 2).Creeper(0, 0.6, 0.22, 0.5, 1.2),
        ["dry_apple_tree_hurt"] = m => m.Put(tree => tree.DeadTree(1.1, 1), roll: -10).Splinters(DeadWood),

        // What smothers the old trees, with the apples that have dropped into it. The trees themselves stay.
        ["ivied_apple_tree"] = m => m.Canes(0.75).Shrub(0, 0.45, 0, 0.6, Ivy).Shrub(0.1, 1, 0.05, 0.42, Ivy).Choked(0.6, 0.66),
        ["ivied_apple_tree_2"] = m => m.Canes(0.7).Shrub(-0.25, 0.4, 0, 0.5, Ivy).Shrub(0.3, 0.5, 0.1, 0.48, Briar).Choked(0.5, 0.68),
        ["ivied_apple_tree_3"] = m => m.Canes(0.8).Shrub(0, 0.5, 0, 0.52, Briar).Shrub(-0.05, 1.05, 0, 0.4, Ivy).Shrub(0, 1.5, 0.05, 0.26, Ivy).Choked(0.7, 0.58),
        ["ivied_apple_tree_hurt"] = m => m.Canes(0.5).Shrub(0.1, 0.25, 0, 0.4, Ivy).Fruit(0.1, 0.3, 0, 0.44, 3, 0.12, Crimson),

        ["bee_log"] = m => m.Put(HollowLog, 0, 0.36, -0.55, pitch: 90).Put(Comb, 0, 0.36, 0.56, pitch: 90).Overgrowth(0, 0.7, -0.1, 0.5, 0.7).Bees(),
        ["bee_log_2"] = m => m.Put(HollowLog, scale: 0.95).Put(Comb, y: 1.05).Put(Comb, 0, 0.5, 0.3, pitch: 90, scale: 0.6).Put(up => up.Bees(), y: 0.4),
        ["bee_log_hurt"] = m => m.Put(HollowLog, 0, 0.22, -0.4, pitch: 90, scale: 0.65).Put(Comb, 0.35, 0.04, 0.3).Splinters(Bark).Bees(),

        ["old_bridge"] = m => m.Deck(4, 18).Block(0.2, 1.1, 0.2, Walnut, -0.45, 0, -0.4, roll: 10).Overgrowth(0.2, 0.5, 0, 0.6, 0.5),
        ["old_bridge_2"] = m => m.Pair(0.45, post => post.Block(0.18, 1, 0.18, Walnut, roll: 7))
            .Beam(-0.6, 0.9, 0.1, 0.6, 0.7, 0.1, Weathered, 0.1, 0.18).Beam(-0.5, 0.2, 0.1, 0.5, 0.7, 0.1, Pine, 0.08, 0.14).Deck(2, 4),
        ["old_bridge_hurt"] = m => m.Deck(2, 8).Splinters(Weathered),

        ["reed_bank"] = m => m.Reeds(1.35, 5),
        ["reed_bank_2"] = m => m.Reeds(1.05, 3).Put(Frog, 0.3, 0, 0.45, yaw: 20),
        ["reed_bank_3"] = m => m.Sedge(26, 0.4, 1.2, Lawn).Stalks(6, 0.3, 1.45, (tip, _) => m.Tassel(tip.X, tip.Y + 0.3, tip.Z, 0.5, Sand)),
        ["reed_bank_hurt"] = m => m.Sedge(16, 0.42, 0.55, Reed).Put(cut => cut.Sedge(6, 0.15, 1, Reed), -0.3, 0.12, 0, roll: -80),

        ["market_stall"] = m => m.Counter(1.1, Weathered, DeadWood).Block(0.1, 1.7, 0.1, Walnut, -0.5, 0, -0.2).Block(0.1, 1.3, 0.1, Walnut, 0.5, 0, -0.2)
            .Put(cloth => cloth.Awning(1.25, 0.7, 0.35, Faded, Sand, stripes: 5), 0, 1.55, -0.3, roll: -18),
        ["market_stall_2"] = m => m.Put(Breakables.Recipes["broken_cart"], scale: 0.68)
            .Put(cloth => cloth.Awning(0.9, 0.6, 0.3, Denim, Sand, stripes: 4), 0, 0.85, -0.35, roll: 14),
        ["market_stall_3"] = m => m.Put(Breakables.Recipes["crate"], scale: 0.7)
            .Put(shade => shade.Parasol(0, 0, Faded, 1.1), 0.3, 0, -0.2, roll: 20, scale: 0.58),
        ["market_stall_hurt"] = m => m.Put(cloth => cloth.Awning(1, 0.7, 0.25, Faded, Sand, stripes: 4), 0, 0.45, -0.3, roll: 10).Splinters(Weathered),

        ["party_ribbon"] = m => m.Ribbon(Crimson),
        ["party_ribbon_2"] = m => m.Ribbon(Cornflower),
        ["party_ribbon_hurt"] = m => m.Pair(1, RibbonPost),
        ["party_ribbon_2_hurt"] = m => m.Pair(1, RibbonPost),
    };

    /// <summary>
    /// Four boards on a circle of 0.5, askew to it by 35 degrees. The roll of 8 lifts one end about
    /// 0.07 above the other, so that they look dropped rather than laid.
    /// </summary>
    public static MeshBuilder Splinters(this MeshBuilder m, uint color) =>
        m.Around(4, 0.5, side => side.Block(0.5, 0.07, 0.14, color, yaw: 35, roll: 8, round: 0), 20);

    /// <summary>
    /// The crossbars lie at 0.3 and at height - 0.35: a height of 0.65 would bring them together,
    /// and the lowest in use, 1.1, puts them at 0.3 and 0.75.
    /// </summary>
    private static MeshBuilder Railing(this MeshBuilder m, double height)
    {
        m.Block(1.1, 0.08, 0.08, Soot, y: 0.3, round: 0).Block(1.1, 0.08, 0.08, Soot, y: height - 0.35, round: 0);
        // Five bars 0.23 apart end at 0.46 on either side, inside the crossbars' 0.55.
        for (var i = -2; i <= 2; i++) m.Block(0.06, height, 0.06, Soot, i * 0.23, round: 0).Bead(i * 0.23, height, 0, 0.065, Verdigris);
        return m;
    }

    /// <summary>
    /// All of it follows from the radius. With 0.55 the bush is centred at 0.47, its foot slightly
    /// in the ground, and ends at 1.02; roses sit 0.09 outside the leaves, and canes arch over it
    /// to 1.15.
    /// </summary>
    private static MeshBuilder Briars(this MeshBuilder m, double radius, uint roses) =>
        m.Shrub(0, radius * 0.85, 0, radius, Briar).Bloom(0, radius * 0.85, 0, radius + 0.09, 7, 0.14, roses, roses).Canes(radius * 1.35);

    /// <summary>
    /// A cane is two beams, up and then over. Both use the same middle point, so a change to one
    /// end must be made to the other. A reach of 0.75 rises to 1.16 and comes down to 0.94 at 0.75
    /// from the middle.
    /// </summary>
    private static MeshBuilder Canes(this MeshBuilder m, double reach) => m.Around(5, 0, cane => cane
        .Beam(0, 0, 0.1, 0.05, reach * 1.55, reach * 0.5, Cocoa, 0.045, round: 0)
        .Beam(0.05, reach * 1.55, reach * 0.5, 0.15, reach * 1.25, reach, Cocoa, 0.04, round: 0));

    /// <summary>
    /// Cut wood and core are thin discs, each higher and narrower than the one below, so the lower
    /// one shows as a ring. The roots start at 0.2 whatever the size, so height has to stay above
    /// that; they end at -0.04, in the ground.
    /// </summary>
    private static MeshBuilder Stump(this MeshBuilder m, double radius, double height) => m
        .Turn(Bark, 9, 0.06, (radius * 1.35, -0.05), (radius * 1.05, 0.16), (radius, height), (0, height))
        .Turn(Cut, 9, 0, (radius * 0.85, height), (radius * 0.8, height + 0.03), (0, height + 0.031))
        .Turn(Oak, 8, 0, (radius * 0.45, height + 0.04), (0, height + 0.041))
        .Around(4, radius, root => root.Beam(0, 0.2, -0.05, 0.06, -0.04, 0.36, Bark, 0.2, round: 0.08), 25).Overgrowth(-radius, 0.16, 0, 0.5, 0.6);

    /// <summary>
    /// Heights grow with the tree but sideways reach does not: 0.7 at most along z, so a small tree
    /// looks broader. Branches begin slightly below or along the wood that bears them, 0.76 against
    /// 0.78 of the height, which hides the joints. The highest twig ends at 1.15 times the height,
    /// 2.4 for a tree of 2.1.
    /// </summary>
    private static MeshBuilder DeadTree(this MeshBuilder m, double height, int boughs) => m
        .Turn(DeadWood, 7, 0.05, (0.36, -0.03), (0.22, 0.25), (0.16, height * 0.6), (0, height * 0.68))
        .Around(boughs, 0, bough => bough
            .Beam(0, height * 0.5, 0, 0.05, height * 0.78, 0.42, DeadWood, 0.15, round: 0.06)
            .Beam(0.05, height * 0.76, 0.42, -0.12, height * 1.05, 0.52, DeadWood, 0.09)
            .Beam(0.05, height * 0.76, 0.4, 0.3, height * 0.9, 0.7, DeadWood, 0.07)
            .Beam(-0.06, height * 0.95, 0.49, 0.14, height * 1.15, 0.4, DeadWood, 0.04, round: 0)
            .Beam(-0.1, height, 0.5, -0.36, height * 1.1, 0.62, DeadWood, 0.04, round: 0), 40);

    /// <summary>Bindweed blooms on it, and a few apples have come through.</summary>
    private static MeshBuilder Choked(this MeshBuilder m, double height, double radius) => m
        .Bloom(0, height, 0, radius, 5, 0.13, White, White).Fruit(0, height - 0.1, 0, radius + 0.04, 4, 0.12, Crimson);

    /// <summary>
    /// The profile turns in at the top and goes only 0.1 down, enough to look hollow from outside.
    /// Drawn upright from y = 0 to 1.1; pitch 90 lays it along +z, so a start at -0.55 centres it.
    /// </summary>
    private static void HollowLog(MeshBuilder m) => m.Turn(Bark, 9, 0.04, (0, 0), (0.38, 0), (0.36, 1.1), (0.28, 1.1), (0.28, 1));

    /// <summary>
    /// Its cells look towards +y, or +z after a pitch of 90. The radius of 0.3 is a little more
    /// than the log's opening of 0.28, so a comb set at the mouth closes it. The cells sink by 0.01
    /// in the middle.
    /// </summary>
    private static void Comb(MeshBuilder m) => m
        .Turn(Honey, 6, 0.02, (0.3, 0), (0.3, 0.04), (0, 0.04)).Around(6, 0.18, cell => cell.Turn(Gold, 6, 0, (0.08, 0.03), (0.06, 0.08), (0, 0.07)), 30);

    /// <summary>
    /// They fly at a fixed 0.98, 0.4 from the middle. Over a taller thing the whole swarm has to be
    /// raised, as the upright log does by 0.4.
    /// </summary>
    private static MeshBuilder Bees(this MeshBuilder m) => m.Around(3, 0.4, bee => bee
        .Bead(0, 0.98, 0, 0.07, Lemon).Bead(0.05, 0.98, 0, 0.06, Soot).Blossom(new(0, 1.06f, 0), Vector3.UnitY, 0.07f, White), 15);

    /// <summary>
    /// A positive tilt lowers the +z end. The beams reach 0.55 that way, which at 18 degrees is
    /// 0.17 down, and tilt * 0.01 raises the deck by 0.18 to make up for it.
    /// </summary>
    private static MeshBuilder Deck(this MeshBuilder m, int planks, double tilt) => m.Put(deck =>
    {
        deck.Pair(0.35, beam => beam.Block(0.16, 0.2, 1.1, Walnut));
        // Laid from the back at -0.42 in steps of 0.28, so four planks are centred and two leave
        // the front of the beams bare. The yaw looks random but is fixed: -6, 1, -4 and 3 degrees
        // for the first four.
        for (var i = 0; i < planks; i++) deck.Block(1.1, 0.08, 0.25, i % 2 == 0 ? Weathered : Pine, 0, 0.2, i * 0.28 - 0.42, yaw: i * 7 % 12 - 6);
    }, y: tilt * 0.01, pitch: tilt);

    /// <summary>
    /// Stalks are a tenth taller than the leaves, so their heads show above them. Stalks hands over
    /// the tip of each, and the head is drawn around it, from 0.25 below to 0.09 above.
    /// </summary>
    private static MeshBuilder Reeds(this MeshBuilder m, double height, int heads) => m
        .Sedge(30, 0.42, height, Reed).Stalks(heads, 0.32, height * 1.1, (tip, _) => m.Block(0.12, 0.34, 0.12, Cocoa, tip.X, tip.Y - 0.25, tip.Z));

    /// <summary>
    /// The pupils lie inside the whites except for the top: they reach 0.365, the whites 0.35, so
    /// the frog looks up.
    /// </summary>
    private static void Frog(MeshBuilder m) => m
        .Bead(0, 0.13, 0, 0.17, YoungIvy).Pair(0.08, eye => eye.Bead(0, 0.29, 0, 0.06, White).Bead(0, 0.33, 0, 0.035, Dark));

    /// <summary>
    /// The band is as long as the distance between the posts, 2 for a Pair at 1, and the two must
    /// change together. The bow sits 0.05 in front, at the band's middle height.
    /// </summary>
    private static void Ribbon(this MeshBuilder m, uint color) =>
        m.Pair(1, RibbonPost).Block(2, 0.18, 0.04, color, y: 0.75, round: 0).Put(bow => bow.Bow(color), 0, 0.85, 0.05, scale: 1.9);

    private static void RibbonPost(MeshBuilder m) => m.Turn(Gold, 8, 0.02, (0.18, 0), (0.05, 0.1), (0.05, 1)).Bead(0, 1.05, 0, 0.1, Gold);
}
