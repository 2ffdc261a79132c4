using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A picture of plain pixels: red, green, blue and opacity, a byte each, the upper line first.</summary>
public sealed class Picture
{
    private Func<byte[]>? _fetch;

    public Picture(int width, int height, byte[]? pixels = null)
    {
        (Width, Height) = (width, height);
        if (pixels == null) return;
        if (pixels.Length != width * height * 4) throw new ArgumentException($"{width}x{height} pixels need {width * height * 4} bytes, not {pixels.Length}.");
        Pixels = pixels;
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>They take no memory before somebody asks for them: what a camera draws can stay on the graphics card.</summary>
    public byte[] Pixels { get => _fetch?.Invoke() ?? (field ??= new byte[Width * Height * 4]); }

    /// <summary>Grows with every change, so that copies elsewhere know when they are old.</summary>
    public int Version { get; private set; }

    /// <summary>One that never changes and keeps no pixels: they are fetched anew each time that somebody asks for them.</summary>
    public static Picture Lent(int width, int height, Func<byte[]> fetch) => new(width, height) { _fetch = fetch };

    /// <summary>Tells that the pixels are others now.</summary>
    public void Changed() => Version++;

    /// <summary>A part of it as a picture of its own, in any size. Each pixel is the nearest one here, so edges stay sharp.</summary>
    public Picture Copy(Rect part, int width, int height)
    {
        var copy = new Picture(width, height);
        Span<uint> from = MemoryMarshal.Cast<byte, uint>(Pixels.AsSpan()), to = MemoryMarshal.Cast<byte, uint>(copy.Pixels.AsSpan());
        for (var y = 0; y < height; y++)
        {
            var line = from.Slice((int)(part.Y + (y + 0.5f) * part.Height / height) * Width, Width);
            for (var x = 0; x < width; x++) to[y * width + x] = line[(int)(part.X + (x + 0.5f) * part.Width / width)];
        }
        return copy;
    }

    /// <summary>A copy in another size. Nothing is squeezed: what is too wide or too high is cut off, as much on one side as on the other.</summary>
    public Picture MyResize(int newWidth, int newHeight)
    {
        var shape = (float)newWidth / newHeight;
        var (width, height) = shape * Height < Width ? ((int)(shape * Height), Height) : (Width, (int)(Width / shape));
        return Copy(new((Width - width) / 2, (Height - height) / 2, width, height), newWidth, newHeight);
    }

    /// <summary>From a PNG that <see cref="Save"/> has written, or from one with 256 colours and unfiltered lines.</summary>
    public static Picture Read(Stream png) => Png.Read(png);

    public void Save(string path) => Png.Write(path, Pixels, Width, Height);
}
