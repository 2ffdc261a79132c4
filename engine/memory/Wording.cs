/*
 * Puts text together in one buffer per thread, which is kept for the next text. An interpolated
 * string becomes a constructor call and one append per piece, and Letters shows the filled part.
 * Starting another text on that thread overwrites this one.
 */
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>An interpolated text that never becomes a string. Its letters hold until the next one is put together.</summary>
[InterpolatedStringHandler]
public ref struct Wording
{
    [ThreadStatic] private static char[]? _room;
    private int _length;

    public Wording(int literalLength, int formattedCount) => _room ??= new char[128];

    public readonly ReadOnlySpan<char> Letters => _room.AsSpan(0, _length);

    private readonly Span<char> Rest => _room.AsSpan(_length);

    /// <summary>For authored words, in which <c>{0}</c> stands for the value.</summary>
    public static Wording Of<T>(string format, T value) where T : ISpanFormattable
    {
        const string Gap = "{0}";
        var gap = format.IndexOf(Gap, StringComparison.Ordinal);
        if (gap < 0) throw new FormatException($"\"{format}\" has no {Gap}.");
        // Only the first gap is filled: "Level {0}!" with 7 gives "Level 7!".
        return $"{format.AsSpan(0, gap)}{value}{format.AsSpan(gap + Gap.Length)}";
    }

    public Wording Between(string before, string after)
    {
        // With "<" before "12" the buffer goes from "12<" to "112" to "<12"; the copy may overlap
        // itself.
        AppendLiteral(before); // only for the room
        _room.AsSpan(0, _length - before.Length).CopyTo(_room.AsSpan(before.Length));
        before.CopyTo(_room);
        AppendLiteral(after);
        return this;
    }

    public void AppendLiteral(string letters) => AppendFormatted(letters);

    public void AppendFormatted(ReadOnlySpan<char> letters)
    {
        while (!letters.TryCopyTo(Rest)) Grow();
        _length += letters.Length;
    }

    /// <summary>
    /// A false TryFormat is taken as lack of room, so it tries again after each doubling.
    /// </summary>
    public void AppendFormatted<T>(T value, string? format = null) where T : ISpanFormattable
    {
        int written;
        while (!value.TryFormat(Rest, out written, format, CultureInfo.InvariantCulture)) Grow();
        _length += written;
    }

    /// <summary>
    /// Keeps the letters written so far, but in a new array, so Rest must be read afresh
    /// afterwards.
    /// </summary>
    private static void Grow() => Array.Resize(ref _room, 2 * _room!.Length);
}
