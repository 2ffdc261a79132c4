/*
 * Copies the bound read framebuffer into a picture, then turns and fills it in place.
 */
using Silk.NET.OpenGL;

namespace Engine;

internal static unsafe class Pixels
{
    /// <summary>Reads back what was drawn: the right way up, and opaque.</summary>
    public static Picture Read(GL gl, int width, int height)
    {
        var picture = new Picture(width, height);
        var pixels = picture.Pixels;
        // Four bytes a pixel, so rows need no padding under OpenGL's default alignment.
        var line = picture.Width * 4;
        fixed (byte* p = pixels) gl.ReadPixels(0, 0, (uint)picture.Width, (uint)picture.Height, PixelFormat.Rgba, PixelType.UnsignedByte, p);
        var spare = new byte[line];
        // OpenGL delivers the bottom row first. Of 5 rows, 0 and 4, then 1 and 3 change places; 2
        // stays.
        for (var (low, high) = (0, picture.Height - 1); low < high; low++, high--)
        {
            pixels.AsSpan(low * line, line).CopyTo(spare);
            pixels.AsSpan(high * line, line).CopyTo(pixels.AsSpan(low * line));
            spare.CopyTo(pixels.AsSpan(high * line));
        }
        for (var i = 3; i < pixels.Length; i += 4) pixels[i] = 255;
        return picture;
    }
}
