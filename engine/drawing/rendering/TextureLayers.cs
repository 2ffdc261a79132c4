using System.Buffers;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Square pictures as layers of one texture. Each brings its own smaller copies along, since the card could only make those of
/// all layers at once.
/// </summary>
internal static unsafe class TextureLayers
{
    /// <summary>An empty one, bound to the active unit.</summary>
    public static uint Make(GL gl, int size, int layers)
    {
        var texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2DArray, texture);
        for (var level = 0; size > 0; level++, size /= 2)
            gl.TexImage3D(
                TextureTarget.Texture2DArray,
                level,
                InternalFormat.Rgba8,
                (uint)size,
                (uint)size,
                (uint)layers,
                0,
                PixelFormat.Rgba,
                PixelType.UnsignedByte,
                null);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        return texture;
    }

    /// <summary>Sends a picture to a layer of the one that is bound.</summary>
    public static void Fill(GL gl, int layer, Picture picture)
    {
        var pixels = picture.Pixels;
        var smaller = ArrayPool<byte>.Shared.Rent(pixels.Length / 4);
        for (var (level, size) = (0, picture.Width); size > 0; level++, size /= 2)
        {
            fixed (byte* data = pixels) gl.TexSubImage3D(
                TextureTarget.Texture2DArray,
                level,
                0,
                0,
                layer,
                (uint)size,
                (uint)size,
                1,
                PixelFormat.Rgba,
                PixelType.UnsignedByte,
                data);
            Halve(MemoryMarshal.Cast<byte, uint>(pixels), MemoryMarshal.Cast<byte, uint>(smaller.AsSpan()), size / 2);
            pixels = smaller;
        }
        ArrayPool<byte>.Shared.Return(smaller);
    }

    /// <summary>Both may be the same: nothing is written before it has been read.</summary>
    private static void Halve(ReadOnlySpan<uint> pixels, Span<uint> half, int size)
    {
        for (var y = 0; y < size; y++)
        {
            var upper = pixels.Slice(4 * y * size, 2 * size);
            var lower = pixels.Slice((4 * y + 2) * size, 2 * size);
            for (var x = 0; x < size; x++) half[y * size + x] = Mean(upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]);
        }
    }

    /// <summary>Two colours at a time: every other byte stays free, as room for the sum.</summary>
    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint EveryOther = 0x00FF00FF, Rounding = 0x00020002;
        var even = (a & EveryOther) + (b & EveryOther) + (c & EveryOther) + (d & EveryOther) + Rounding;
        var odd = (a >> 8 & EveryOther) + (b >> 8 & EveryOther) + (c >> 8 & EveryOther) + (d >> 8 & EveryOther) + Rounding;
        return (even >> 2 & EveryOther) | (odd >> 2 & EveryOther) << 8;
    }
}
