using System.Numerics;

namespace Engine;

/// <summary>A picture or icon, known by this handle everywhere. It is painted from its recipe when it is first seen.</summary>
public sealed class Sprite(string name, Action<Painter>? recipe = null, int width = Sprite.IconSize, int height = Sprite.IconSize)
{
    public const int IconSize = 256;
    public const char FirstInline = '\uE000';

    public string Name => name;
    public int Width => width;
    public int Height => height;
    public Action<Painter>? Recipe => recipe;

    /// <summary>A picture that somebody else fills, such as a camera, in place of a recipe.</summary>
    public Picture? Live { get; private init; }

    /// <summary>The part of that picture which it shows: left, top, width, height as shares.</summary>
    public Vector4 Part { get; private init; } = new(0, 0, 1, 1);

    /// <summary>How many pixels make one unit of the recipe, whose middle is 0, 0. Large pictures need finer lines than icons.</summary>
    public float Scale { get; init; } = height / 2f;
    public float Lines { get; init; } = 1;

    /// <summary>The character, from <see cref="FirstInline"/> on, that stands for it inside a text.</summary>
    public char Inline { get; init; }

    /// <summary>Pixels on each side that keep their size when the picture is stretched.</summary>
    public float Border { get; init; }

    public static Sprite Of(string name, Picture picture) => new(name, null, picture.Width, picture.Height) { Live = picture };

    /// <summary>One of several that lie in the same picture, its place given in pixels.</summary>
    public static Sprite Of(string name, Picture picture, Rect part) => new(name, null, (int)part.Width, (int)part.Height)
    {
        Live = picture,
        Part = new Vector4(part.X, part.Y, part.Width, part.Height) / new Vector4(picture.Width, picture.Height, picture.Width, picture.Height),
    };

    /// <summary>What it shows, as a picture whose pixels can be read and changed.</summary>
    public Picture CreateReadableTexture() => Live == null ? new(Width, Height, Paint())
        : Live.Copy(new(Part.X * Live.Width, Part.Y * Live.Height, Width, Height), Width, Height);

    /// <summary>Painted, or as it was kept when its recipes bore the same stamp.</summary>
    public Picture Fetch(MakingCache? cache, string stamp) =>
        new(Width, Height, cache == null ? Paint() : cache.Get($"pictures/{Name}", stamp, Read, static (writer, pixels) => writer.Write(pixels), Paint));

    public override string ToString() => name;

    private byte[] Paint()
    {
        var painter = new Painter(Width, Height, Scale, Lines);
        Recipe?.Invoke(painter);
        return painter.Read();
    }

    private byte[] Read(BinaryReader reader)
    {
        var pixels = new byte[Width * Height * 4];
        reader.BaseStream.ReadExactly(pixels);
        return pixels;
    }
}
