/*
 * Turns the colours of a coat into the pixels of the texture sheet. Make gives Fill a brush that
 * chooses by the texel's part: EyeBall for eyes, Strands for hair, and for the rest Fur, whose
 * colour Details then paints over. The painters lay one blend over another, so the order of their
 * lines decides what covers what. Texels carry their place on the horse, so the borders are
 * heights, depths and distances there and not places on the sheet.
 */
using static System.MathF;
using static Content.Art.Horses.Paint;

namespace Content.Art.Horses;

/// <summary>Paints the coats, each with its hair, hooves, muzzle and eyes.</summary>
public static class Coats
{
    /// <summary>
    /// Each row gives back, side, belly, legs, nose, mane, tips, hoof and eye, in the order of the
    /// Coat constructor. All nine are plain numbers, so two swapped ones still compile and show
    /// only in the painting.
    /// </summary>
    public static readonly Dictionary<string, Coat> All = new()
    {
        // Common: bay, chestnut, black, grey.
        ["t_horse_10"] = new(0x7A4630, 0x9E603C, 0xB98058, 0x33262A, 0x574041, 0x2C2227, 0x4A383D, 0x4B3F42, 0x8A4E28),
        ["t_horse_11"] = new(0xA0562F, 0xB96D3E, 0xCF8E5E, 0xC07848, 0xA87868, 0xE0AC70, 0xF2CE9C, 0x8A6A55, 0x7A4322),
        ["t_horse_12"] = new(0x2A2731, 0x36323D, 0x474350, 0x25222B, 0x544D58, 0x1F1D25, 0x403C49, 0x34313A, 0x7A4A2A),
        ["t_horse_13"] = new(0xAFB0B8, 0xC6C6CB, 0xDCDBDB, 0x8F909A, 0x85808A, 0xD2D0D4, 0xEFEDEB, 0x6F6B73, 0x5A3A28) { Dapples = 0.8f },
        // Uncommon: palomino, buckskin, dun.
        ["t_horse_20"] = new(0xCE9548, 0xDEAA5E, 0xEBC789, 0xE6BC7C, 0xBE9482, 0xE9D9BC, 0xF6ECD8, 0xAE9078, 0x8A5628),
        ["t_horse_21"] = new(0xB98F58, 0xD0A870, 0xE2C596, 0x3A2C2A, 0x5E4A48, 0x2C2325, 0x4E3D3A, 0x453A3B, 0x8A5428),
        ["t_horse_22"] = new(0xA88A70, 0xBFA185, 0xD6BFA4, 0x5B463E, 0x6B5650, 0x4A3A36, 0xD9C4A8, 0x574A47, 0x7A4A2A) { Dun = 1 },
        // Rare: cremello, blue roan, silver.
        ["t_horse_30"] = new(0xE6D2B6, 0xEEDDC4, 0xF5EAD8, 0xEFE0CA, 0xE3AFA2, 0xE6DCCB, 0xF4EDE0, 0xD2B498, 0x5E9CC4),
        ["t_horse_31"] = new(0x76808F, 0x8893A3, 0xA0A9B6, 0x3C404A, 0x4A4D58, 0x2C2F38, 0x596070, 0x44464F, 0x7A4E30) { Roan = 1 },
        ["t_horse_32"] = new(0x5E463C, 0x775A4C, 0x8F7262, 0x4E3B35, 0x5C4A47, 0xCFC8C3, 0xEEE9E4, 0x5A4C4A, 0x8A5A34) { Dapples = 0.7f },
        // Epic: midnight blue, rose, mint.
        ["t_horse_40"] = new(0x2C3A70, 0x3D4E8C, 0x5A6EAC, 0x27305E, 0x5868A0, 0x7FA6DE, 0xD2E6FA, 0x8FA4CC, 0x8FD0F0) { Dapples = 0.25f },
        ["t_horse_41"] = new(0xE0949E, 0xEAAAB0, 0xF4C8C8, 0xEDB4B6, 0xCF8490, 0xB04C6A, 0xEE9AAC, 0xC07A86, 0xB0486A) { Dapples = 0.3f },
        ["t_horse_42"] = new(0x84C4A8, 0x9DD4BA, 0xC0E6D2, 0xA6DAC0, 0x7FB5A2, 0x3A9086, 0x9CDCC2, 0x6FA595, 0x2E8A7A) { Dapples = 0.3f },
        // Legendary: gold, galaxy.
        ["t_horse_50"] = new(0xD2922A, 0xE6AE3E, 0xF4CE74, 0xE8B44A, 0xC58A3C, 0xEEDCAC, 0xFAF2DA, 0xB57E30, 0xB56A1E) { Dapples = 0.4f },
        ["t_horse_51"] = new(0x2A2258, 0x3C2F78, 0x5A3F92, 0x221C4C, 0x6A52A0, 0xC46ACB, 0x7FE0F0, 0x8A78C8, 0xB58CF0) { Galaxy = 1 },
    };

    private static readonly Vector3 Ink = Rgb(0x24181C);

    public static byte[] Make(Coat coat, Texel[] texels)
    {
        // Fur asks for rings a little beyond where they are placed, down to 0.7 and forward to
        // 0.6, so the outer part of a ring near the border is painted too. Without dapples Fur
        // does not ask at all.
        var rings = new Spots(texels, 0.07f, coat.Dapples > 0 ? 8000 : 0, t => t.At.Y is > 0.75f and < 1.6f && t.At.Z < 0.55f);
        // Fill runs this on several threads at once, so it may only read what is shared; each call
        // mixes a colour of its own.
        return Fill(texels, t =>
        {
            // The face is described for one side, and folding X paints both alike. Noise and rings
            // take the unfolded t.At, so the two sides of the body differ.
            var p = t.At with { X = Abs(t.At.X) };
            return t.Part switch { Part.Eye => EyeBall(coat, p), Part.Hair => Strands(coat, t), _ => Details(coat, t, p, Fur(coat, t, p, rings)) };
        });
    }

    /// <summary>Darker above, lighter below, another colour on the lower legs, and the coat's special touch.</summary>
    private static Vector3 Fur(Coat coat, Texel t, Vector3 p, Spots rings)
    {
        // The shares in Cloud add up to 1, so this lies between -0.5 and 0.5. It roughens borders
        // below and shades the final colour by at most 5 percent either way.
        var uneven = Cloud(t.At * 3) - 0.5f;
        var color = Vector3.Lerp(coat.Side, coat.Back, Step(0.15f, 1, t.Normal.Y + uneven * 0.5f));
        Tint(coat.Belly, Step(0, -0.9f, t.Normal.Y) * Step(0.5f, 0.8f, p.Y));
        if (coat.Dapples > 0 && p.Y > 0.7f && p.Z < 0.6f && rings.Nearest(t.At) is var ring)
            Tint(coat.Belly * 1.05f, coat.Dapples * Step(0.048f + 0.01f * ring.Luck, 0.006f, ring.Distance) * Step(0.7f, 0.95f, p.Y));
        if (coat.Roan > 0) Tint(Rgb(0xD4DAE2), 0.65f * coat.Roan * Step(0.60f, 0.75f, Noise(t.At * 70)) * Step(0.55f, 0.8f, p.Y));
        // Comes after belly and roan so that it covers them: full below 0.36, none above 0.66,
        // with the border moved by up to 0.06.
        Tint(coat.Legs, Step(0.66f, 0.36f, p.Y + uneven * 0.12f));
        if (coat.Roan > 0) Tint(coat.Legs, coat.Roan * Step(0.66f, 0.86f, p.Z) * Step(1.45f, 1.6f, p.Y)); // and a dark head
        if (coat.Dun > 0)
        {
            var line = Step(0.045f, 0.025f, p.X) * Step(0.6f, 0.9f, t.Normal.Y) * Step(0.5f, 0.3f, p.Z);
            // The sine repeats every 2 * PI / 85, about 0.074 of height, and only its upper part
            // makes a bar. The other two steps keep bars between 0.40 and 0.80.
            var bars = Step(0.2f, 0.6f, Sin(p.Y * 85 + 3 * uneven)) * Step(0.40f, 0.50f, p.Y) * Step(0.80f, 0.62f, p.Y);
            Tint(coat.Mane, coat.Dun * Max(line, 0.7f * bars));
        }
        if (coat.Galaxy > 0)
        {
            Tint(Rgb(0xB455B8), 0.75f * Step(0.45f, 0.72f, Cloud(t.At * 2.6f + new Vector3(2, 5, 1))));
            Tint(Rgb(0x4FB4DC), 0.8f * Step(0.52f, 0.75f, Cloud(t.At * 3.1f + new Vector3(9, 1, 4))));
            Tint(Vector3.One, Step(0.90f, 0.95f, Noise(t.At * 38)));
        }
        return color * (1 + 0.10f * uneven);

        void Tint(Vector3 with, float share) => color = Vector3.Lerp(color, with, share);
    }

    private static Vector3 Details(Coat coat, Texel t, Vector3 p, Vector3 color)
    {
        if (p.Y < 0.14f) Tint(coat.Hoof * float.Lerp(1.2f, 0.95f, Step(0, 0.1f, p.Y)), Step(0.125f, 0.115f, p.Y));
        // The marks below belong to the head, so whatever lies lower or further back is finished
        // here.
        if (p.Y < 1.35f || p.Z < 0.7f) return color;

        Tint(coat.Nose, Step(0.25f, 0.11f, Vector3.Distance(p, Face.Nose)));
        // Counted in radii of a slanted ellipse around X 0.06 and Y 1.565: 1 is its edge, and
        // below 0.6 the ink is at its strongest.
        var nostril = new Vector2((p.Y - 1.565f - 0.4f * (p.X - 0.06f)) / 0.030f, (p.X - 0.06f) / 0.022f).Length();
        Tint(Ink, 0.85f * Step(1, 0.6f, nostril) * Step(1.15f, 1.17f, p.Z));
        // The distance in height from a curve that is lowest at Z 1.16 and X 0. At Z 1.06 it has
        // risen by 4.5 * 0.1 * 0.1 = 0.045.
        var smile = Abs(p.Y - 1.448f - 4.5f * (p.Z - 1.16f) * (p.Z - 1.16f) - 3 * p.X * p.X);
        Tint(Ink, 0.55f * Step(0.010f, 0.002f, smile) * Step(1.05f, 1.09f, p.Z));
        var innerEar = new Vector2(p.X - 0.10f - 0.2f * (p.Y - 1.87f), (p.Y - 1.99f) * 0.4f).Length();
        Tint(Vector3.Lerp(coat.Nose, Rgb(0xE0A890), 0.35f), 0.8f * Step(0.06f, 0.03f, innerEar) * Step(0, 0.3f, t.Normal.Z) * Step(1.93f, 1.97f, p.Y));
        if (t.Part == Part.Lid) // with dark rims, above and below
        {
            // In degrees, 0 along the sight and 90 toward the brow, so the sign tells the upper
            // rim from the lower. The upper one is full up to 51 and gone at 58.
            var angle = Atan2(Vector3.Dot(p - Face.Eye, Face.Brow), Vector3.Dot(p - Face.Eye, Face.Sight)) * 180 / PI;
            Tint(Ink, angle > 0 ? Step(58, 51, angle) : 0.6f * Step(-66, -60, angle));
        }
        return color;

        void Tint(Vector3 with, float share) => color = Vector3.Lerp(color, with, share);
    }

    /// <summary>A wide dark pupil, an iris that glows from below, and two lights.</summary>
    private static Vector3 EyeBall(Coat coat, Vector3 p)
    {
        var look = Vector3.Normalize(p - Face.Eye);
        var at = new Vector2(Vector3.Dot(look, -Face.LidAxis), Vector3.Dot(look, Face.Brow));
        var color = Vector3.Lerp(Ink * 0.7f, coat.Eye, Step(0.25f, -0.7f, at.Y) * Step(0.82f, 0.68f, at.Length()));
        // The pupil has to cover the iris, and the lights have to cover the pupil, hence this
        // order.
        color = Vector3.Lerp(color, Ink * 0.6f, Step(0.47f, 0.38f, at.Length()));
        color = Vector3.Lerp(color, Vector3.One, Step(0.25f, 0.19f, Vector2.Distance(at, new(-0.22f, 0.32f))));
        return Vector3.Lerp(color, Vector3.One, 0.7f * Step(0.12f, 0.07f, Vector2.Distance(at, new(0.25f, -0.3f))));
    }

    /// <summary>Darker at the root, lighter at the tip, with strands that fall across the crest of the neck and along the tail.</summary>
    private static Vector3 Strands(Coat coat, Texel t)
    {
        var (lockOfHair, along) = t.Hair;
        var across = t.At.Z is < -0.4f or > 0.72f ? t.At.X : 0.65f * t.At.Y + 0.76f * t.At.Z;
        // Noise changes fast across and slowly along, which draws it out into strands. The lock's
        // whole number as third coordinate gives neighbouring locks different patterns.
        var strand = Noise(new(across * 42, along * 2, lockOfHair)) - 0.5f;
        var color = Vector3.Lerp(coat.Mane, coat.Tips, Step(0.1f, 1, along + 0.3f * strand));
        // A strand changes the brightness by up to 13 percent, its whole lock by up to 5.
        return color * (1 + 0.26f * strand + 0.10f * (Hash(lockOfHair, 3, 1) - 0.5f));
    }
}
