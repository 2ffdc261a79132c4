namespace Engine;

/// <summary>A picture of plain pixels: red, green, blue and opacity, a byte each, the upper line first.</summary>
public sealed class Picture
{
    public Picture(int width, int height, byte[]? pixels = null)
    {
        (Width, Height, Pixels) = (width, height, pixels ?? new byte[width * height * 4]);
        if (Pixels.Length != width * height * 4) throw new ArgumentException($"{width}x{height} pixels need {width * height * 4} bytes, not {Pixels.Length}.");
    }

    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels { get; }

    /// <summary>Grows with every change, so that copies elsewhere know when they are old.</summary>
    public int Version { get; private set; }

    /// <summary>Tells that the pixels are others now.</summary>
    public void Changed() => Version++;

    public void Save(string path) => Png.Write(path, Pixels, Width, Height);
}
