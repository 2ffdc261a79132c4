/*
 * Builds the meshes of trees, bushes, hedges, flowers and marsh plants out of simple shapes.
 * Recipes holds one action under each key, and nothing is built until an action is run on a
 * MeshBuilder. Helpers that return the builder are chained, while those that return nothing fit
 * the Recipe type and are passed to Put or Around, which place them. A hurt tree sits inside one
 * Put with a roll, so that trunk, notch and crown lean together.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>Trees of four kinds, each whole, hurt and as a stump; and what grows lower.</summary>
public static class Trees
{
    /// <summary>
    /// The whole and the hurt form of a tree read the same field, so a new shade reaches both.
    /// AppleLeaf also colours the rose bush and part of the thicket.
    /// </summary>
    private static readonly uint OakLeaf = Rgb(0x92BE55), BirchLeaf = Rgb(0xB9CB5C), FirLeaf = Rgb(0x5F9C66), AppleLeaf = Rgb(0x84B65C), BushLeaf = Rgb(0x8DB95A);
    /// <summary>
    /// The hedge shades this by 0.85 for its long core and by 1.12 for its middle ball, which keeps
    /// the wall from looking flat.
    /// </summary>
    private static readonly uint HedgeLeaf = Rgb(0x6A9F52, 0.2f); // darker than the meadow, so that it reads as a wall

    /// <summary>
    /// The lambdas look things up only when they run. That is why "saplings" can read "fir" from
    /// this same dictionary, which is still null while its initializer runs. A renamed "fir", or
    /// "rock" in Breakables, therefore fails when the piece is built and not at start-up. A key
    /// written twice would silently keep the later recipe.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["oak"] = m => m
            .Trunk(Bark, 0.3, 1.9).Branch(0.7, 1.5, 2.2, Bark).Melt(0.22, 0.05)
            .Ball(0, 3.2, 0, 1.05, OakLeaf, 60).Ball(0.35, 3.9, 0.1, 0.62, OakLeaf, 60)
            .Ball(1, 2.6, 0.35, 0.72, OakLeaf, 60).Ball(-1, 2.7, -0.1, 0.78, OakLeaf, 60)
            .Ball(0.2, 2.5, -0.95, 0.72, OakLeaf, 60).Ball(-0.3, 2.5, 0.95, 0.75, OakLeaf, 60).Fluff(0.47, 0.07, 300, 0.44, 0.32, 0.45),
        ["oak_hurt"] = m => m.Put(tree => tree
                .Trunk(Bark, 0.3, 2.4).Branch(0.75, 1.6, 2.4, Bark).Branch(-0.5, 1.9, 2.8, Bark).Melt(0.2, 0.05).Put(Notch, 0.06, 0.75, 0.24)
                .Ball(-0.45, 2.9, 0, 0.75, OakLeaf, 60).Ball(0.85, 2.6, 0.1, 0.5, OakLeaf, 60).Fluff(0.38, 0.1, 50, 0.48, 0.34), roll: -6),

        ["birch"] = m => m
            .Trunk(Birch, 0.17, 2.6).Melt(0.17, 0.04).Put(BirchMarks)
            .Ball(0.2, 2.7, 0.2, 0.78, BirchLeaf, 80).Ball(0, 3.6, 0, 0.95, BirchLeaf, 80).Ball(-0.25, 4.4, 0, 0.6, BirchLeaf, 80)
            .Fluff(0.44, 0.1, 170, 0.42, 0.29, 0.4),
        ["birch_hurt"] = m => m.Put(tree => tree
                .Trunk(Birch, 0.17, 3.2).Branch(0.45, 2.3, 3, Birch).Melt(0.15, 0.04).Put(BirchMarks).Put(Notch, 0, 0.7, 0.12, scale: 0.7)
                .Ball(-0.1, 3.5, 0, 0.6, BirchLeaf, 80).Fluff(0.34, 0.1, 40, 0.4, 0.28), roll: 7),

        ["fir"] = m => m
            .Trunk(Walnut, 0.22, 0.9).Melt(0.2, 0.04)
            .Whorl(0.55, 1.2, 1.3, FirLeaf, 20).Whorl(1.2, 1.08, 1.25, FirLeaf, 28).Whorl(1.85, 0.92, 1.15, FirLeaf, 38)
            .Whorl(2.5, 0.74, 1.05, FirLeaf, 48).Whorl(3.1, 0.54, 0.9, FirLeaf, 58).Whorl(3.65, 0.34, 0.8, Shade(FirLeaf, 1.08), 70),
        ["fir_hurt"] = m => m.Put(tree => tree
                .Trunk(Walnut, 0.22, 2.6).Melt(0.2, 0.04).Put(Notch, 0, 0.6, 0.16, scale: 0.8)
                .Whorl(1.9, 0.8, 1.05, FirLeaf, 45).Whorl(2.6, 0.58, 0.9, FirLeaf, 58).Whorl(3.2, 0.36, 0.8, FirLeaf, 70), roll: -5),

        ["apple"] = m => m
            .Trunk(Bark, 0.22, 1.3).Branch(0.5, 1, 1.7, Bark).Branch(-0.5, 1, 1.7, Bark).Melt(0.19, 0.05)
            .Ball(0, 2.35, 0, 0.95, AppleLeaf, 50).Ball(0.75, 2, 0.1, 0.65, AppleLeaf, 50).Ball(-0.75, 2.05, 0, 0.68, AppleLeaf, 50)
            .Fluff(0.4, 0.12, 150, 0.38, 0.28)
            .Around(6, 1.02, apple => apple.Bead(0, 2.2, 0, 0.15, Brick)).Around(4, 0.66, apple => apple.Bead(0, 3, 0.1, 0.15, Brick), 30),
        ["apple_hurt"] = m => m.Put(tree => tree
                .Trunk(Bark, 0.22, 1.5).Branch(0.6, 1, 1.8, Bark).Branch(-0.5, 1, 1.8, Bark).Melt(0.17, 0.05).Put(Notch, 0, 0.5, 0.17, scale: 0.8)
                .Ball(-0.5, 2, 0.1, 0.6, AppleLeaf, 50).Fluff(0.34, 0.1, 40, 0.42, 0.3), roll: 6),

        ["bush"] = m => m
            .Ball(0, 0.45, 0, 0.6, BushLeaf, 30).Ball(0.52, 0.32, 0.1, 0.42, BushLeaf, 30).Ball(-0.46, 0.35, 0.15, 0.46, BushLeaf, 30)
            .Fluff(0.28, 0.1, 56, 0.34, 0.26),
        ["rose_bush"] = m => m
            .Ball(0, 0.4, 0, 0.5, AppleLeaf, 30).Ball(0.35, 0.3, 0.1, 0.36, AppleLeaf, 30).Fluff(0.25, 0.1, 40, 0.28, 0.22)
            .Bloom(0, 0.42, 0, 0.57, 22, 0.12, Rose, Berry).Bloom(0.35, 0.32, 0.1, 0.42, 9, 0.11, Rose, White),
        ["hedge"] = m => m
            .Tube(-0.76, 0.36, 0, 0.76, 0.36, 0, 0.38, 0.38, Shade(HedgeLeaf, 0.85), 15)
            .Ball(-0.6, 0.72, 0.03, 0.43, HedgeLeaf, 20).Ball(0.02, 0.6, -0.04, 0.4, Shade(HedgeLeaf, 1.12), 20).Ball(0.58, 0.8, 0, 0.4, HedgeLeaf, 20)
            .Fluff(0.3, 0.04, 110, 0.26, 0.22, 0.4).Bloom(-0.6, 0.74, 0.03, 0.5, 4, 0.08, White, Rose).Bloom(0.58, 0.82, 0, 0.47, 3, 0.08, White, White),
        ["thicket"] = m => m
            .Ball(-0.75, 0.5, 0.1, 0.68, BushLeaf, 30).Ball(0.1, 0.4, -0.2, 0.55, AppleLeaf, 30).Ball(0.75, 0.55, 0.15, 0.62, AppleLeaf, 30).Ball(1.3, 0.3, -0.1, 0.42, BushLeaf, 30)
            .Fluff(0.32, 0.08, 110, 0.36, 0.27).Put(Breakables.Recipes["rock"], -0.2, -0.1, 0.5, yaw: 40, scale: 0.55).Put(Fern, 0.5, 0, 0.85),
        ["saplings"] = m => m
            .Put(Recipes!["fir"], -0.85, 0, 0.1, scale: 0.5).Put(Recipes["fir"], -0.05, 0, -0.15, yaw: 50, scale: 0.6).Put(Recipes["fir"], 0.8, 0, 0.1, yaw: 20, scale: 0.52),
        ["fern"] = Fern,
        ["stump"] = m => m
            .Turn(Bark, 9, 0.06, (0.42, 0), (0.28, 0.12), (0.26, 0.26), (0, 0.26)).Turn(Cut, 9, 0.01, (0.23, 0.25), (0.22, 0.28), (0, 0.28))
            .Turn(Pine, 9, 0, (0.14, 0.283), (0.11, 0.284)).Put(Mushroom, 0.38, 0, 0.2, scale: 0.6),
        ["bluebells"] = m => m.Put(Bluebells).Sway(),
        ["plume_grass"] = m => m.Around(7, 0.1, blade => blade.Beam(0, 0, 0, 0, 0.28, 0.26, Fixed(0x8DB95A), 0.07, 0.02, round: 0)),
        ["plumes"] = m => m.Around(5, 0.08, Plume).Put(inner => inner.Around(3, 0.03, Plume, first: 30), scale: 1.2),
        ["bloom"] = m => m.Around(5, 0.05, leaf => leaf.Beam(0, 0.02, 0, 0, 0.2, 0.34, Fixed(0x6FAE55), 0.18, 0.03, round: 0.01)),
        ["bloom_head"] = m => m.Beam(0, 0, 0, 0, 0.84, 0, Fixed(0x6FAE55), 0.05, round: 0).Put(Parts.Flower, 0, 0.92, 0, pitch: -90, scale: 0.7),
        ["reeds"] = m => m.Around(6, 0.16, reed => reed.Beam(0, 0, 0, 0.05, 1, 0.12, Rgb(0x9FB562), 0.05, round: 0)
                .Beam(0.05, 0.95, 0.12, 0.06, 1.25, 0.14, Walnut, 0.12)),
        ["lily"] = m => m.Turn(Rgb(0x7DB56A), 9, 0.02, (0.34, 0), (0.36, 0.04), (0, 0.04)).Put(Parts.Flower, 0.05, 0.1, 0, pitch: -90, scale: 0.3),
        ["mushrooms"] = m => m.Put(Mushroom).Put(Mushroom, 0.24, 0, 0.1, scale: 0.65).Put(Mushroom, -0.15, 0, 0.2, scale: 0.5),
    };

    /// <summary>
    /// The pale head starts at height 0.7, just below the stalk's end at 0.75, so no gap shows at
    /// the bend. It leans along +z, and Around turns each copy outward.
    /// </summary>
    private static void Plume(MeshBuilder m) => m
        .Beam(0, 0, 0, 0, 0.75, 0.18, Fixed(0xA9C06A), 0.035, round: 0).Beam(0, 0.7, 0.17, 0, 1.12, 0.34, Fixed(0xFBEBCB), 0.12, round: 0.05);

    /// <summary>
    /// Narrows to 0.7 of its radius at the top. Three roots start inside the foot and dip to -0.08,
    /// below the ground: with radius 0.3 they reach 0.48 out and thin from 0.165 to 0.09.
    /// </summary>
    private static MeshBuilder Trunk(this MeshBuilder m, uint bark, double radius, double height) => m
        .Tube(0, 0, 0, 0, height, 0, radius, radius * 0.7, bark)
        .Around(3, 0, root => root.Tube(0, 0.05, 0, 0, -0.08, radius * 1.6, radius * 0.55, radius * 0.3, bark), first: 60);

    /// <summary>
    /// Starts on the trunk's axis, so its thick end is hidden in the wood as long as "from" stays
    /// below the trunk's height. A negative x sends it to the other side.
    /// </summary>
    private static MeshBuilder Branch(this MeshBuilder m, double x, double from, double to, uint bark) => m.Tube(0, from, 0, x, to, 0.1, 0.12, 0.07, bark);

    /// <summary>Where the axe has been.</summary>
    private static void Notch(MeshBuilder m) => m.Block(0.4, 0.22, 0.16, Cut, roll: 12, round: 0.07).Block(0.3, 0.07, 0.19, Honey, 0, 0.07, roll: 12);

    private static void BirchMarks(MeshBuilder m)
    {
        // Marks sit at heights 0.6, 1.08 and 1.56, and x swings between -0.02 and 0.02. Each lies
        // 0.012 nearer the axis than the one below, because the trunk narrows upward; at one fixed
        // depth the upper ones would stand off the bark.
        for (var i = 0; i < 3; i++) m.Block(0.14, 0.05, 0.05, Dark, 0.04 * (i % 2) - 0.02, 0.6 + 0.48 * i, 0.14 - 0.012 * i, round: 0);
    }

    private static void Fern(MeshBuilder m) => m.Ball(0, 0.12, 0, 0.16, Rgb(0x78B05A), 20).Fluff(0.15, 0.02, 26, 0.6, 0.17, 1.1);

    /// <summary>A patch of them, low enough to be walked through.</summary>
    private static void Bluebells(MeshBuilder m)
    {
        m.Overgrowth(0, 0.06, 0, 1.5, 1.1);
        // Chance gives the same answer for the same numbers, so the patch looks alike on each
        // build. The second argument keeps the draws for distance and colour apart.
        for (var i = 0; i < 26; i++)
        {
            var color = Mix(Fixed(0x7F8FEA), Fixed(0xB9A2F2), (float)Parts.Chance(i, 2));
            // The inner Put moves a bell outward by up to 0.85 and tips it; the outer one then
            // swings it round the middle. Steps of 137.5 degrees, the golden angle, keep bells
            // from lining up in spokes: bell 3 stands at 412.5, which is 52.5.
            m.Put(one => one.Put(bell => bell.Turn(color, 5, 0, (0.075, 0), (0.045, 0.09), (0, 0.12)), y: 0.2, z: 0.85 * Parts.Chance(i, 1), pitch: 25), yaw: i * 137.5);
        }
    }

    /// <summary>
    /// Pairs given to Turn are distance from the axis, then height. The stem runs up to 0.22, past
    /// the cap's underside at 0.17, so the two stay joined at any scale.
    /// </summary>
    private static void Mushroom(MeshBuilder m) => m
        .Turn(Cream, 8, 0.03, (0.07, 0), (0.05, 0.2), (0.05, 0.22)).Turn(Brick, 9, 0.08, (0, 0.17), (0.2, 0.17), (0.15, 0.32), (0, 0.36))
        .Bead(0.07, 0.34, 0.05, 0.035, White).Bead(-0.08, 0.32, 0.06, 0.03, White);
}
