/*
 * Makes grey masks for the sheet, each found by its key in All. A brush gives one value from 0 to
 * 1 for a texel, and Mask writes it to all three colours but keeps eyes and hooves black. Masks
 * with scattered marks build their Spots once, then ask for the nearest centre texel by texel. Mud
 * calls Fill itself because it covers hooves too, and Clouds works on the flat sheet without
 * texels. Fill calls brushes from several threads, so they must not change anything shared.
 */
using static System.MathF;
using static Content.Art.Horses.Paint;

namespace Content.Art.Horses;

/// <summary>Masks for the sheet: patterns (white shows the second coat) and noise (where an effect lies over the coat).</summary>
public static class Patterns
{
    /// <summary>
    /// Only functions are stored here, so Curls, though initialised after this field, is ready by
    /// the time one of them runs.
    /// </summary>
    public static readonly Dictionary<string, Func<Texel[], byte[]>> All = new()
    {
        ["tp_10"] = texels => Mask(texels, _ => 0),
        ["tp_11"] = texels => Mask(texels, t => Max(Blaze(t), Socks(t))),
        ["tp_20"] = texels => Mask(texels, t => Max(Patches(t), Max(Blaze(t), Socks(t)))),
        ["tp_21"] = Rump,
        ["tp_30"] = Leopard,
        ["tp_31"] = texels => Mask(texels, Zebra),
        ["tp_40"] = texels => Mask(texels, Swirls),
        ["tp_50"] = Stars,
        ["tn_00"] = texels => Mask(texels, _ => 0),
        ["tn_01"] = Dapples,
        ["tn_02"] = Sparkle,
        ["tn_03"] = _ => Clouds(),
        ["mud"] = Mud,
    };

    /// <summary>Patterns never touch hooves and eyes.</summary>
    private static byte[] Mask(Texel[] texels, Func<Texel, float> brush) =>
        Fill(texels, t => t.Part == Part.Eye || t.At.Y < 0.12f ? default : new(brush(t)));

    private static float Blaze(Texel t)
    {
        var p = t.At;
        // The limit moves forward as the height falls: at Y 1.88 a texel needs a Z of 0.75, at Y
        // 1.5 already 0.978.
        if (p.Z < 0.75f + 0.6f * (1.88f - p.Y) || t.Part == Part.Hair) return 0; // the forehead, the nose below it, not the throat
        // Half the width, as it is compared with Abs(p.X): 0.045 between the eyes and the nose,
        // 0.075 at the top and 0.08 at the bottom, with a wave of 0.012 either way.
        var width = 0.045f + 0.03f * Step(1.70f, 1.82f, p.Y) + 0.035f * Step(1.62f, 1.5f, p.Y) + 0.012f * Sin(p.Y * 40);
        return Step(width + 0.006f, width - 0.006f, Abs(p.X)) * Step(0.2f, 0.4f, 0.65f * t.Normal.Y + 0.76f * t.Normal.Z) * Step(1.88f, 1.86f, p.Y);
    }

    private static float Socks(Texel t)
    {
        if (t.Part == Part.Hair) return 0;
        // The signs of Z and X tell the four legs apart, and each gets a height of its own so that
        // the socks do not match.
        var high = t.At.Z > 0 ? t.At.X > 0 ? 0.30f : 0.42f : t.At.X > 0 ? 0.46f : 0.34f;
        return Step(high + 0.01f, high - 0.01f, t.At.Y + 0.03f * (Noise(t.At * 25) - 0.5f));
    }

    /// <summary>
    /// Hair is decided by the lock's number alone, so a lock has one shade from root to tip.
    /// </summary>
    private static float Patches(Texel t) =>
        t.Part == Part.Hair ? Step(0.45f, 0.55f, Hash(t.Hair.Lock, 7, 2)) : Step(0.54f, 0.57f, Cloud(t.At * 1.9f + new Vector3(4.3f, 1.7f, 8.2f)));

    private static byte[] Rump(Texel[] texels)
    {
        var spots = new Spots(texels, 0.10f, 4000, t => t.At.Z < 0.1f && t.At.Y > 0.6f);
        return Mask(texels, t =>
        {
            var (distance, _, luck) = spots.Nearest(t.At);
            // Full behind Z -0.10 on the upper body. Low on the legs 0.35 is added, so there it is
            // full only behind -0.45; the cloud makes the border ragged.
            var blanket = Step(0.02f, -0.10f, t.At.Z + 0.35f * (Cloud(t.At * 5) - 0.5f) + 0.35f * Step(1.15f, 0.75f, t.At.Y));
            // Spots are holes in the blanket here, where the first coat shows. With luck 1 a hole
            // reaches to 0.026 and the blanket is whole again at 0.034.
            return t.Part == Part.Hair ? blanket : blanket * Step(0.012f, 0.020f, distance - 0.014f * luck);
        });
    }

    private static byte[] Leopard(Texel[] texels)
    {
        var spots = new Spots(texels, 0.095f, 9000, _ => true);
        return Mask(texels, t =>
        {
            if (t.Part == Part.Hair) return 0;
            var (distance, _, luck) = spots.Nearest(t.At);
            var size = (0.018f + 0.020f * luck) * (t.At.Y > 1.5f || t.At.Y < 0.6f ? 0.7f : 1);
            return Step(size + 0.004f, size - 0.004f, distance + 0.012f * (Noise(t.At * 40) - 0.5f));
        });
    }

    private static float Zebra(Texel t)
    {
        if (t.Part == Part.Hair) return 0;
        var wave = Sin((t.At.Y + 0.05f * Abs(t.At.Z) + 0.02f * Noise(t.At * 9)) * 62);
        // Taking more from the wave as the height grows lets only its crests through, so stripes
        // get thinner upward before they end.
        return Step(-0.05f, 0.25f, wave - 2.2f * Step(0.62f, 1.02f, t.At.Y)) * Step(0.79f, 0.74f, t.At.Y); // the last one would be a hairline
    }

    private static readonly (float Z, float Y, float Size, float Turn)[] Curls =
    [
        (-0.42f, 1.14f, 0.23f, 1), (-0.02f, 1.08f, 0.17f, -1), (0.34f, 1.12f, 0.22f, 1), (0.60f, 1.50f, 0.13f, -1),
        (-0.22f, 0.86f, 0.10f, -1), (0.16f, 0.86f, 0.09f, 1), (-0.23f, 1.32f, 0.10f, -1), (0.14f, 1.32f, 0.09f, 1),
    ];

    /// <summary>Curls on neck, shoulder, flank and rump, drawn on the side view.</summary>
    private static float Swirls(Texel t)
    {
        if (t.Part == Part.Hair) return Step(0.55f, 0.8f, t.Hair.Along) * 0.8f;
        var best = 0f;
        foreach (var (z, y, size, turn) in Curls)
        {
            float dz = t.At.Z - z, dy = t.At.Y - y, radius = Sqrt(dz * dz + dy * dy) / size;
            if (radius > 1) continue;
            // The angle as a share of a turn, plus a term that grows with the radius, makes a
            // spiral that winds 1.6 turns from centre to rim.
            var arm = Atan2(dy, dz * turn) / (2 * PI) + 1.6f * Sqrt(radius);
            // Now 0 in the middle of the line and 0.5 between two. Dropping whole turns also hides
            // the jump where Atan2 goes from PI to -PI.
            arm = Abs(arm - Floor(arm) - 0.5f);
            // The line tapers: at the rim 0.16 is added, so only an arm below 0.04 still shows.
            // Abs(t.Normal.X) keeps curls on the flanks, and Max lets them overlap without erasing
            // each other.
            best = Max(best, Step(0.20f, 0.15f, arm + 0.16f * Step(0.4f, 1, radius)) * Step(0.2f, 0.4f, Abs(t.Normal.X)));
        }
        return best;
    }

    private static byte[] Stars(Texel[] texels)
    {
        var stars = new Spots(texels, 0.15f, 6000, t => t.At.Y > 0.3f);
        return Mask(texels, t =>
        {
            if (t.Part == Part.Hair) return Step(0.5f, 0.9f, t.Hair.Along);
            var (distance, at, luck) = stars.Nearest(t.At);
            // A star in the plane of the coat, its first ray up.
            var away = t.At - at;
            // The helper axis changes where the normal is nearly vertical, because the cross
            // product of parallel vectors has no length to normalize.
            var side = Vector3.Normalize(Vector3.Cross(Abs(t.Normal.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, t.Normal));
            var angle = Atan2(Vector3.Dot(away, side), Vector3.Dot(away, Vector3.Cross(t.Normal, side))) / (2 * PI) * 5;
            var ray = Abs(angle - Floor(angle) - 0.5f) * 2; // 1 along a ray, 0 between two
            // Squaring makes the rays slim. With luck 0 a star reaches 0.028 along a ray and about
            // 0.012 between two.
            var size = (0.028f + 0.022f * luck) * (0.42f + 0.58f * ray * ray);
            return Step(size + 0.003f, size - 0.003f, distance);
        });
    }

    private static byte[] Dapples(Texel[] texels)
    {
        var spots = new Spots(texels, 0.085f, 6000, t => t.At.Y > 0.7f && t.At.Z < 0.6f);
        return Mask(texels, t => t.Part == Part.Hair ? 0 : Step(0.046f, 0.02f, spots.Nearest(t.At).Distance) * Step(0.7f, 0.95f, t.At.Y));
    }

    /// <summary>Caked on the legs, in patches where the horse has rolled, and in splashes all over.</summary>
    private static byte[] Mud(Texel[] texels)
    {
        var splashes = new Spots(texels, 0.13f, 5000, _ => true);
        return Fill(texels, t =>
        {
            if (t.Part == Part.Eye) return default;
            var (distance, _, luck) = splashes.Nearest(t.At);
            var legs = Step(0.78f, 0.72f, t.At.Y + 0.5f * (Cloud(t.At * 7) - 0.5f));
            var patches = Step(0.53f, 0.56f, Cloud(t.At * 3.1f + new Vector3(2.2f, 6.1f, 0.7f)) + 0.05f * (Noise(t.At * 30) - 0.5f));
            // Squaring luck makes large drops rare: 0.5 gives a radius of about 0.009, 1 gives
            // 0.035.
            var drops = Step(0.005f, 0, distance - 0.035f * luck * luck);
            // The noise keeps mud between 0.78 and 0.98 of its strength, and the added 0.02 brings
            // the most to exactly 1.
            return new(Max(Max(legs, patches), drops) * (0.78f + 0.2f * Noise(t.At * 18)) + 0.02f);
        });
    }

    private static byte[] Sparkle(Texel[] texels)
    {
        var spots = new Spots(texels, 0.05f, 9000, _ => true);
        return Mask(texels, t =>
        {
            var (distance, _, luck) = spots.Nearest(t.At);
            return t.Part == Part.Hair ? Step(0.80f, 0.92f, Noise(t.At * 60)) : Step(0.004f + 0.008f * luck, 0, distance);
        });
    }

    /// <summary>Soft clouds that repeat without a seam, for pictures that move over the coat.</summary>
    private static byte[] Clouds()
    {
        var pixels = new byte[Sheet.Size * Sheet.Size * 4];
        for (var i = 0; i < pixels.Length; i += 4)
        {
            // Column and row of the pixel, each stretched to one full turn over the sheet.
            float u = i / 4 % Sheet.Size * 2 * PI / Sheet.Size, v = i / 4 / Sheet.Size * 2 * PI / Sheet.Size;
            // Seamless because u and v enter the sines only in whole multiples. The three weights
            // add up to 0.5, so the value stays between 0 and 1 and the clamp catches only
            // rounding.
            var value = 0.5f + 0.22f * Sin(u + 1.3f * Sin(v)) + 0.18f * Sin(2 * v + Sin(2 * u + 1)) + 0.10f * Sin(3 * u - 2 * v);
            pixels[i] = pixels[i + 1] = pixels[i + 2] = (byte)(255 * Math.Clamp(value, 0, 1));
            pixels[i + 3] = 255;
        }
        return pixels;
    }
}
