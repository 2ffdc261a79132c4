namespace Core.Income;

public readonly partial struct PlaceValueNumberInt : ISpanFormattable
{
    // From S upward all count alike: only small amounts of gems are ever read from such texts.
    private static readonly (string Suffix, long Size)[] ReadSuffixes =
    [
        ("Qi", 1_000_000_000_000_000_000),
        ("Sp", 1_000_000_000_000_000_000),
        ("Oс", 1_000_000_000_000_000_000),
        ("K", 1_000),
        ("M", 1_000_000),
        ("B", 1_000_000_000),
        ("T", 1_000_000_000_000),
        ("Q", 1_000_000_000_000_000),
        ("S", 1_000_000_000_000_000_000),
        ("N", 1_000_000_000_000_000_000),
        ("D", 1_000_000_000_000_000_000),
    ];

    /// <summary>All digits. What is stored, and what a number is known by outside memory.</summary>
    public override string ToString() => _value.ToString();

    /// <summary>At most three leading digits, a letter for the size, and a decimal even if it is zero: 1.5K, 2.0K.</summary>
    public string FormatToBigNumber() => $"{this:fixed}";

    /// <summary>All digits in groups of three.</summary>
    public string ToStringDisplay(string? separator) => $"{this:grouped}".Replace(",", separator);

    public string ToString(string? format, IFormatProvider? formatProvider) => format switch
    {
        "short" => $"{this:short}",
        "price" => $"{this:price}",
        "fixed" => FormatToBigNumber(),
        "grouped" => ToStringDisplay(","),
        _ => _value.ToString(format),
    };

    /// <summary>
    /// In a text, <c>{amount:short}</c> is 1.5K or 2K, and <c>{amount:grouped}</c> is 1,500. <c>{amount:price}</c> is short too, but never less
    /// than is asked: whoever has as much as it says can pay.
    /// </summary>
    public bool TryFormat(Span<char> destination, out int charsWritten, ReadOnlySpan<char> format, IFormatProvider? provider) => format switch
    {
        "short" => TryShorten(destination, out charsWritten, keepsZero: false),
        "price" => RoundUp(destination).TryShorten(destination, out charsWritten, keepsZero: false),
        "fixed" => TryShorten(destination, out charsWritten, keepsZero: true),
        "grouped" => (_value / BigInteger.Pow(10, _hiddenZeros)).TryFormat(destination, out charsWritten, "N0"),
        _ => _value.TryFormat(destination, out charsWritten, format),
    };

    /// <summary>Reads "1500" as well as "1.5K".</summary>
    public static bool TryParseFromBigNumber(string? text, out PlaceValueNumberInt result)
    {
        result = default;
        if (string.IsNullOrEmpty(text)) return false;
        if (long.TryParse(text, out var plain))
        {
            result = plain;
            return true;
        }
        foreach (var (suffix, size) in ReadSuffixes)
        {
            if (!text.EndsWith(suffix, StringComparison.OrdinalIgnoreCase)) continue;
            if (!double.TryParse(text.AsSpan()[..^suffix.Length], NumberStyles.Float, null, out var number)) continue;
            result = (PlaceValueNumberInt)(number * size);
            return true;
        }
        return false;
    }

    /// <summary>To what its short form can show.</summary>
    private PlaceValueNumberInt RoundUp(Span<char> digits)
    {
        if (!_value.TryFormat(digits, out var length)) return this;
        var form = PlaceValueFormatData.GetFormatData(length);
        var step = BigInteger.Pow(10, form.Size - form.Fractional);
        return new((_value + step - 1) / step * step);
    }

    private bool TryShorten(Span<char> text, out int length, bool keepsZero)
    {
        if (!_value.TryFormat(text, out length)) return false;
        var form = PlaceValueFormatData.GetFormatData(_value.Sign < 0 ? length - 1 : length);
        length -= form.Size; // what follows is written over the digits that are left out
        if (form.Fractional > 0 && (keepsZero || text[length] != '0'))
        {
            text.Slice(length, form.Fractional).CopyTo(text[(length + 1)..]);
            text[length] = '.';
            length += 1 + form.Fractional;
        }
        form.Key.CopyTo(text[length..]);
        length += form.Key.Length;
        return true;
    }
}
