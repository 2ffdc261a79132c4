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
                pixels[i * 4] = (byte)c.X;
                pixels[i * 4 + 1] = (byte)c.Y;
                pixels[i * 4 + 2] = (byte)c.Z;
                pixels[i * 4 + 3] = 255;
            }
        });
        return pixels;
    }

    public static Vector3 Rgb(uint hex) => new Vector3(hex >> 16 & 255, hex >> 8 & 255, hex & 255) / 255;

    /// <summary>0 before the first value, 1 after the second, smooth between them. They may also fall.</summary>
    public static float Step(float from, float to, float value) => Smooth.Step(from, to, value);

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
