/*
 * Draws horse adornments: Recipes maps a name to a delegate that adds shapes to the MeshBuilder it
 * is given. Four Fashion instances lend their Braids, Tail and Wreath methods, so one set of
 * shapes comes in four colourings. Braids and Tail build on Plait for strings of beads and on
 * Ornament for a tuft of blossoms, while Wreath sets its own ring. Shoes, towel and mask need no
 * Fashion.
 */
using Content.Art.Shapes;
using static Content.Art.Palette;
using static Content.Art.Pieces.GardenColors;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What the garden puts on a horse. Each piece is seen from the bone that wears it: a fetlock, the mane, the tail, the head.</summary>
internal static class Finery
{
    private static readonly uint Clay = Fixed(0xA5D3A0), Cucumber = Fixed(0x3F8F46), Flesh = Fixed(0xE9F7C8);

    /// <summary>
    /// The fashions must stay above Recipes: static fields are set in the order they are written,
    /// and Recipes binds its delegates to these instances at once.
    /// </summary>
    private static readonly Fashion Daisies = new(Lemon, White, White, Lemon), Roses = new(Pink, Gold, Crimson, Blush);
    private static readonly Fashion Lavender = new(Lilac, Violet, Violet, Lilac);
    private static readonly Fashion Stars = new(Violet, White, Lilac, Cornflower, HasStars: true);

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["hot_shoe"] = m => m.HoofRing(Ember),
        ["iron_shoe"] = m => m.HoofRing(Steel),
        ["silver_shoe"] = m => m.HoofRing(Marble),
        ["daisy_braids"] = Daisies.Braids,
        ["daisy_tail"] = Daisies.Tail,
        ["daisy_wreath"] = Daisies.Wreath,
        ["rose_braids"] = Roses.Braids,
        ["rose_tail"] = Roses.Tail,
        ["rose_wreath"] = Roses.Wreath,
        ["star_braids"] = Stars.Braids,
        ["star_tail"] = Stars.Tail,
        ["star_wreath"] = Stars.Wreath,
        ["lavender_braids"] = Lavender.Braids,
        ["lavender_tail"] = Lavender.Tail,
        ["lavender_wreath"] = Lavender.Wreath,
        ["head_towel"] = Towel,
        ["face_mask"] = Mask,
    };

    /// <summary>Two ribbons that are plaited in, and two kinds of blossom.</summary>
    private sealed record Fashion(uint Ribbon, uint OtherRibbon, uint Petals, uint OtherPetals, bool HasStars = false)
    {
        /// <summary>Two plaits down each side of the neck, and blossoms along the crest.</summary>
        public void Braids(MeshBuilder m)
        {
            foreach (var root in (Vector3[])[new(0, 0.08f, 0.11f), new(0, -0.03f, -0.04f)])
            {
                // The square root spreads a plait quickly at the top and then lets it hang: from
                // 0.15 off the middle at knot 0 to 0.24 at knot 4, while it drops evenly by 0.075
                // a knot.
                foreach (var side in (int[])[-1, 1]) Plait(m, 5, i => root + new Vector3(side * (0.15f + 0.045f * MathF.Sqrt(i)), -0.01f - 0.075f * i, 0.012f * i));
                Ornament(m, root + new Vector3(0, 0.1f, -0.03f), root.Y > 0 ? Petals : OtherPetals);
            }
        }

        public void Tail(MeshBuilder m)
        {
            foreach (var side in (int[])[-1, 1]) Plait(m, 8, i => new(side * (0.12f + 0.03f * MathF.Sqrt(i)), -0.02f - 0.075f * i, -0.07f - 0.008f * i));
            m.Put(bow => bow.Bow(Ribbon), 0, 0.2, 0.02, yaw: 90, pitch: -60, scale: 0.8);
            Ornament(m, new(0, 0.02f, -0.16f), Petals);
        }

        /// <summary>Around the ears.</summary>
        public void Wreath(MeshBuilder m)
        {
            const int Blossoms = 7;
            for (var i = 0; i < Blossoms; i++)
            {
                // Sine goes sideways and cosine ahead, so blossom 0 sits in front at (0, 0.18,
                // 0.29) and the ring dips 0.02 there.
                var (side, ahead) = MathF.SinCos(i * MathF.Tau / Blossoms);
                var at = new Vector3(0.19f * side, 0.2f - 0.02f * ahead, 0.09f + 0.2f * ahead);
                // Seven is odd, so the alternation does not close: blossoms 6 and 0 are neighbours
                // and both take Petals.
                m.Bead(at.X, at.Y, at.Z, 0.06, YoungIvy).Bloom(at.X, at.Y, at.Z, 0.06, 3, 0.075, i % 2 == 0 ? Petals : OtherPetals, Petals);
            }
            if (HasStars) m.Put(Parts.Star, 0, 0.42, 0.2, yaw: 60, scale: 0.34);
        }

        private void Plait(MeshBuilder m, int knots, Func<int, Vector3> path)
        {
            for (var i = 0; i < knots; i++)
            {
                var at = path(i);
                // Knots step 0.0125 back and forth in z by turns, which makes a row of beads look
                // woven; they also shrink, from 0.056 to 0.042 over eight knots.
                m.Bead(at.X, at.Y, at.Z + (i % 2 - 0.5) * 0.025, 0.056 - 0.002 * i, i % 2 == 0 ? Ribbon : OtherRibbon);
            }
        }

        private void Ornament(MeshBuilder m, Vector3 at, uint petals)
        {
            // Bloom gives its last colour to blossoms 0 and 3 of the five, so a tuft in
            // OtherPetals still shows two in Petals.
            m.Bead(at.X, at.Y - 0.02, at.Z, 0.07, YoungIvy).Bloom(at.X, at.Y - 0.02, at.Z, 0.08, 5, 0.085, petals, Petals);
            if (HasStars) m.Put(Parts.Star, at.X, at.Y + 0.14, at.Z - 0.04, yaw: 90, scale: 0.22);
        }
    }

    private static void HoofRing(this MeshBuilder m, uint color) =>
        m.Put(shoe => shoe.Turn(color, 10, 0.01, (0, 0), (0.13, 0), (0.125, 0.06), (0, 0.06)), 0, -0.155, 0.045);

    /// <summary>
    /// Everything is built upright inside the Put, so the blossom tilts along with the cloth. The
    /// upper tier starts at 0.12, under the lower one's top at 0.15, which leaves no gap between
    /// them.
    /// </summary>
    private static void Towel(MeshBuilder m) => m.Put(turban => turban
        .Turn(White, 10, 0.05, (0, 0), (0.2, 0), (0.22, 0.09), (0.17, 0.15), (0, 0.15)).Turn(Blush, 10, 0.05, (0.17, 0.12), (0.17, 0.21), (0.11, 0.27), (0, 0.27))
        .Bead(0, 0.3, -0.02, 0.085, White).Blossom(new(0, 0.12f, 0.23f), Vector3.UnitZ, 0.08f, Pink), 0, 0.16, 0.06, pitch: -12);

    private static void Mask(MeshBuilder m)
    {
        m.Tube(0, 0, 0.22, 0, -0.13, 0.36, 0.165, 0.135, Clay).Melt(0.035, 0.02);
        foreach (var side in (int[])[-1, 1])
            m.Put(slice => slice.Turn(Cucumber, 10, 0, (0, 0), (0.095, 0), (0.095, 0.03), (0, 0.03)).Turn(Flesh, 10, 0, (0.075, 0.033), (0, 0.034)),
                side * 0.175, 0.02, 0.27, yaw: side * 58, pitch: 72);
    }
}
