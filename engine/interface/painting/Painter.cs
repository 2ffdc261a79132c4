using System.Numerics;

namespace Engine;

/// <summary>Paints shapes over one another, each lit from the upper left like soft clay and edged in a darker tone of its own colour.</summary>
public sealed class Painter
{
    private const int Tile = 16;
    private static readonly Vector2 Light = Vector2.Normalize(new(-0.45f, -0.9f));
    private static readonly Vector3 Sun = new(1, 0.98f, 0.9f), Dusk = new(0.36f, 0.2f, 0.3f);

    /// <summary>The colour and opacity of a pixel, given its height in the picture (-1 to 1), its distance to the outline and the way out.</summary>
    private delegate Vector4 Tone(float height, float distance, Vector2 slope);

    private readonly int _width, _height;
    private readonly Vector4[] _pixels; // colour times opacity, opacity
    private readonly Matrix3x2 _toPixels, _toShape;
    private readonly float _scale, _lines;
    private Outline? _last;

    /// <summary>
    /// A picture whose middle is the point 0, 0 and where <paramref name="scale"/> pixels make one unit. Large pictures need finer lines than icons.
    /// </summary>
    public Painter(int width, int height, float scale, float lines = 1)
    {
        _width = width;
        _height = height;
        _pixels = new Vector4[width * height];
        _scale = scale;
        _lines = lines;
        _toPixels = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(width / 2f, height / 2f);
        Matrix3x2.Invert(_toPixels, out _toShape);
    }

    private Painter(Painter whole, Matrix3x2 place, float size)
    {
        _width = whole._width;
        _height = whole._height;
        _pixels = whole._pixels;
        _scale = whole._scale * size;
        _lines = whole._lines / size;
        _toPixels = place * whole._toPixels;
        Matrix3x2.Invert(_toPixels, out _toShape);
    }

    /// <summary>Puts a smaller, turned picture on top. Its edges stay as wide as all others.</summary>
    public Painter Add(double x, double y, double size, double degrees, Func<Painter, Painter> picture)
    {
        var place = Matrix3x2.CreateScale((float)size)
            * Matrix3x2.CreateRotation((float)(degrees * Math.PI / 180))
            * Matrix3x2.CreateTranslation((float)x, (float)y);
        picture(new(this, place, (float)size));
        return this;
    }

    /// <summary>A body with volume. <paramref name="line"/> is the width of its edge, <paramref name="bevel"/> how far the rounding reaches in.</summary>
    public Painter Fill(Outline shape, uint color, double line = 0.05, double bevel = 0.24)
    {
        var body = Color(color);
        var edge = (float)line * _lines;
        var round = (float)bevel;
        var light = Vector3.Lerp(body, Sun, 0.62f);
        var dark = Vector3.Lerp(body * 0.8f, Dusk, 0.28f);
        var ink = Vector3.Lerp(body * 0.5f, Dusk, 0.45f);
        _last = shape;
        return Paint(shape, edge, round, (height, distance, slope) =>
        {
            var tone = Vector3.Lerp(body, height < 0 ? light : dark, MathF.Min(MathF.Abs(height), 1) * 0.16f);
            var facing = Vector2.Dot(slope, Light);
            var depth = Math.Clamp(-distance / round, 0, 1);
            tone = Vector3.Lerp(tone, facing > 0 ? light : dark, MathF.Min(MathF.Abs(facing), 1) * (1 - depth) * (1 - depth) * 0.75f);
            var streak = (depth - 0.42f) / 0.16f;
            if (facing > 0.72f) tone = Vector3.Lerp(tone, Sun, MathF.Min((facing - 0.72f) * 4, 1) * MathF.Exp(-streak * streak) * 0.55f);
            return new(edge == 0 ? tone : Vector3.Lerp(ink, tone, Math.Clamp(0.5f - distance * _scale, 0, 1)), 1);
        });
    }

    /// <summary>A flat mark on the body painted last; it ends at that body's edge.</summary>
    public Painter Mark(Outline shape, uint color, double opacity = 1) => Flat(_last == null ? shape : shape & _last, color, opacity);

    /// <summary>A flat shape without edge or volume.</summary>
    public Painter Flat(Outline shape, uint color, double opacity = 1)
    {
        var paint = new Vector4(Color(color), (float)opacity);
        return Paint(shape, 0, 0, (_, _, _) => paint);
    }

    /// <summary>Colours that flow into each other from the top of the picture to its bottom.</summary>
    public Painter Wash(uint top, uint bottom)
    {
        var (from, to) = (new Vector4(Color(top), 1), new Vector4(Color(bottom), 1));
        return Paint(new(_ => -1000), 0, 0, (height, _, _) => Vector4.Lerp(from, to, height * 0.5f + 0.5f));
    }

    /// <summary>A light that fades toward its edge.</summary>
    public Painter Glow(double x, double y, double radius, uint color, double opacity)
    {
        var light = Color(color);
        var strong = (float)opacity;
        var far = (float)radius;
        return Paint(Outline.Disc(x, y, radius), 0, far, (_, distance, _) => new(light, strong * MathF.Pow(MathF.Min(-distance / far, 1), 2)));
    }

    /// <summary>The picture as bytes, colours multiplied with their opacity.</summary>
    public byte[] Read()
    {
        var bytes = new byte[_pixels.Length * 4];
        for (var i = 0; i < _pixels.Length; i++)
        {
            var p = Vector4.Clamp(_pixels[i], Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
            bytes[4 * i] = (byte)p.X;
            bytes[4 * i + 1] = (byte)p.Y;
            bytes[4 * i + 2] = (byte)p.Z;
            bytes[4 * i + 3] = (byte)p.W;
        }
        return bytes;
    }

    /// <summary>
    /// Paints what lies inside of the shape and <paramref name="edge"/> around it.
    /// Deeper inside than <paramref name="depth"/> the tone does not ask for exact distances.
    /// </summary>
    private Painter Paint(Outline shape, float edge, float depth, Tone tone)
    {
        var rows = (_height + Tile - 1) / Tile;
        if (_width * _height <= Sprite.IconSize * Sprite.IconSize)
            for (var i = 0; i < rows; i++) PaintRow(shape, edge, depth, tone, i * Tile);
        else Parallel.For(0, rows, i => PaintRow(shape, edge, depth, tone, i * Tile));
        return this;
    }

    private void PaintRow(Outline shape, float edge, float depth, Tone tone, int top)
    {
        const int row = Tile + 1;
        Span<float> distances = stackalloc float[row * row];
        for (var left = 0; left < _width; left += Tile)
        {
            var middle = shape.At(Point(left + Tile / 2, top + Tile / 2));
            var reach = (Tile * 0.75f + 1) / _scale;
            if (middle > edge + reach) continue; // the shape is too far away to touch this tile
            if (middle < -depth - reach) distances.Fill(middle);
            else
                for (var i = 0; i < distances.Length; i++) distances[i] = shape.At(Point(left + i % row + 0.5f, top + i / row + 0.5f));
            for (var y = 0; y < Math.Min(Tile, _height - top); y++)
                for (var x = 0; x < Math.Min(Tile, _width - left); x++)
                {
                    var i = y * row + x;
                    var cover = Math.Clamp(0.5f - (distances[i] - edge) * _scale, 0, 1);
                    if (cover <= 0) continue;
                    var slope = new Vector2(distances[i + 1] - distances[i], distances[i + row] - distances[i]) * _scale;
                    var color = tone((top + y) * 2f / _height - 1, distances[i], slope);
                    cover *= color.W;
                    ref var pixel = ref _pixels[(top + y) * _width + left + x];
                    pixel = pixel * (1 - cover) + color with { W = 1 } * cover;
                }
        }
    }

    private Vector2 Point(float x, float y) => Vector2.Transform(new(x, y), _toShape);

    private static Vector3 Color(uint rgb) => new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255;
}
