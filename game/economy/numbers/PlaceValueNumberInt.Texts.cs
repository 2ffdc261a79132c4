using System.Globalization;

namespace Core.Income;

public readonly partial struct PlaceValueNumberInt
{
    private const int GroupLength = 3;
    private const int ShortText = 128;

    // From S upward all count alike: only small amounts of gems are ever read from such texts.
    private static readonly (string Suffix, long Size)[] ReadSuffixes =
    [
        ("Qi", 1_000_000_000_000_000_000), ("Sp", 1_000_000_000_000_000_000), ("Oс", 1_000_000_000_000_000_000), ("K", 1_000), ("M", 1_000_000),
        ("B", 1_000_000_000), ("T", 1_000_000_000_000), ("Q", 1_000_000_000_000_000), ("S", 1_000_000_000_000_000_000),
        ("N", 1_000_000_000_000_000_000), ("D", 1_000_000_000_000_000_000),
    ];

    /// <summary>All digits. What is stored, and what a number is known by outside memory.</summary>
    public override string ToString() => _value.ToString(CultureInfo.InvariantCulture);

    /// <summary>At most three leading digits, one decimal and a letter for the size: 1.5K.</summary>
    public string FormatToBigNumber()
    {
        var magnitude = BigInteger.Abs(_value);
        Span<char> digits = stackalloc char[ShortText];
        if (!magnitude.TryFormat(digits, out var length, provider: CultureInfo.InvariantCulture))
        {
            digits = magnitude.ToString(CultureInfo.InvariantCulture).ToCharArray();
            length = digits.Length;
        }
        var form = PlaceValueFormatData.GetFormatData(length);
        var whole = digits[..(length - form.Size)];
        var rest = digits.Slice(length - form.Size, form.Fractional);
        return $"{(_value.Sign < 0 ? "-" : "")}{whole}{(rest.Length > 0 ? "." : "")}{rest}{form.Key}";
    }

    /// <summary>All digits in groups of three.</summary>
    public string ToStringDisplay(string? separator)
    {
        var digits = BigInteger.Abs(_value).ToString(CultureInfo.InvariantCulture);
        digits = digits[..Math.Max(digits.Length - _hiddenZeros, 0)];
        if (digits.Length == 0) digits = "0";
        if (!string.IsNullOrEmpty(separator))
            for (var at = digits.Length - GroupLength; at > 0; at -= GroupLength) digits = digits.Insert(at, separator);
        return _value.Sign < 0 ? "-" + digits : digits;
    }

    /// <summary>Reads "1500" as well as "1.5K".</summary>
    public static bool TryParseFromBigNumber(string? text, out PlaceValueNumberInt result)
    {
        result = default;
        if (string.IsNullOrEmpty(text)) return false;
        if (long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var plain))
        {
            result = plain;
            return true;
        }
        foreach (var (suffix, size) in ReadSuffixes)
        {
            if (!text.EndsWith(suffix, StringComparison.OrdinalIgnoreCase)) continue;
            if (!double.TryParse(text.AsSpan()[..^suffix.Length], NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) continue;
            result = (PlaceValueNumberInt)(number * size);
            return true;
        }
        return false;
    }
}
