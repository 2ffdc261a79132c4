/*
 * Turns the font's characters into one shared picture of distances and remembers where each of
 * them lies. Fetch starts with an empty object, which either Read fills from the cache or Paint
 * fills anew; Pixels and _letters belong together and are set by both. Painting has two stages:
 * the static Paint measures single letters in parallel, then the other lays them out in rows, one
 * after another.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using static StbTrueTypeSharp.StbTrueType;

namespace Engine;

/// <summary>The font as one picture in which every point holds its distance to the letter's outline, so that text is sharp at any size.</summary>
internal sealed unsafe class Letters
{
    public const int Width = 1024, Height = 768;

    private const float Reach = 8; // pixels around a letter in which distances are known

    /// <summary>Where a letter lies in the picture, and where it stands on the line, for text of size 1.</summary>
    public readonly record struct Letter(Vector4 Source, Rect Box);

    public readonly byte[] Pixels = new byte[Width * Height];

    private readonly Font _font;
    private readonly Letter[] _letters;

    private Letters(Font font)
    {
        _font = font;
        _letters = new Letter[font.Characters.Length];
    }

    public ref readonly Letter this[char character] => ref _letters[_font.Index(character)];

    /// <summary>
    /// A view of _letters itself, so Read fills the places by writing into it. The memory layout of
    /// Letter is thereby also the format in the cache.
    /// </summary>
    private Span<byte> Places => MemoryMarshal.AsBytes(_letters.AsSpan());

    /// <summary>Font and recipe are both part of the engine, so what was kept is right for as long as that stays the same.</summary>
    public static Letters Fetch(MakingCache? cache)
    {
        var letters = new Letters(new Font());
        var stamp = typeof(Letters).Module.ModuleVersionId.ToString();
        return cache == null ? letters.Paint() : cache.Get("pictures/letters", stamp, letters.Read, static (writer, made) => made.Write(writer), letters.Paint);
    }

    private Letters Read(BinaryReader reader)
    {
        // Order and lengths must match Write; ReadExactly throws if the data ends too early.
        reader.BaseStream.ReadExactly(Pixels);
        reader.BaseStream.ReadExactly(Places);
        return this;
    }

    private void Write(BinaryWriter writer)
    {
        writer.Write(Pixels);
        writer.Write(Places);
    }

    private Letters Paint()
    {
        var pictures = new (byte[] Pixels, int Width, int Height, int Left, int Top)[_letters.Length];
        // Each letter fills only its own slot, so the order does not matter here. Below it does,
        // since a place depends on the letters before it.
        Parallel.For(0, _letters.Length, i => pictures[i] = Paint(_font.Outlines, _font.Characters[i], _font.Scale));

        int x = 0, y = 0, line = 0;
        for (var i = 0; i < _letters.Length; i++)
        {
            var (pixels, width, height, left, top) = pictures[i];
            // At x 1000 a letter 30 wide would end at 1030, beyond 1024, so it opens a new row
            // under the tallest letter of this one. One free point keeps neighbours apart.
            if (x + width > Width)
            {
                x = 0;
                y += line + 1;
                line = 0;
            }
            // If the rows outgrow Height, this copy throws.
            for (var row = 0; row < height; row++) pixels.AsSpan(row * width, width).CopyTo(Pixels.AsSpan((y + row) * Width + x));
            _letters[i] = new(new Vector4(x, y, width, height) / new Vector4(Width, Height, Width, Height),
                new(left / Font.Em, top / Font.Em, width / Font.Em, height / Font.Em));
            x += width + 1;
            line = Math.Max(line, height);
        }
        return this;
    }

    private static (byte[] Pixels, int Width, int Height, int Left, int Top) Paint(stbtt_fontinfo font, char character, float scale)
    {
        stbtt_vertex* points;
        var count = stbtt_GetCodepointShape(font, character, &points);
        if (count == 0) return ([], 0, 0, 0, 0);
        var lines = new List<List<Vector2>>();
        for (var i = 0; i < count; i++)
        {
            // The font counts y upward, the picture downward.
            Vector2 to = new Vector2(points[i].x, -points[i].y) * scale / Font.Em, bend = new Vector2(points[i].cx, -points[i].cy) * scale / Font.Em;
            // A curve becomes four straight pieces: points at 0.25, 0.5 and 0.75 here, its end
            // below.
            if (points[i].type == STBTT_vmove) lines.Add([]);
            else if (points[i].type == STBTT_vcurve && lines[^1][^1] is var from)
                for (var t = 0.25f; t < 1; t += 0.25f) lines[^1].Add(Vector2.Lerp(Vector2.Lerp(from, bend, t), Vector2.Lerp(bend, to, t), t));
            lines[^1].Add(to);
        }
        stbtt_FreeShape(font, points);

        var shape = Outline.Polygon(0, [.. lines.Select(line => line.ToArray())]);
        int left, top, right, bottom;
        stbtt_GetCodepointBitmapBox(font, character, scale, scale, &left, &top, &right, &bottom);
        // The margin gives the distances room to fade out before the picture ends.
        left -= (int)Reach;
        top -= (int)Reach;
        right += (int)Reach;
        bottom += (int)Reach;
        var (width, height) = (right - left, bottom - top);
        var pixels = new byte[width * height];
        for (var i = 0; i < pixels.Length; i++)
        {
            var distance = shape.At(new Vector2(left + i % width + 0.5f, top + i / width + 0.5f) / Font.Em) * Font.Em;
            // The outline is 128, 4 pixels outside 64, 8 pixels outside 0. At 8 inside the sum is
            // 256, which only the clamp fits into a byte.
            pixels[i] = (byte)Math.Clamp(128 - 128 * distance / Reach, 0, 255);
        }
        return (pixels, width, height, left, top);
    }
}
