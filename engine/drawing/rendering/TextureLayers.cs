using System.Buffers;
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
        var (pixels, smaller) = (picture.Pixels, ArrayPool<byte>.Shared.Rent(picture.Pixels.Length / 4));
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
            Halve(pixels, smaller, size / 2);
            pixels = smaller;
        }
        ArrayPool<byte>.Shared.Return(smaller);
    }

    /// <summary>Both may be the same: nothing is written before it has been read.</summary>
    private static void Halve(byte[] pixels, byte[] half, int size)
    {
        var line = size * 8;
        for (var y = 0; y < size; y++)
            for (var x = 0; x < size * 4; x++)
            {
                var from = 2 * y * line + (x / 4 * 8) + x % 4;
                half[y * size * 4 + x] = (byte)((pixels[from] + pixels[from + 4] + pixels[from + line] + pixels[from + line + 4] + 2) / 4);
            }
    }
}
