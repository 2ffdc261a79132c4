/*
 * Makes a picture of 512 by 512 pixels, or takes it from the cache while the stamp of its recipe
 * is unchanged. Paint fills three layers of floats, one for each colour: Drift computes one from
 * waves, Dab strokes the other two at random places. Byte then packs them into pixels. Every layer
 * has to wrap at the edges, as the picture is repeated over the ground.
 */
using System.Runtime.InteropServices;

namespace Content.Art;

/// <summary>Paints the small repeating picture that gives the ground its grain: red holds strokes of grass, green crumbs of earth, blue a slow drift.</summary>
public static class Grain
{
    /// <summary>
    /// Must stay a power of two, because Dab wraps with Size - 1 as a bit mask.
    /// </summary>
    private const int Size = 512;

    /// <summary>One picture for every land.</summary>
    public static Picture Get(MakingCache cache) => new(Size, Size, cache.Get(
        "art/grain",
        Recipes.Stamp("art/Grain"),
        static reader => reader.ReadBytes(Size * Size * 4),
        static (writer, pixels) => writer.Write(pixels),
        Paint));

    private static byte[] Paint()
    {
        // The fixed seed gives the same picture each time. Adding or moving a call to random
        // shifts all strokes after it.
        var random = new Random(3);
        var grass = new float[Size * Size];
        var crumbs = new float[Size * Size];
        var drift = new float[Size * Size];
        // Drift needs neither random nor its neighbours, so its pixels can be computed in any
        // order. The strokes below overlap and must keep theirs.
        Parallel.For(0, drift.Length, i => drift[i] = Drift(i % Size, i / Size));
        Array.Fill(grass, 0.5f);
        Array.Fill(crumbs, 0.5f);
        for (var i = 0; i < 5200; i++)
        {
            var foot = new Vector2(random.Next(Size), random.Next(Size));
            var tip = foot + new Vector2(random.NextSingle() * 16 - 8, 9 + random.NextSingle() * 13);
            var isLight = random.NextSingle() > 0.42f;
            Dab(grass, foot, tip, radiusA: 2.6f, radiusB: 0.8f, value: isLight ? 0.85f : 0.2f, strength: 0.5f);
        }
        var shade = new Vector2(1.2f, -1.5f);
        for (var i = 0; i < 900; i++)
        {
            Vector2 from = new(random.Next(Size), random.Next(Size)), to = from + new Vector2(random.NextSingle() * 7, random.NextSingle() * 3);
            var radius = 1.5f + 3.5f * random.NextSingle() * random.NextSingle();
            // The dark dab comes first, a little aside, and the light one covers all but its rim,
            // which remains as a shadow.
            Dab(crumbs, from + shade, to + shade, radius, radius, value: 0.2f, strength: 0.6f);
            Dab(crumbs, from, to, radius, radius, value: 0.8f, strength: 0.9f);
        }
        var picture = new byte[Size * Size * 4];
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.AsSpan());
        for (var i = 0; i < pixels.Length; i++) pixels[i] = Byte(grass[i]) | Byte(crumbs[i]) << 8 | Byte(drift[i]) << 16 | 255u << 24;
        return picture;
    }

    private static float Drift(float x, float y)
    {
        (x, y) = (x * 2 * MathF.PI / Size, y * 2 * MathF.PI / Size); // whole waves only, so that the picture repeats without a seam
        // Factors of x and y must stay whole numbers. The amplitudes add up to 0.56, so values may
        // slightly leave 0 to 1, and Byte clamps them.
        return 0.5f + 0.17f * MathF.Sin(2 * x + 2 * MathF.Sin(3 * y)) + 0.17f * MathF.Sin(3 * y + 2 * MathF.Sin(2 * x + 1))
            + 0.12f * MathF.Sin(7 * x + 3 * MathF.Sin(5 * y)) + 0.1f * MathF.Sin(11 * y + 3 * MathF.Sin(8 * x));
    }

    /// <summary>A soft stroke that gets thinner; what leaves the picture comes in again at the other side.</summary>
    private static void Dab(float[] canvas, Vector2 a, Vector2 b, float radiusA, float radiusB, float value, float strength)
    {
        Vector2 reach = new(MathF.Max(radiusA, radiusB) + 1), low = Vector2.Min(a, b) - reach, high = Vector2.Max(a, b) + reach, along = b - a;
        for (var y = (int)low.Y; y <= high.Y; y++)
            for (var x = (int)low.X; x <= high.X; x++)
            {
                var p = new Vector2(x, y);
                var t = Segments.Share(a, b, p);
                // Falls from full to nothing within one pixel around the radius: at radius 2.6 it
                // is full up to a distance of 2.1, half at 2.6 and gone at 3.1.
                var cover = Math.Clamp(float.Lerp(radiusA, radiusB, t) - Vector2.Distance(p, a + along * t) + 0.5f, 0, 1) * strength;
                // The mask takes -3 to 509 and 515 to 3.
                ref var pixel = ref canvas[(y & Size - 1) * Size + (x & Size - 1)];
                pixel = float.Lerp(pixel, value, cover);
            }
    }

    private static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255);
}
