using static System.MathF;

namespace Content.Art.Horses;

/// <summary>What all brushes share: colours, soft edges and noise.</summary>
public static class Paint
{
    /// <summary>Paints the sheet texel by texel, from where each lies on the horse.</summary>
    public static byte[] Fill(Texel[] texels, Func<Texel, Vector3> brush)
    {
        var pixels = new byte[texels.Length * 4];
        Parallel.For(0, Sheet.Size, line =>
        {
            for (var i = line * Sheet.Size; i < (line + 1) * Sheet.Size; i++)
            {
                if (texels[i].Ring == 0) continue;
                var c = Vector3.Clamp(brush(texels[i]), Vector3.Zero, Vector3.One) * 255;
                (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2], pixels[i * 4 + 3]) = ((byte)c.X, (byte)c.Y, (byte)c.Z, 255);
            }
        });
        return pixels;
    }

    public static Vector3 Rgb(uint hex) => new Vector3(hex >> 16 & 255, hex >> 8 & 255, hex & 255) / 255;

    /// <summary>0 before the first value, 1 after the second, smooth between them. They may also fall.</summary>
    public static float Step(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Soft noise from 0 to 1 with features about one unit wide.</summary>
    public static float Noise(Vector3 p)
    {
        int x = (int)Floor(p.X), y = (int)Floor(p.Y), z = (int)Floor(p.Z);
        var t = p - new Vector3(x, y, z);
        t = t * t * (new Vector3(3) - 2 * t);
        float Line(int j, int k) => float.Lerp(Hash(x, y + j, z + k), Hash(x + 1, y + j, z + k), t.X);
        return float.Lerp(float.Lerp(Line(0, 0), Line(1, 0), t.Y), float.Lerp(Line(0, 1), Line(1, 1), t.Y), t.Z);
    }

    /// <summary>Noise with finer and finer detail.</summary>
    public static float Cloud(Vector3 p) => 0.55f * Noise(p) + 0.28f * Noise(p * 2.1f + new Vector3(7)) + 0.17f * Noise(p * 4.3f + new Vector3(3));

    public static float Hash(int x, int y, int z)
    {
        var h = (uint)(x * 374761393 + y * 668265263 + z * 2147483647);
        h = (h ^ h >> 13) * 1274126177;
        return ((h ^ h >> 16) & 0xFFFF) / 65535f;
    }
}

/// <summary>Random places on the coat that keep a distance from each other, for spots, rings and stars.</summary>
public sealed class Spots
{
    private readonly List<(Vector3 At, float Luck)> _spots = [];

    public Spots(Texel[] texels, float distance, int tries, Predicate<Texel> where)
    {
        var random = new Random(5);
        for (var i = 0; i < tries; i++)
        {
            var texel = texels[random.Next(texels.Length)];
            if (texel.Ring == 0 || texel.Part != Part.Fur || !where(texel)) continue;
            if (_spots.TrueForAll(s => Vector3.DistanceSquared(s.At, texel.At) > distance * distance)) _spots.Add((texel.At, random.NextSingle()));
        }
        _spots.Sort((a, b) => a.At.Z.CompareTo(b.At.Z));
    }

    /// <summary>How far the nearest spot is, where it is, and a random number of its own.</summary>
    public (float Distance, Vector3 At, float Luck) Nearest(Vector3 p)
    {
        int low = 0, high = _spots.Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (_spots[middle].At.Z < p.Z) low = middle + 1;
            else high = middle;
        }
        var (best, found) = (float.MaxValue, 0);
        for (var i = low; i < _spots.Count && _spots[i].At.Z - p.Z < best; i++) Try(i);
        for (var i = low - 1; i >= 0 && p.Z - _spots[i].At.Z < best; i--) Try(i);
        return (best, _spots[found].At, _spots[found].Luck);

        void Try(int i)
        {
            var distance = Vector3.Distance(_spots[i].At, p);
            if (distance < best) (best, found) = (distance, i);
        }
    }
}
