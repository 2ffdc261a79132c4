/*
 * Builds houses, barn parts and a pen by running a named recipe on a MeshBuilder, which receives
 * all the shapes. Closed houses start from one shared body of walls, timbers, gables and roof, and
 * doors, windows and plants are then set against its faces, so their offsets depend on the sizes
 * given to that body. Some structures are split over several recipes that share one origin and
 * have to agree in their measures. The small helpers draw around their own origin and are placed
 * by Put, Pair or Around.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>Houses and what belongs to them. Their fronts look along +z.</summary>
public static class Buildings
{
    /// <summary>
    /// Shared by three steps that must agree. House stops its body this far behind the front, two
    /// blocks fill the space beside the window again, and HorsesWindow sets its back panel at the
    /// same depth. The blocks end at x = 0.09 and begin again at 1.71; the window's posts, around
    /// 0.9, cover 0.05 to 1.75 and so hide both edges.
    /// </summary>
    private const double Inside = 1.4; // metres of room behind the window of the old stable

    /// <summary>
    /// Numbers that belong together sit in different recipes. The barn's side walls end at 0.1 + 2
    /// = 2.1, where those of barn_top begin, both at x = 6.85. The pen has nine sides at 3.15 from
    /// its middle, so a side is 2 * 3.15 * tan 20° = 2.29 long, which is the length of PenFence's
    /// rails; without leaves one side out. stable_box also looks up feeder_1 in Washing when it is
    /// run, and fails if that key is gone.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["stable"] = m => m
            .House(12, 3.1, 7, 2.9, Cream, Terracotta).Put(StableFloor, y: 0.34).Put(Dormer, 0, 3.5, 2.5).Around(2, 6, StableEnd, 90)
            .Put(Dormer, -3.2, 3.5, -2.5, yaw: 180, scale: 0.9).Put(Dormer, 3.2, 3.5, -2.5, yaw: 180, scale: 0.9)
            .Put(slope => slope.Overgrowth(0, 0.25, 0, 2.6, 3.2, Rose), 5, 3.85, 2.5, pitch: 34).Put(slope => slope.Overgrowth(0, 0.25, 0, 2, 2.4, Berry), -5.3, 3.6, 2.9, pitch: 32)
            .Pair(6, side => side.Block(0.36, 2.7, 0.36, Oak, 0, 0.1, 3.5).Block(0.36, 2.7, 0.36, Oak, 0, 0.1, -3.5))
            .Block(3, 2.9, 0.2, Oak, 0, 0.1, 3.5).Put(DoorLeaf, -0.66, 0.1, 3.62).Put(DoorLeaf, 0.66, 0.1, 3.62)
            .Put(HalfDoor, -3.6, 0.1, 3.51).Put(HalfDoor, 3.6, 0.1, 3.51).Put(Carpentry.StormLamp, -1.9, 2.6, 3.8).Put(Carpentry.StormLamp, 1.9, 2.6, 3.8)
            .Boards(12, 1, Terracotta, y: 0.25, z: 3.49).Creeper(-5.3, 1.5, 3.62, 1.3, 2.8, Rose).Creeper(5.3, 1.5, 3.62, 1.3, 2.8, Berry)
            .Bridle(-2.3, 1.9, 3.6, Cocoa).Rosette(2.3, 1.7, 3.6, Denim, 0.8).Put(Carpentry.Broom, 2.55, 0.1, 3.55),

        // The barn stays open while the player is inside; the top closes it. Its back wall is in Barn.cs.
        ["barn"] = m => m
            .Put(BarnHall.Floor)
            .Pair(6.85, side => side.Put(wall => wall.BoardedWall(10.8, 2, y: 0.1), yaw: 90).Block(0.42, 0.14, 10.9, Cream, y: 2.06))
            .Block(0.4, 1.3, 0.4, Cream, -2.3, 0.1, 5.35).Block(0.4, 1.3, 0.4, Cream, 2.3, 0.1, 5.35),
        ["barn_front"] = BarnFront, // on each side of the door; a piece of its own, since a horse leaps over it
        ["barn_top"] = m => m
            .Put(front => front.Pair(4.68, half => half.BoardedWall(4.56, 2.65, y: 0.55)).Pair(2.3, post => post.Block(0.4, 2.1, 0.4, Cream, y: 1.4)), z: 5.35)
            .Pair(6.85, side => side.Put(wall => wall.BoardedWall(10.8, 1.5, y: 2.1), yaw: 90))
            .Put(ends => ends.Gable(10.4, 0.1, 3, Brick, 6.85, 0.26).Gable(10.4, 0.1, 3, Brick, -6.85, 0.26), 0, 3.5, yaw: 90)
            .Roof(15.2, 12.2, 4.2, Plum, y: 7.3, rows: 7)
            .Put(porch => porch.Gable(5, 0.2, 1.9, Cream).Put(Parts.Horseshoe, 0, 0.9, 0.2, scale: 1.4), 0, 3.5, 5.5)
            .Put(porch => porch.Roof(3.4, 5.6, 2.3, Plum, rows: 4), 0, 6, 4.3, yaw: 90),

        ["stable_box"] = m => m
            .Planking(3.2, 3.4, Walnut).Put(Parts.Straw, -0.1, 0, 0.1, scale: 1.4).Boards(3.3, 2.5, Pine, z: -1.65).Put(Washing.Recipes["feeder_1"], 0.6, 0, -1.2, scale: 0.8)
            .Pair(1.6, side => side.Put(wall => wall.Boards(3.3, 1.5, Pine), yaw: 90).Block(0.24, 0.12, 3.4, Cream, y: 1.48))
            .Roof(3.3, 1.5, 0.5, Terracotta, y: 3.1, z: -1.5, rows: 2).Bridle(-1, 2, -1.55, Cocoa)
            .Put(front => front.Pair(1.6, post => post.Block(0.22, 1.8, 0.22, Oak).Bead(0, 1.86, 0, 0.13, Honey))
                .Boards(1.5, 1.1, Pine, 0.8, 0.12).Boards(1.45, 1.1, Terracotta, -0.8, 0.12).Block(3.1, 0.1, 0.2, Cream, y: 1.2)
                .Beam(-1.42, 0.25, 0.07, -0.18, 1.1, 0.07, Cream, 0.12).Put(Parts.Horseshoe, 0.8, 0.72, 0.1, scale: 0.5), z: 1.65),
        ["breeding_spot"] = m => m.Put(HeartBed).Around(9, 3.15, PenFence, 300, without: 1),
        ["heart_arch"] = HeartArch, // a piece of its own: it fades for whoever is behind it, and the pen stays

        ["old_stable"] = m => m
            .House(4.6, 2.7, 3.4, 1.9, Cream, Plum, 4, hollow: Inside).Put(HorsesWindow, 0.9, 0.1, 1.7)
            .Block(2.39, 2.7, Inside, Cream, -1.105, 0.1, 1.7 - Inside / 2, round: 0).Block(0.59, 2.7, Inside, Cream, 2.005, 0.1, 1.7 - Inside / 2, round: 0)
            .Put(Carpentry.StormLamp, -0.4, 2.4, 1.95).Creeper(2.05, 1.5, 1.82, 0.7, 2.4, White).Put(Parts.Horseshoe, -1.25, 1.75, 1.8, scale: 0.8)
            .Put(Parts.Flowers, -1.25, 0.25, 2, scale: 0.9),
        ["coach_house"] = m => m // its gable is open, so that the coach is seen from above
            .Planking(6.4, 4.2, Weathered).Boards(6.2, 3, Sage, z: -2).Put(back => back.Gable(6.2, 0.1, 1.9, Cream, -2), y: 2.95)
            .Pair(3.1, side => side.Put(wall => wall.Boards(3.9, 2.9, Sage), yaw: 90).Block(0.32, 3.1, 0.32, White, 0, 0, 2).Block(0.32, 3.1, 0.32, White, 0, 0, -2)
                .Block(0.26, 0.2, 4.2, White, y: 2.88))
            .Put(roof => roof.Roof(2.9, 7.2, 2.2, Terracotta, rows: 4), 0, 5.1, -0.9, yaw: 90)
            .Put(truss => truss.Pair(0, half => half.Beam(3.3, 2.95, 0, 0, 4.85, 0, White, 0.22)), z: 2)
            .Creeper(-3.1, 1.7, 2.2, 0.8, 3.2, Rose).Creeper(3.1, 1.7, 2.2, 0.8, 3.2, Berry).Creeper(-2, 3.7, 2.15, 1.8, 0.9, Rose).Creeper(2, 3.7, 2.15, 1.8, 0.9, Berry)
            .Put(Parts.Flower, 0, 4.7, 2.25, pitch: -25, scale: 1.1),
        ["gatehouse"] = m => m.Put(body => body.House(2.8, 2.7, 3.2, 2, Cream, Moss, 4), yaw: 90).Put(Parts.Door, -1.1, 0.12, 1.45).Window(0.75, 1, 1.42)
            .Put(Parts.Horseshoe, 0, 3.25, 1.5, scale: 0.7).Creeper(-1.45, 1.6, 1.5, 0.6, 2.8, Rose).Block(0.55, 1.6, 0.55, Brick, 0.8, 3.3, -0.5).Block(0.7, 0.14, 0.7, Stone, 0.8, 4.9, -0.5),
        ["cottage"] = m => m
            .House(5.5, 2.7, 4.5, 2.4, Cream, Sage, 4).Block(0.7, 2.2, 0.7, Stone, 1.7, 3.4, -0.8)
            .Put(Parts.Door, -0.5, 0.14, 2.28).Window(-1.7, 1, 2.25).Window(1.7, 1, 2.25).Creeper(-0.9, 1.6, 2.36, 0.5, 2.6, White).Put(Carpentry.StormLamp, 0.85, 2.3, 2.5),
    };

    /// <param name="hollow">So many metres behind the front are left open, for a front that one can look into.</param>
    private static MeshBuilder House(this MeshBuilder m, double width, double height, double depth, double rise, uint wall, uint roof,
        int rows = 5, double hollow = 0) => m
        .Block(width + 0.4, 0.3, depth + 0.4, Stone).Block(width, height, depth - hollow, wall, y: 0.1, z: -hollow / 2, round: 0.08)
        .Around(2, 0, side => side.Timbers(width, height, depth / 2, Oak)).Around(2, 0, end => end.Timbers(depth, height + 0.1, width / 2, Oak), 90)
        .Put(ends => ends.Around(2, width / 2 - 0.15, end => end.Gable(depth - 0.2, 0.1, rise * 0.78, wall), 90), y: height)
        .Roof(width + 0.9, depth + 0.9, rise, roof, y: height + rise * 0.92, rows: rows);

    /// <summary>Seen from behind the stables, whose walls fade there.</summary>
    private static void StableFloor(MeshBuilder m) => m
        .Planking(11.8, 6.8, Walnut, y: 0)
        .Put(Parts.Straw, 4.2, 0, -1.6, scale: 0.8).Put(Parts.Straw, 1.3, 0, -1.9, yaw: 80, scale: 0.7).Put(Parts.Straw, -1.6, 0, -1.5, yaw: 140, scale: 0.8)
        .Put(Parts.Straw, -4.3, 0, -1.8, yaw: 60, scale: 0.7);

    /// <summary>So low that the pads behind it are seen.</summary>
    private static void BarnFront(MeshBuilder m) => m.BoardedWall(4.6, 0.42, y: 0.1).Block(4.8, 0.14, 0.42, Cream, y: 0.5);

    /// <summary>
    /// The brace runs from 0.25 to 2.4, just between the two cream bands. Both leaves of the stable
    /// are put, not mirrored, so their braces slant the same way. At x = -0.66 and 0.66 they leave
    /// a gap of 0.07.
    /// </summary>
    private static void DoorLeaf(MeshBuilder m) => m
        .Block(1.25, 2.6, 0.14, Walnut).Block(1.2, 0.18, 0.2, Cream, y: 0.05, round: 0).Block(1.2, 0.18, 0.2, Cream, y: 2.4, round: 0)
        .Beam(-0.5, 0.25, 0.05, 0.5, 2.4, 0.05, Cream, 0.16, round: 0);

    /// <summary>
    /// Solid throughout: the dark panel only looks like an opening. Its front is at 0.05 + 0.06 =
    /// 0.11, before the oak's 0.08, or the oak would hide it.
    /// </summary>
    private static void HalfDoor(MeshBuilder m) => m
        .Block(1.7, 2.5, 0.16, Oak).Block(1.4, 1.1, 0.12, Dark, y: 1.2, z: 0.05, round: 0).Put(LowerHalf);

    /// <summary>
    /// Shared by HalfDoor and HorsesWindow, so a change shows in both. Its top, at 0.08 + 1.15 =
    /// 1.23, covers the lower edge of HalfDoor's dark panel at 1.2.
    /// </summary>
    private static void LowerHalf(MeshBuilder m) => m.Block(1.4, 1.15, 0.18, Walnut, y: 0.08, z: 0.06).Beam(-0.6, 0.2, 0.12, 0.6, 1.1, 0.12, Cream, 0.12);

    /// <summary>A half door with room behind it, so that a horse can stand there and lay its neck over the lower half.</summary>
    private static void HorsesWindow(MeshBuilder m) => m
        .Pair(0.77, side => side.Block(0.16, 2.5, 0.16, Oak)).Block(1.7, 0.2, 0.16, Oak, y: 2.3)
        .Put(room => room.Pair(0.75, side => side.Block(0.1, 2.7, Inside, Dark, round: 0)).Block(1.5, 0.4, Inside, Dark, y: 2.32, round: 0), z: -Inside / 2)
        .Block(1.5, 2.6, 0.1, Dark, z: -Inside, round: 0)
        .Put(LowerHalf);

    /// <summary>
    /// The yaw of 90 makes the ridge run from front to back, so the roof's 2.8 lies across the
    /// front and overhangs the 2.2 gable by 0.3 on each side.
    /// </summary>
    private static void Dormer(MeshBuilder m) => m.Gable(2.2, 1, 0.9, Cream, 0.6).Put(roof => roof.Roof(2.4, 2.8, 1.15, Terracotta, rows: 3), 0, 2.05, -0.2, yaw: 90)
        .Put(Parts.Horseshoe, 0, 0.95, 0.75, scale: 0.9);

    /// <summary>A heart of straw in a border of roses, 5 m wide.</summary>
    private static void HeartBed(MeshBuilder m)
    {
        // Even on purpose of the border's pattern: its two colours alternate, and with an odd
        // number two roses of one colour would meet where the ring closes.
        const int Steps = 44;
        for (var i = 0; i < Steps; i++)
        {
            // Divided as doubles, since whole numbers would give 0 for each step. The last next is
            // at turn 1, which falls on the start again and closes the outline.
            var (here, next) = (OnHeart((double)i / Steps, 1), OnHeart((i + 1.0) / Steps, 1));
            // A size of 0 gives the middle, where all the triangles meet. The outline runs
            // clockwise seen from above, so next comes before here to make the face look up.
            m.Triangle(OnHeart(0, 0), next, here, Shade(Palette.Straw, 0.88));
            m.Overgrowth(here.X * 1.06, 0.08, here.Z * 1.06, 0.5, 0.5, i % 2 == 0 ? Rose : White);
        }
        // The root spreads the straw evenly if reach is even between 0 and 1: a reach of 0.25 goes
        // half as far out, and half the size holds a quarter of the area. The factor 0.94 keeps it
        // off the outline, and 0.02 lifts it clear of the bed.
        m.Litter(1500, static (turn, reach) => OnHeart(turn, 0.94 * Math.Sqrt(reach)) + Vector3.UnitY * 0.02f);

        // Takes a turn from 0 to 1 and a size where 1 is the outline. Turn 0 is the notch and 0.5
        // the tip.
        static Vector3 OnHeart(double turn, double size)
        {
            var t = turn * 2 * Math.PI;
            // At a quarter turn, across is 16 and up is 5 - 1 = 4, which gives x = 2.32 and z =
            // -0.87.
            var (across, up) = (16 * Math.Pow(Math.Sin(t), 3), 13 * Math.Cos(t) - 5 * Math.Cos(2 * t) - 2 * Math.Cos(3 * t) - Math.Cos(4 * t));
            // The minus points the tip to +z. Adding 2 moves the heart about the origin, from
            // which size scales it: the notch lies at z = -1.015 and the tip, where up is -17, at
            // 2.175.
            return new((float)(0.145 * size * across), 0.1f, (float)(-0.145 * size * (up + 2)));
        }
    }

    /// <summary>
    /// The lamp hangs from its own origin, so 1.5 puts its top inside the beam, whose middle is at
    /// 1.55.
    /// </summary>
    private static void LoftDoor(MeshBuilder m) => m
        .Block(1.3, 1.3, 0.14, Oak).Block(1.06, 1.06, 0.12, Dark, y: 0.12, z: 0.04, round: 0).Put(Parts.Straw, 0, 0.14, 0.15, scale: 0.45)
        .Beam(0, 1.55, 0, 0, 1.55, 0.9, Walnut, 0.14).Put(Carpentry.StormLamp, 0, 1.5, 0.75);

    /// <summary>The stable's end, as one sees it from the way beside it.</summary>
    private static void StableEnd(MeshBuilder m) => m
        .Boards(6.8, 1, Terracotta, y: 0.25, z: -0.01).Window(-1.6, 1.75, 0).Window(1.6, 1.75, 0).Put(LoftDoor, 0, 3.25).Creeper(0, 1.7, 0.02, 1.3, 2.4, Rose);

    /// <summary>One of the pen's nine sides, from corner to corner, with roses at its foot.</summary>
    private static void PenFence(MeshBuilder m) => m
        .Pair(1.146, post => post.Block(0.16, 0.85, 0.16, Cream).Bead(0, 0.9, 0, 0.11, Rose))
        .Block(2.29, 0.12, 0.07, White, y: 0.6, round: 0).Block(2.29, 0.12, 0.07, White, y: 0.3, round: 0)
        .Overgrowth(0, 0.12, 0.12, 1.7, 0.45, Rose);

    private static void HeartArch(MeshBuilder m)
    {
        // A step is 30 degrees in radians, so 0 to 6 goes half round: from (1.5, 1.1) over (0,
        // 2.7) to (-1.5, 1.1).
        static (double X, double Y) Bend(int i) => (1.5 * Math.Cos(i * 0.5236), 1.1 + 1.6 * Math.Sin(i * 0.5236));
        // The posts end at 1.1, where the bend begins and ends, and share its thickness. Change
        // these numbers together with Bend.
        m.Tube(-1.5, 0, 0, -1.5, 1.1, 0, 0.16, 0.16, White).Tube(1.5, 0, 0, 1.5, 1.1, 0, 0.16, 0.16, White);
        // Six pieces join seven points, so this stops before 6, while the creepers below include
        // it.
        for (var i = 0; i < 6; i++) m.Tube(Bend(i).X, Bend(i).Y, 0, Bend(i + 1).X, Bend(i + 1).Y, 0, 0.16, 0.16, White);
        // Melt comes after the last tube and before the heart, which stays a separate shape in
        // front of the arch.
        m.Melt(0.12, 0.03).Put(Parts.Heart, 0, 2.9, 0.25, pitch: -25, scale: 1.2);
        for (var i = 0; i <= 6; i++) m.Creeper(Bend(i).X, Bend(i).Y, 0.14, 0.65, 0.8, i % 2 == 0 ? Rose : Berry);
    }
}
