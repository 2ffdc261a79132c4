/*
 * Draws things to carry, pay with or find, each as a function that adds its shapes to a
 * MeshBuilder. The table gives them names, and some of the methods behind it are public, so that
 * other pieces can place a log or a plank without the table. Small private parts, such as a roll,
 * a jaw or a stack, are drawn once around their own origin and then placed several times. Riches
 * builds its heaps by calculation, with one Tower for each place in a square of three by three.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What one carries, pays with or finds. A little larger than life, so that it reads from above.</summary>
public static class Items
{
    /// <summary>
    /// The gem is three turned bands that share their rims, at radius 0.24 and 0.15, so each band
    /// has its own shade and no gap shows. "small_bale" looks up the bale in Yard only when it
    /// runs, and throws if that name is gone.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["hay"] = m => m.Tube(-0.2, 0.2, 0, 0.2, 0.2, 0, 0.2, 0.2, Palette.Hay).Fluff(0.14, 0.03, 60, 0.26, 0.05, 0.2),
        ["small_bale"] = m => m.Put(Yard.Recipes["hay_bale"], scale: 0.56),
        ["hay_bag"] = HayBag, ["bucket"] = Bucket, ["soap_bucket"] = SoapBucket, ["chips"] = Chips, ["soda"] = Soda, ["papers"] = Papers, ["saddle"] = Saddle, ["carrots"] = Carrots,
        ["saddle_basket"] = SaddleBasket,
        ["plank"] = Plank, ["wood"] = Log, ["wrench"] = Wrench, ["coins"] = Coins,
        ["coin"] = m => m.Put(Parts.Coin, y: 0.24, scale: 0.48),
        ["riches_1"] = m => Riches(m, 5, 3, 0), ["riches_2"] = m => Riches(m, 9, 6, 3), ["riches_3"] = m => Riches(m, 15, 11, 7),
        ["gem"] = m => m
            .Turn(Fixed(0xB566FF), 6, 0, (0, -0.04), (0.24, 0.25))
            .Turn(Fixed(0xCB8CFF), 6, 0, (0.24, 0.25), (0.15, 0.36))
            .Turn(Fixed(0xEBD2FF), 6, 0, (0.15, 0.36), (0, 0.36)),
        ["key"] = m => m.Put(key => key
                .Put(ring => ring.Turn(Gold, 12, 0.03, (0.1, 0), (0.2, 0), (0.2, 0.08), (0.1, 0.08), (0.1, 0)), y: 0.62, pitch: 90)
                .Block(0.09, 0.44, 0.08, Gold, z: 0.04).Block(0.16, 0.08, 0.08, Gold, 0.1, 0.03, 0.04).Block(0.13, 0.08, 0.08, Gold, 0.09, 0.15, 0.04), pitch: -20),
        ["star"] = m => m.Put(Parts.Star, scale: 1.1),
        ["horseshoe"] = m => m.Put(Parts.Horseshoe, y: 0.3, scale: 0.6, pitch: -20),
        ["apples"] = m => m
            .Turn(Oak, 10, 0.03, (0, 0), (0.2, 0), (0.26, 0.28), (0.22, 0.28), (0.2, 0.2), (0, 0.2))
            .Around(4, 0.12, apple => apple.Bead(0, 0.32, 0, 0.11, Brick)).Bead(0, 0.42, 0, 0.11, Sage),
    };

    /// <summary>Coins in nine towers, so many in the middle, at the sides and at the corners.</summary>
    private static void Riches(MeshBuilder m, int middle, int sides, int corners)
    {
        // Less than the 0.49 a tower is wide, so neighbours press into each other and the heap
        // looks like one.
        const double Apart = 0.42;
        for (var x = -1; x <= 1; x++)
            for (var z = -1; z <= 1; z++)
            {
                // The sum of the distances is 0 in the middle, 1 at the four sides and 2 at the
                // four corners. "riches_1" gives the corners 0 and so has only five towers.
                var coins = (Math.Abs(x) + Math.Abs(z)) switch { 0 => middle, 1 => sides, _ => corners };
                // Twice z never changes the remainder, so only the towers at x = 0 lose a coin:
                // with 5 and 3 the middle gets 4, the sides before and behind it 2, and those left
                // and right 3. The 3 keeps the sum from going below zero. The test comes before
                // the coin is taken off, so middle and sides need at least 2.
                if (coins > 0) Tower(m, x * Apart, z * Apart, coins - (x + 2 * z + 3) % 2);
            }
    }

    /// <summary>
    /// Draws a whole tower as one turned shape instead of many coins, and puts a single real coin
    /// on top.
    /// </summary>
    private static void Tower(MeshBuilder m, double x, double z, int coins)
    {
        const double Thick = 0.058, Edge = 0.245, Groove = 0.225;
        List<(double, double)> profile = [];
        // Three points a coin: in at the groove, out to the edge at a fifth of its thickness, and
        // along the edge to four fifths. The second coin starts at 0.058 and has its edge from
        // about 0.07 to 0.104. The next coin's groove, or the last point added below, brings the
        // line back in.
        for (var i = 0; i < coins; i++) profile.AddRange([(Groove, i * Thick), (Edge, (i + 0.2) * Thick), (Edge, (i + 0.8) * Thick)]);
        m.Put(tower => tower.Turn(Gold, 12, 0, [.. profile, (Groove, coins * Thick)]), x, 0, z);
        // The profile ends at the groove and leaves the top open, so this coin lies in the
        // uppermost place and covers it. Its turn depends on the count, 160 degrees for 4 coins
        // and 120 for 3, so that towers of different height do not show the same face.
        m.Put(Parts.Coin, x, (coins - 0.5) * Thick, z, yaw: 40 * coins, pitch: -90, scale: 0.48);
    }

    public static void HayBag(MeshBuilder m) => m
        .Tube(0, 0.18, 0, 0, 0.4, 0, 0.24, 0.17, Fixed(0xD8B48A)).Melt(0.13, 0.04).Put(Parts.Heart, 0, 0.27, 0.23, pitch: -8, scale: 0.2)
        .Ball(0, 0.58, 0, 0.15, Palette.Hay).Fluff(0.12, 0.03, 26, 0.16, 0.05, 0.25);

    public static void Bucket(MeshBuilder m) => Pail(m, Sky);

    /// <summary>
    /// The inner wall stops at 0.3, and the water at 0.33 hides that nothing is below. The water's
    /// radius of 0.2 is a little more than the wall's there, so its edge ends inside the wall. It
    /// returns the builder, so that SoapBucket can go on from it.
    /// </summary>
    private static MeshBuilder Pail(MeshBuilder m, uint color) => m
        .Turn(color, 12, 0.03, (0, 0), (0.17, 0), (0.24, 0.38), (0.2, 0.38), (0.18, 0.3)).Turn(Water, 12, 0, (0.2, 0.33), (0, 0.33))
        .Beam(-0.24, 0.36, 0, -0.15, 0.56, 0, Steel, 0.04, round: 0).Beam(0.24, 0.36, 0, 0.15, 0.56, 0, Steel, 0.04, round: 0)
        .Beam(-0.16, 0.56, 0, 0.16, 0.56, 0, Oak, 0.06);

    /// <summary>A pink bar looks out of the suds, so that nobody takes it for water.</summary>
    public static void SoapBucket(MeshBuilder m) => Pail(m, Steel)
        .Block(0.22, 0.36, 0.13, Fixed(0xFF9FBA), 0.05, 0.28, -0.02, roll: -20, round: 0.05)
        .Bead(-0.12, 0.38, 0.06, 0.1, White).Bead(0.1, 0.37, 0.13, 0.09, White).Bead(0.02, 0.37, -0.14, 0.09, White)
        .Bead(-0.09, 0.49, -0.05, 0.07, Fixed(0xBDE8FF)).Bead(-0.03, 0.38, 0.15, 0.07, Fixed(0xBDE8FF));

    /// <summary>
    /// The slices sit 0.01 deep in the front and the back of the bag, each turned to face outwards.
    /// </summary>
    public static void Chips(MeshBuilder m) => m
        .Block(0.42, 0.5, 0.2, Brick, y: 0.02, round: 0.09).Block(0.44, 0.07, 0.07, Gold, y: 0.49, round: 0).Block(0.44, 0.05, 0.07, Gold, round: 0)
        .Put(Slice, 0, 0.26, 0.09, pitch: 90).Put(Slice, 0, 0.26, -0.09, pitch: -90);

    /// <summary>A bunch that lies with its tips to the front.</summary>
    private static void Carrots(MeshBuilder m) => m
        .Put(Lying, -0.1, 0.07, yaw: 9).Put(Lying, 0.1, 0.07, yaw: -9).Put(Lying, 0, 0.07, 0.04).Put(Lying, 0.01, 0.18, 0.02, yaw: 4)
        .Block(0.34, 0.22, 0.06, Cream, 0, 0.03, -0.15, round: 0.02);

    /// <summary>
    /// Puts the tip in front at z = 0.24 and lays the carrot backwards, so that its crown ends near
    /// z = -0.19 and about 0.09 higher. The band of the bunch crosses there.
    /// </summary>
    private static void Lying(MeshBuilder m) => m.Put(Grooming.Carrot, 0, 0, 0.24, pitch: -78, scale: 1.7);

    private static void Slice(MeshBuilder m) => m
        .Turn(Cream, 14, 0, (0.16, 0), (0.15, 0.02), (0, 0.021))
        .Around(3, 0.055, crisp => crisp.Put(one => one.Turn(Honey, 9, 0, (0.075, 0), (0.07, 0.02), (0, 0.021)), y: 0.035, pitch: 14));

    public static void Soda(MeshBuilder m) => m
        .Turn(Cream, 10, 0, (0.11, 0), (0.16, 0.36)).Turn(Terracotta, 10, 0, (0.125, 0.1), (0.14, 0.1), (0.155, 0.24), (0.14, 0.25))
        .Turn(Sky, 10, 0.02, (0.17, 0.35), (0.17, 0.41), (0, 0.42)).Beam(0.02, 0.38, 0, 0.1, 0.62, 0, Brick, 0.05, round: 0);

    /// <summary>
    /// Two rolls of radius 0.13 stand side by side and just touch, and the third stands on both, at
    /// the height of one roll.
    /// </summary>
    public static void Papers(MeshBuilder m) => m.Pair(0.13, Roll).Put(Roll, y: 0.22);

    private static void Roll(MeshBuilder m) => m.Turn(White, 9, 0.03, (0.13, 0), (0.13, 0.22), (0.05, 0.22), (0.05, 0.14)).Turn(Oak, 9, 0, (0.055, 0.17), (0, 0.17));

    public static void Saddle(MeshBuilder m) => m
        .Tube(0, 0.33, -0.2, 0, 0.31, 0.14, 0.14, 0.13, Terracotta).Tube(0, 0.38, -0.26, 0, 0.42, -0.3, 0.12, 0.1, Terracotta)
        .Tube(-0.13, 0.47, -0.31, 0.13, 0.47, -0.31, 0.06, 0.06, Terracotta).Tube(0, 0.36, 0.2, 0, 0.5, 0.25, 0.07, 0.06, Walnut).Melt(0.09, 0.03)
        .Pair(0.2, flap => flap.Block(0.1, 0.36, 0.4, Walnut, 0, 0.06, roll: 20).Block(0.07, 0.12, 0.16, Gold, 0.1, round: 0));

    /// <summary>For what a rider carries behind his saddle. Its cushion sinks into the horse's round back, and its floor lies at the height 0.</summary>
    private static void SaddleBasket(MeshBuilder m) => m
        .Block(0.7, 0.36, 0.46, Denim, y: -0.38, z: 0.06, round: 0.14).Block(1.1, 0.05, 0.66, Walnut, y: -0.05, round: 0)
        .Pair(0.56, side => side.Block(0.05, 0.17, 0.7, Oak, y: -0.05, round: 0.02))
        .Block(1.1, 0.17, 0.05, Oak, y: -0.05, z: 0.33, round: 0.02).Block(1.1, 0.17, 0.05, Oak, y: -0.05, z: -0.33, round: 0.02);

    public static void Plank(MeshBuilder m) => m.Block(0.24, 0.08, 1.1, Cut, -0.06, 0, 0.02).Block(0.24, 0.08, 1.1, Pine, 0.05, 0.08, -0.02, yaw: 5);

    /// <summary>
    /// Turned upright around its middle, then laid along z and lifted by its radius of 0.17, so
    /// that it rests on the ground at any scale. Its cut ends stand 0.005 or more beyond the bark.
    /// </summary>
    public static void Log(MeshBuilder m) => m.Put(log => log
            .Turn(Bark, 8, 0.05, (0, -0.42), (0.17, -0.42), (0.17, 0.42), (0, 0.42)).Turn(Cut, 8, 0, (0.13, 0.425), (0, 0.43))
            .Turn(Cut, 8, 0, (0, -0.43), (0.13, -0.425)), y: 0.17, pitch: 90);

    public static void Wrench(MeshBuilder m) => m.Put(tool => tool.Block(0.12, 0.45, 0.09, Steel, y: 0.1).Put(Jaw, 0, 0.62, -0.05, pitch: 90)
            .Put(Jaw, 0, 0.1, -0.05, pitch: 90, scale: 0.8), roll: 20);

    /// <summary>
    /// The profile ends where it began, which makes a closed ring with a hole of radius 0.07. Six
    /// sides give it the look of a nut.
    /// </summary>
    private static void Jaw(MeshBuilder m) => m.Turn(Steel, 6, 0.02, (0.07, 0), (0.17, 0), (0.17, 0.1), (0.07, 0.1), (0.07, 0));

    public static void Coins(MeshBuilder m) => m
        .Put(Stack, -0.14, 0, 0.02).Put(Stack, 0.15, 0, -0.05, yaw: 40).Put(Parts.Coin, 0.02, 0.04, 0.26, pitch: -80, scale: 0.3)
        .Put(Parts.Coin, -0.3, 0.12, 0.22, pitch: -30, yaw: -30, scale: 0.3);

    private static void Stack(MeshBuilder m) => m.Turn(Honey, 10, 0.02, (0.14, 0), (0.14, 0.22), (0, 0.22)).Turn(Gold, 10, 0, (0.147, 0.05), (0.147, 0.1))
        .Turn(Gold, 10, 0, (0.147, 0.15), (0.147, 0.19)).Turn(Gold, 8, 0, (0.1, 0.22), (0, 0.23));
}
