using System.Reflection;
using System.Runtime.CompilerServices;
using static StbTrueTypeSharp.StbTrueType;

namespace Engine;

/// <summary>The widths of the letters, for texts of size 1. Needs no window.</summary>
public sealed unsafe class Font
{
    internal const float Em = 48; // pixels for a text of size 1

    private const float InlineWidth = 1.16f;

    private readonly ushort[] _index = new ushort[0x2300]; // by character; none of ours lies beyond
    private readonly float[] _advances, _kerning;

    public Font()
    {
        var codes = Enumerable.Range(0x20, 0x5F).Concat(Enumerable.Range(0xA0, 0x60)).Concat(Enumerable.Range(0x410, 0x40)); // Latin and Cyrillic
        Characters = [.. codes.Select(code => (char)code), .. "ЁёЄєІіЇїҐґ–—‘’“”„•…№−₽"];
        _advances = new float[Characters.Length];
        _kerning = new float[Characters.Length * Characters.Length];
        Array.Fill(_kerning, float.NaN);
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream("Nunito-ExtraBold.ttf")!;
        var file = new byte[stream.Length];
        stream.ReadExactly(file);
        Outlines = CreateFont(file, 0);
        Scale = stbtt_ScaleForPixelHeight(Outlines, Em);
        for (var i = 0; i < Characters.Length; i++)
        {
            int advance, bearing;
            stbtt_GetCodepointHMetrics(Outlines, Characters[i], &advance, &bearing);
            _advances[i] = advance * Scale / Em;
            _index[Characters[i]] = (ushort)i;
        }
    }

    internal char[] Characters { get; }
    internal stbtt_fontinfo Outlines { get; }
    internal float Scale { get; }

    public float Measure(ReadOnlySpan<char> text, float size)
    {
        var width = 0f;
        for (var i = 0; i < text.Length; i++) width += Advance(text, i);
        return width * size;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool Has(char character) => character < _index.Length && (_index[character] > 0 || character == ' ');

    /// <summary>How far the letter after this one stands.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal float Advance(ReadOnlySpan<char> text, int i)
    {
        if (text[i] >= Sprite.FirstInline) return InlineWidth;
        var index = Index(text[i]);
        return _advances[index] + (i + 1 < text.Length && text[i + 1] < Sprite.FirstInline ? Kerning(index, Index(text[i + 1])) : 0);
    }

    /// <summary>The number of a letter; those that the font lacks are question marks.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal int Index(char character) => _index[Has(character) ? character : '?'];

    /// <summary>How much further apart two letters stand than their widths say. The font is asked once for each pair.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float Kerning(int first, int second)
    {
        ref var kerning = ref _kerning[first * Characters.Length + second];
        return float.IsNaN(kerning) ? kerning = AskKerning(first, second) : kerning;
    }

    private float AskKerning(int first, int second) => stbtt_GetCodepointKernAdvance(Outlines, Characters[first], Characters[second]) * Scale / Em;
}
