/*
 * Draws the scenes and props of the opening, each as a named function on a MeshBuilder. The city
 * room is put together from a wall with a window, a skyline behind it, a sideboard and a suitcase,
 * and the same suitcase also rides on the bus. The sign is lettered by Write, which draws each
 * letter from the points in Strokes. Sizes, window lights and letters all come from fixed numbers,
 * so a recipe asks its builder for the same shapes each time.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>The way to the ranch, as the opening tells it: a room in the city, a letter, a bus, and the sign at the road.</summary>
public static class Journey
{
    private static readonly uint Dusk = Fixed(0x56628E), Tower = Fixed(0x3C4468), Wall = Fixed(0xE9CDB2), Clover = Fixed(0x5FA648);

    /// <summary>The letters of one word, each as strokes through the points of a square that reads from left to right.</summary>
    private static readonly Dictionary<char, (double X, double Y)[]> Strokes = new()
    {
        ['W'] = [(-0.15, 1), (0.15, 0), (0.5, 0.7), (0.85, 0), (1.15, 1)], ['I'] = [(0.5, 0), (0.5, 1)], ['L'] = [(0.1, 1), (0.1, 0), (0.9, 0)],
        ['O'] = [(0.3, 0), (0, 0.25), (0, 0.75), (0.3, 1), (0.7, 1), (1, 0.75), (1, 0.25), (0.7, 0), (0.3, 0)],
        ['B'] = [(0.1, 0.52), (0.65, 0.52), (0.95, 0.27), (0.65, 0), (0.1, 0), (0.1, 1), (0.6, 1), (0.85, 0.77), (0.6, 0.52)],
        ['E'] = [(0.9, 1), (0.1, 1), (0.1, 0.5), (0.7, 0.5), (0.1, 0.5), (0.1, 0), (0.9, 0)], ['N'] = [(0.05, 0), (0.05, 1), (0.95, 0), (0.95, 1)],
        ['D'] = [(0.1, 0), (0.1, 1), (0.6, 1), (0.95, 0.7), (0.95, 0.3), (0.6, 0), (0.1, 0)],
    };

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["city_room"] = m => m.Block(7, 0.1, 4, Oak, y: -0.1, z: 2).Put(WindowWall).Put(Skyline, z: -2.6).Put(Sideboard, -1.75, 0, 0.4).Put(Suitcase, 1.35, 0, 0.75, yaw: -20),
        ["letter"] = m =>
        {
            m.Block(0.36, 0.46, 0.012, White, round: 0).Put(leaf => leaf.Around(4, 0.032, lobe => lobe.Bead(0, 0, 0, 0.03, Clover), 45), -0.08, 0.1, 0.004, pitch: 90);
            // The last line is 0.14 long instead of 0.27. Moved by 0.065 it still starts at x =
            // 0.135 like the others, which is the left edge as seen from the front.
            for (var line = 0; line < 4; line++) m.Block(line == 3 ? 0.14 : 0.27, 0.012, 0.016, Plum, line == 3 ? 0.065 : 0, 0.38 - 0.055 * line, round: 0);
        },
        ["bus"] = Bus,
        ["name_sign"] = m => m
            .Beam(-1.2, 0, 0, -1.28, 1.2, -0.06, Oak, 0.16).Beam(1.2, 0, 0, 1.16, 1.4, -0.08, Oak, 0.16)
            .Put(board => board.Block(3.1, 0.72, 0.1, Cream, y: -0.36, round: 0.05).Block(3.2, 0.08, 0.14, Terracotta, y: 0.34).Block(3.2, 0.08, 0.14, Terracotta, y: -0.42)
                .Put(name => Write(name, "WILLOWBEND"), z: 0.06), 0, 1.3, 0.1, pitch: -28, roll: 6),
    };

    /// <summary>
    /// Centres the word on the origin both ways. A letter that has no entry in Strokes throws, so a
    /// new word may need new letters first.
    /// </summary>
    private static void Write(MeshBuilder m, string word)
    {
        const double Advance = 0.28, Wide = 0.18, High = 0.36;
        foreach (var (place, letter) in word.Index())
        {
            // The last letter has no gap after it, so that gap is taken off before halving. Ten
            // letters measure 2.7: the first starts at 1.35, the last at -1.17, and its far edge
            // is at -1.35.
            var left = (word.Length * Advance - (Advance - Wide)) / 2 - place * Advance; // seen from the front, x runs to the left
            // Pairs each point with the one after it, so the five points of the W give four beams.
            foreach (var (from, to) in Strokes[letter].Zip(Strokes[letter][1..]))
                m.Beam(left - from.X * Wide, (from.Y - 0.5) * High, 0, left - to.X * Wide, (to.Y - 0.5) * High, 0, Cocoa, 0.05, round: 0);
            // Beads of a little more than half the beam's thickness round off the ends and fill
            // the notches where strokes meet at an angle.
            foreach (var (x, y) in Strokes[letter]) m.Bead(left - x * Wide, (y - 0.5) * High, 0, 0.028, Cocoa);
        }
    }

    /// <summary>
    /// The pieces leave an opening 2.4 wide, from 0.85 to 2.55 high, through which the skyline is
    /// seen. The side pieces reach 0.05 into the walls below and above, so that no light shows
    /// between them.
    /// </summary>
    private static void WindowWall(MeshBuilder m) => m
        .Block(7, 0.85, 0.12, Wall).Block(7, 1, 0.12, Wall, y: 2.55).Block(7, 0.14, 0.18, White).Block(2.7, 0.08, 0.4, White, y: 0.82)
        .Pair(2.35, side => side.Block(2.3, 1.8, 0.12, Wall, y: 0.8)).Pair(1.2, frame => frame.Block(0.09, 1.7, 0.18, White, y: 0.85))
        .Block(0.06, 1.7, 0.08, White, y: 0.85).Block(2.4, 0.06, 0.08, White, y: 1.95).Block(2.5, 0.09, 0.18, White, y: 2.5)
        .Put(curtains => curtains.Pair(1.42, cloth => cloth.Block(0.2, 2, 0.12, Berry, -0.15, 0.65).Block(0.2, 2.04, 0.16, Rose, 0, 0.61).Block(0.2, 2, 0.12, Berry, 0.15, 0.65)), z: 0.2);

    private static void Skyline(MeshBuilder m)
    {
        m.Block(12, 8, 0.1, Dusk, y: -3, z: -0.8, round: 0);
        foreach (var (house, height) in ((double[])[1.5, 2.3, 1.2, 2.7, 1.7, 2.1, 1.3, 2.5, 1.6]).Index())
        {
            var x = (house - 4) * 0.86;
            // The block starts 2 below the floor, so its top is at the given height and its foot
            // stays out of sight.
            m.Block(0.78, height + 2, 0.5, Tower, x, -2, round: 0);
            // Windows come in pairs from the roof down, two to a row, until the row passes the
            // limit: a house of 1.2 gets five rows. The remainder by 5 lights two of every five in
            // a pattern that shifts from house to house; in the first house windows 0 and 3 are
            // lit and 1, 2 and 4 are dark.
            for (var window = 0; 0.3 * (window / 2) < height + 0.2; window++)
                m.Block(0.14, 0.16, 0.02, (window * 7 + house * 3) % 5 < 2 ? Gold : Dusk, x + (window % 2 - 0.5) * 0.32, height - 0.35 - 0.3 * (window / 2), 0.26, round: 0);
        }
    }

    private static void Sideboard(MeshBuilder m) => m
        .Block(0.9, 0.7, 0.5, Walnut).Bead(0, 0.48, 0.26, 0.04, Gold).Turn(Iron, 10, 0.02, (0.12, 0.7), (0.03, 0.76), (0.03, 1.1)).Turn(Gold, 12, 0.02, (0, 1.05), (0.26, 1.05), (0.14, 1.4), (0, 1.4));

    private static void Suitcase(MeshBuilder m) => m
        .Block(0.75, 0.52, 0.24, Terracotta).Pair(0.22, strap => strap.Block(0.06, 0.54, 0.26, Cocoa)).Block(0.24, 0.05, 0.06, Cocoa, y: 0.56);

    private static void Bus(MeshBuilder m)
    {
        // The dark block is 0.04 longer than the cream one, so 0.02 of it stands out at each end
        // as the front and rear windows. The luggage starts at 2.14, just inside the roof at 2.15.
        m.Block(1.9, 0.95, 4, Sky, y: 0.4, round: 0.25).Block(1.82, 0.95, 3.8, Cream, y: 1.2, round: 0.3).Block(1.94, 0.1, 4.04, White, y: 1.12, round: 0.05)
            .Block(1.4, 0.48, 3.84, Night, y: 1.38).Block(2, 0.16, 4.2, Steel, y: 0.4)
            .Bead(0.6, 0.86, 1.96, 0.16, Gold).Bead(-0.6, 0.86, 1.96, 0.16, Gold)
            .Put(Suitcase, 0.1, 2.14, 0.5, yaw: 80, scale: 1.2).Block(1, 0.4, 0.9, Honey, y: 2.14, z: -0.7, yaw: 8);
        // Each block goes right through the bus and stands out 0.02 on both sides, so four blocks
        // make eight windows.
        for (var window = 0; window < 4; window++) m.Block(1.86, 0.48, 0.66, Night, y: 1.38, z: (window - 1.5) * 0.82);
        // The roll turns the wheels to face sideways, and the axle's height equals their radius of
        // 0.42, so they touch the ground.
        foreach (var z in (double[])[-1.25, 1.25])
            m.Put(axle => axle.Pair(0.76, side => side.Put(wheel => wheel.Turn(Dark, 14, 0.06, (0, 0), (0.42, 0), (0.42, 0.26), (0, 0.26)).Turn(Cream, 12, 0.03, (0.22, 0.24), (0, 0.31)), roll: -90)), 0, 0.42, z);
    }
}
