/*
 * Draws roofs, windows, wheels, signs and emblems into a MeshBuilder for the piece recipes to use.
 * The extension methods take measures and return the builder, so that calls can be chained; the
 * void methods have the form of a Recipe and can be handed straight to Put or Sign. Roof draws two
 * halves through Slope, which lays the rows from the ridge downward and has Shingles fill each
 * one. Chance gives Shingles and RottenRoof their irregularity, and repeats it whenever the mesh
 * is made again.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>Parts that several recipes share.</summary>
public static class Parts
{
    /// <summary>Between 0 and 1 as if by chance, but always the same for the same two numbers.</summary>
    public static double Chance(double one, double other) => Math.Abs(Math.Sin(one * 91.7 + other * 37.3) * 437.5 % 1);

    /// <summary>A gable roof whose ridge runs from left to right at the height 0; its rows of shingles flatten toward the eaves.</summary>
    public static MeshBuilder Roof(this MeshBuilder m, double width, double depth, double rise, uint color, double x = 0, double y = 0, double z = 0, int rows = 5)
        => m.Put(roof => roof
            .Put(half => Slope(half, width, depth / 2, rise, color, rows))
            .Put(half => Slope(half, width, depth / 2, rise, color, rows), yaw: 180)
            .Block(width + 0.12, 0.2, 0.42, Shade(color, 0.88), y: -0.06, round: 0.09), x, y, z);

    /// <summary>
    /// Draws one half of a roof, from the ridge at the origin down toward +z; depth is that of this
    /// half alone. Roof gets the other half by turning the same thing by 180 degrees.
    /// </summary>
    private static void Slope(MeshBuilder m, double width, double depth, double rise, uint color, int rows)
    {
        // The rows asked for are a minimum, raised on long slopes. A depth of 3 and a rise of 4
        // make a slope of 5, and 5 / 0.62 gives 8 rows instead of 5. There must be at least 2,
        // since the angle below divides by rows - 1.
        rows = Math.Max(rows, (int)(Math.Sqrt(depth * depth + rise * rise) / 0.62));
        // In that example each row is 5 / 8 = 0.625 long. The last two values hold where the upper
        // edge of the next row lies.
        double slope = Math.Atan2(rise, depth), length = depth / Math.Cos(slope) / rows, down = 0, along = 0;
        for (var row = 0; row < rows; row++)
        {
            // The factor falls from 1.14 at the ridge to 0.84 at the eaves. It averages 0.99, so
            // the bent roof still ends close to the wanted rise and depth.
            var angle = slope * (1.14 - 0.3 * row / (rows - 1));
            // A for loop has one variable for all its rounds; the copy gives each lambda its own
            // row number.
            var line = row;
            // The row is placed by its middle, half a length below its upper edge, so the sums may
            // grow only after this. 57.3 turns radians into degrees.
            m.Put(course => Shingles(course, width, length, color, line), 0, -down - Math.Sin(angle) * length / 2, along + Math.Cos(angle) * length / 2, pitch: angle * 57.3);
            down += Math.Sin(angle) * length;
            along += Math.Cos(angle) * length;
        }
        m.Block(width + 0.2, 0.16, 0.1, Cream, 0, -down - 0.2, along + 0.04, round: 0.03); // the eaves
    }

    /// <summary>One row of them on its boards, with a light board at each end. No two have quite the same colour, and moss grows in patches.</summary>
    private static void Shingles(MeshBuilder m, double width, double length, uint color, int row)
    {
        // Longer than the row, so that the boards of neighbouring rows overlap where the angle
        // changes.
        m.Block(width, 0.12, length * 1.1, Shade(color, 0.6), y: -0.14, round: 0).Pair(width / 2, verge => verge.Block(0.16, 0.26, length * 1.12, Cream, y: -0.13, round: 0));
        // Rounded down, so shingles are at least 0.55 wide unless the roof is narrower than 1.1: a
        // width of 6 gives 10 of 0.6.
        var count = Math.Max(2, (int)(width / 0.55));
        var wide = width / count;
        // Odd rows start half a shingle further left, so that the joints do not line up. The 0.01
        // catches rounding in the repeated sum, which could otherwise add a last shingle of almost
        // no width.
        for (var left = -width / 2 - wide / 2 * (row & 1); left < width / 2 - 0.01; left += wide)
        {
            // Cuts the shingles at both edges. At a width of 6, the first in an odd row would run
            // from -3.3 to -2.7 and keeps only the part from -3.
            var (from, to) = (Math.Max(left, -width / 2), Math.Min(left + wide, width / 2));
            var chance = Chance(left, row);
            // Slow waves over place and row give neighbours similar values, which makes patches;
            // the small share of chance frays their edges.
            var moss = Math.Sin(left * 0.9 + 1 + 2 * Math.Sin(row * 0.8)) * Math.Sin(row * 0.55 + left * 0.3) + 0.3 * chance;
            var tone = Shade(chance > 0.93 ? Mix(color, Terracotta, 0.5f) : color, 0.9 + 0.24 * chance);
            // Moss shows above 0.72 and is held at three quarters from 0.97 on; a value of 0.8
            // mixes in 0.24. The 0.035 left free lets the darker board show as a joint.
            m.Block(to - from - 0.035, 0.06, length * (1.12 + 0.14 * chance), Mix(tone, Moss, (float)Math.Clamp((moss - 0.72) * 3, 0, 0.75)), (from + to) / 2, 0.03, 0.04, pitch: -8, round: 0);
        }
    }

    /// <summary>What is left of a flat roof: its battens, and some loose shingles under moss.</summary>
    public static MeshBuilder RottenRoof(this MeshBuilder m, double width, double depth)
    {
        const int Rows = 3, InRow = 5;
        double wide = width / InRow, deep = depth / Rows;
        m.Block(width - 0.3, 0.03, depth - 0.3, Dark, y: -0.04, round: 0);
        for (var row = 0; row < Rows; row++)
        {
            // The middle of the row: at a depth of 1.2 the three lie at -0.4, 0 and 0.4.
            var z = (row + 0.5) * deep - depth / 2;
            m.Block(width, 0.06, 0.09, Weathered, z: z, round: 0);
            for (var i = 0; i < InRow; i++)
            {
                // The width goes into the number, so roofs of different widths get different
                // holes, while two of the same width are alike.
                var chance = Chance(i + width, row);
                if (chance < 0.22) continue; // the wind took it
                var tone = chance > 0.8 ? Moss : Mix(Brick, Weathered, (float)chance);
                m.Block(wide - 0.04, 0.04, deep, tone, (i + 0.5) * wide - width / 2, 0.08, z, yaw: 24 * chance - 14, pitch: -8, round: 0);
            }
        }
        return m;
    }

    /// <summary>A wall with a gable, standing in x and y.</summary>
    public static MeshBuilder Gable(this MeshBuilder m, double width, double height, double rise, uint color, double z = 0, double thickness = 0.2)
        => m.Put(wall => wall.Plate(color, thickness, 0.04, (-width / 2, 0), (-width / 2, height), (0, height + rise), (width / 2, height), (width / 2, 0)), z: z);

    /// <summary>Stripes of cloth that slope down toward +z.</summary>
    public static MeshBuilder Awning(this MeshBuilder m, double width, double depth, double drop, uint one, uint other, double y = 0, double z = 0, int stripes = 7)
        => m.Put(cloth =>
        {
            // The cloth is as long as the slope, not as the depth: a drop of 0.5 over a depth of
            // 1.2 needs 1.3.
            double angle = Math.Atan2(drop, depth) * 57.3, length = Math.Sqrt(drop * drop + depth * depth), wide = width / stripes;
            // The second block is the edge that hangs down in front, in the colour of its stripe.
            // An odd number of stripes gives both ends the same colour.
            for (var i = 0; i < stripes; i++)
                cloth.Block(wide, 0.09, length, i % 2 == 0 ? one : other, (i + 0.5) * wide - width / 2, -drop / 2 - 0.05, depth / 2, pitch: angle, round: 0)
            .Block(wide, 0.24, 0.08, i % 2 == 0 ? one : other, (i + 0.5) * wide - width / 2, -drop - 0.2, depth, round: 0.04);
        }, y: y, z: z);

    /// <summary>Round striped cloth on a pole, easy to find from above.</summary>
    public static MeshBuilder Parasol(this MeshBuilder m, double x, double z, uint color, double radius) => m.Put(shade => shade
            .Turn(Stone, 8, 0.04, (0.28, 0), (0.22, 0.14), (0, 0.14))
            .Block(0.09, 2.5, 0.09, Oak).Bead(0, 2.64, 0, 0.1, Honey)
            .Around(5, 0, part => part.Wedge(color, radius, 2.1, 2.6, 0, 36).Wedge(Cream, radius, 2.1, 2.6, 36, 36)), x, 0, z);

    /// <summary>
    /// Frame, pane and bars each come 0.03 further forward than the one before, so that none is
    /// hidden and no two fronts share a plane.
    /// </summary>
    public static MeshBuilder Window(this MeshBuilder m, double x, double y, double z) => m.Put(window => window
            .Block(1.1, 1.1, 0.14, Cream, y: -0.1)
            .Block(0.88, 0.9, 0.1, Fixed(0x6E7F94), z: 0.05, round: 0)
            .Block(0.07, 0.88, 0.1, Cream, y: 0.01, z: 0.08, round: 0).Block(0.86, 0.07, 0.1, Cream, y: 0.45, z: 0.08, round: 0)
            .Put(Flowers, 0, -0.32, 0.22, scale: 0.8), x, y, z);

    /// <summary>A long box with flowers in it.</summary>
    public static void Flowers(MeshBuilder m)
    {
        m.Block(1.3, 0.26, 0.3, Oak);
        for (var i = 0; i < 5; i++) m.Ball(-0.5 + 0.25 * i, 0.3, i % 2 * 0.08, 0.17, Moss, 30);
        m.Fluff(0.17, 0.05, 30, 0.17, 0.13);
        // Uses the same zigzag in z as the leaves above, so each bloom sits on its own tuft.
        for (var i = 0; i < 5; i++) m.Bloom(-0.52 + 0.26 * i, 0.32, i % 2 * 0.08, 0.2, 4, 0.1, i % 2 == 0 ? Berry : White, Rose);
    }

    /// <summary>A round bed of straw, two metres across.</summary>
    public static void Straw(MeshBuilder m) => m
        .Turn(Shade(Palette.Straw, 0.86), 11, 0.06, (0.74, 0), (0.55, 0.08), (0, 0.13))
        .Litter(330, static (turn, reach) =>
        {
            var (sin, cos) = Math.SinCos(turn * 2 * Math.PI);
            // The sine makes three bulges, so the edge wavers between 0.86 and 1.14 instead of
            // being a plain circle.
            var far = Math.Pow(reach, 0.6) * (1 + 0.14 * Math.Sin(turn * 6 * Math.PI));
            // Heaped to 0.17 in the middle and 0.05 high from a distance of 1 outward. Without the
            // Max, straws in the bulges would sink further.
            return new((float)(far * sin), (float)(0.05 + 0.12 * Math.Max(0, 1 - far * far)), (float)(far * cos));
        });

    /// <summary>A door of boards, 1 m wide and 2 m high, hinged at x = 0.</summary>
    public static void Door(MeshBuilder m) => m
        .Block(1, 2, 0.1, Walnut, 0.5)
        .Block(0.9, 0.16, 0.14, Cream, 0.5, 0.3, round: 0).Block(0.9, 0.16, 0.14, Cream, 0.5, 1.55, round: 0)
        .Beam(0.12, 0.42, 0.03, 0.88, 1.6, 0.03, Cream, 0.14, round: 0).Bead(0.87, 1, 0.1, 0.06, Gold);

    /// <summary>
    /// The shackle starts at 0.3, inside the 0.36 high body, and its top bar is as wide as both
    /// sides together with the space between them: 2 * 0.12 + 0.08 = 0.32.
    /// </summary>
    public static void Lock(MeshBuilder m) => m
        .Block(0.42, 0.36, 0.16, Gold).Block(0.08, 0.14, 0.05, Dark, 0, 0.1, 0.08, round: 0).Pair(0.12, side => side.Block(0.08, 0.3, 0.08, Steel, y: 0.3))
        .Block(0.32, 0.08, 0.08, Steel, y: 0.56);

    /// <summary>
    /// Built lying flat, then rolled upright and lifted by its radius of 0.55 to stand on the
    /// ground. The rim's outline returns to its first point, which makes it a ring. Three bars
    /// through the middle look like six spokes, and their ends reach into the rim.
    /// </summary>
    public static void Wheel(MeshBuilder m) => m.Put(wheel => wheel
            .Turn(Walnut, 14, 0.03, (0.42, -0.07), (0.55, -0.07), (0.55, 0.07), (0.42, 0.07), (0.42, -0.07))
            .Turn(Iron, 8, 0.03, (0, -0.13), (0.11, -0.13), (0.11, 0.13), (0, 0.13))
            .Around(3, 0, spoke => spoke.Block(0.09, 0.07, 0.9, Oak, y: -0.04, round: 0), first: 10), 0, 0.55, 0, roll: 90);

    /// <summary>A post with a board that leans back, so that it can be read from above. The emblem stands on the board.</summary>
    public static Recipe Sign(Recipe emblem, uint board) => m => m
        .Turn(Stone, 8, 0.05, (0.26, 0), (0.2, 0.16), (0, 0.16)).Block(0.16, 1.5, 0.16, Oak)
        .Put(plate => plate
            .Block(1.1, 0.95, 0.12, Oak, y: -0.48, round: 0.06)
            .Block(0.94, 0.79, 0.1, board, y: -0.4, z: 0.04, round: 0.04)
            .Put(emblem, z: 0.12, scale: 0.62), 0, 1.55, 0.1, pitch: -32);

    // Emblems: one metre high, flat, looking along +z.

    public static void Coin(MeshBuilder m) => m.Put(disc => disc
            .Turn(Gold, 14, 0.04, (0.5, 0), (0.5, 0.12), (0.38, 0.12), (0.36, 0.08)).Turn(Honey, 14, 0, (0.36, 0.08), (0, 0.08))
            .Turn(Gold, 5, 0.03, (0.22, 0.08), (0.2, 0.13), (0, 0.13)), pitch: 90);

    /// <summary>
    /// The outline runs clockwise as seen from +z, as do those of the other plates here; keep that
    /// direction when changing points.
    /// </summary>
    public static void Heart(MeshBuilder m) => m.Plate(Rose, 0.14, 0.05,
        (0, -0.46), (-0.42, -0.05), (-0.48, 0.2), (-0.36, 0.4), (-0.16, 0.4), (0, 0.24), (0.16, 0.4), (0.36, 0.4), (0.48, 0.2), (0.42, -0.05));

    public static void Drop(MeshBuilder m) => m.Plate(Sky, 0.14, 0.05,
        (0, 0.5), (0.16, 0.18), (0.32, -0.08), (0.32, -0.3), (0.18, -0.46), (0, -0.5), (-0.18, -0.46), (-0.32, -0.3), (-0.32, -0.08), (-0.16, 0.18));

    public static void Star(MeshBuilder m) => m.Plate(Gold, 0.14, 0.04,
        (0, 0.52), (0.15, 0.2), (0.49, 0.16), (0.24, -0.08), (0.31, -0.42), (0, -0.25), (-0.31, -0.42), (-0.24, -0.08), (-0.49, 0.16), (-0.15, 0.2));

    public static void Fir(MeshBuilder m) => m
        .Plate(Moss, 0.14, 0.04, (0, 0.5), (0.3, 0.08), (0.18, 0.08), (0.42, -0.32), (-0.42, -0.32), (-0.18, 0.08), (-0.3, 0.08))
        .Block(0.16, 0.2, 0.12, Walnut, y: -0.5);

    /// <summary>
    /// Around sets the petals in a ring lying flat, so the pitch turns them to face +z.
    /// </summary>
    public static void Flower(MeshBuilder m) => m
        .Put(petals => petals.Around(5, 0.27, petal => petal.Ball(0, 0, 0, 0.19, Rose)), pitch: 90).Melt(0.14, 0.02)
        .Bead(0, 0, 0.12, 0.16, Gold);

    /// <summary>Golden, so that it is seen on light boards too, with its heels and nail holes.</summary>
    public static void Horseshoe(MeshBuilder m)
    {
        const int Steps = 12;
        static (double X, double Y) Bend(int step, double radius)
        {
            // Runs from -2.4 to 2.4 radians with 0 at the top, which leaves about 85 degrees open
            // below. Step 6 of 12 gives (0, radius). The 2.0 keeps the division from being done in
            // whole numbers.
            var (sin, cos) = Math.SinCos((2.0 * step / Steps - 1) * 2.4);
            return (0.9 * radius * sin, radius * cos);
        }

        // Each piece ends on the very points where the next begins, so the bow has no cracks.
        for (var i = 0; i < Steps; i++) m.Plate(Honey, 0.14, 0, Bend(i, 0.5), Bend(i + 1, 0.5), Bend(i + 1, 0.28), Bend(i, 0.28));
        // Six holes at the odd steps, midway between the radii 0.28 and 0.5. A block is placed by
        // its lower edge, hence half its height is taken off, and it is deeper than the plate so
        // that it shows.
        for (var i = 1; i < Steps; i += 2) m.Block(0.06, 0.06, 0.16, Walnut, Bend(i, 0.39).X, Bend(i, 0.39).Y - 0.03, round: 0);
        m.Pair(0.27, heel => heel.Block(0.27, 0.16, 0.17, Gold, y: -0.42, round: 0.03));
    }
}
