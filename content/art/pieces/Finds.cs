/*
 * Maps names to recipes, functions that each draw one prop into the MeshBuilder they are given.
 * Short shapes are written in the table itself, while the case, the mouse and the token's
 * arrowhead have methods of their own, which the recipes name or hand to Put. Nothing is drawn
 * until a caller looks up a name and runs what it finds.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What luck leaves by the road, what offers show, and who lives in the straw.</summary>
public static class Finds
{
    private static readonly uint Teal = Fixed(0x4DBFB2), Mint = Fixed(0xA6EDE2), Fur = Fixed(0xE4DEE2);

    /// <summary>
    /// The token's layers show because each is thicker than the last: 0.08, 0.1, then 0.11. Its
    /// arrowheads are 0.25 long and stand 0.25 apart, at 0.11 and -0.14, so one begins where the
    /// other's tip ends.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["money_case"] = MoneyCase,
        ["skip_token"] = m => m.Block(1, 0.66, 0.08, Teal, y: -0.33, round: 0.035).Block(0.82, 0.5, 0.1, Mint, y: -0.25, round: 0.02)
            .Block(0.76, 0.44, 0.11, Teal, y: -0.22, round: 0.02).Put(Forward, 0.11).Put(Forward, -0.14),
        ["turf"] = m => m.Turn(Soil, 20, 0.06, (0, -0.3), (0.8, -0.24), (1, -0.06)).Turn(Sage, 20, 0.05, (1, -0.1), (1.05, -0.03), (0.9, 0.02), (0, 0.05)),
        ["red_carpet"] = m => m.Block(1.7, 0.03, 3.3, Gold, round: 0).Block(1.5, 0.045, 3.1, Berry, round: 0)
            .Put(Parts.Star, y: -0.02, yaw: 90, pitch: -90).Around(2, 1.15, end => end.Block(1.5, 0.05, 0.09, Gold, round: 0).Block(1.5, 0.05, 0.04, Cream, z: 0.14, round: 0)),
        ["mouse"] = m => m.Put(Mouse, scale: 1.15),
    };

    private static void MoneyCase(MeshBuilder m)
    {
        m.Block(1.1, 0.76, 0.36, Terracotta, round: 0.09).Block(1.12, 0.05, 0.38, Brick, y: 0.52, round: 0.02)
            .Pair(0.34, strap => strap.Block(0.11, 0.79, 0.39, Pine, y: -0.015, round: 0.03).Block(0.15, 0.12, 0.42, Gold, y: 0.48, round: 0.025))
            .Pair(0.16, end => end.Block(0.07, 0.16, 0.08, Cocoa, y: 0.74, round: 0.025)).Block(0.4, 0.08, 0.1, Cocoa, y: 0.87, round: 0.035)
            .Pair(0.5, corner => corner.Block(0.14, 0.14, 0.39, Honey, y: -0.015, round: 0.05));
        foreach (var yaw in new[] { 0, 180 }) m.Put(side => side.Put(Parts.Coin, y: 0.32, z: 0.17, scale: 0.36), yaw: yaw);
    }

    /// <summary>
    /// The back plate lists the outline mirrored in x and in reverse order. The half turn mirrors
    /// it again, so both tips lie at x = -0.14 and both outlines run the same way round, each seen
    /// from its own side.
    /// </summary>
    private static void Forward(MeshBuilder m) => m.Plate(White, 0.16, 0.015, (0.11, 0.16), (0.11, -0.16), (-0.14, 0)).Put(
        back => back.Plate(White, 0.16, 0.015, (-0.11, 0.16), (0.14, 0), (-0.11, -0.16)), yaw: 180);

    private static void Mouse(MeshBuilder m)
    {
        m.Tube(0, 0.12, -0.08, 0, 0.12, 0.06, 0.12, 0.1, Fur).Tube(0, 0.15, 0.12, 0, 0.11, 0.25, 0.085, 0.035, Fur).Melt(0.045, 0.03).Bead(0, 0.115, 0.285, 0.024, Berry);
        // The pink beads are smaller but sit 0.025 further forward, so they reach z = 0.168 where
        // the fur ends at 0.16.
        foreach (var side in new[] { -1, 1 })
            m.Bead(side * 0.085, 0.25, 0.1, 0.06, Fur).Bead(side * 0.085, 0.25, 0.125, 0.043, Rose).Bead(side * 0.048, 0.18, 0.195, 0.016, Dark);
        m.Beam(0, 0.08, -0.18, 0.05, 0.07, -0.3, Rose, 0.025, round: 0).Beam(0.05, 0.07, -0.3, -0.02, 0.14, -0.42, Rose, 0.02, round: 0);
    }
}
