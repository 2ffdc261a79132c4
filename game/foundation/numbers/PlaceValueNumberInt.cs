/*
 * Wraps a BigInteger as an immutable amount, so sums and products do not overflow. Operators
 * between whole numbers are exact apart from the cut of a division, while real factors are first
 * turned into whole hundredths and shares into two significant digits. Operators build their
 * results from the bare value, so the count of hidden zeros, which matters to the grouped text
 * alone, is lost with any arithmetic. Equality, order and hash look at the value only.
 */
using System.Text.Json.Serialization;

namespace Core.Income;

/// <summary>A whole number of any size: every balance, cost, income, reward and price. Its default is zero.</summary>
[JsonConverter(typeof(PlaceValueNumberIntConverter))]
[StoredAs("Core.Income.PlaceValueNumberInt")]
public readonly partial struct PlaceValueNumberInt : IEquatable<PlaceValueNumberInt>, IComparable<PlaceValueNumberInt>, IComparable
{
    private const int Hundredths = 100; // real factors count in whole ones

    private readonly BigInteger _value;
    /// <summary>
    /// How many zeros a constructor appended: 5 with 3 zeros is worth 5000, but its grouped text is
    /// 5. It equals a plain 5000 all the same.
    /// </summary>
    private readonly int _hiddenZeros;

    internal PlaceValueNumberInt(BigInteger value) => _value = value;

    /// <summary>The number with so many zeros appended, which the grouped text leaves out again.</summary>
    public PlaceValueNumberInt(long number, int zeros = 0) : this(number * BigInteger.Pow(10, zeros)) => _hiddenZeros = zeros;

    public PlaceValueNumberInt(ulong number, int zeros = 0) : this(number * BigInteger.Pow(10, zeros)) => _hiddenZeros = zeros;

    /// <summary>Reads all digits, whatever stands between them. Only a minus sign at the very start counts.</summary>
    public PlaceValueNumberInt(string? text, int zeros = 0) : this(Read(text) * BigInteger.Pow(10, zeros)) => _hiddenZeros = zeros;

    public static PlaceValueNumberInt ZeroNumber => default;
    public static PlaceValueNumberInt OneNumber => 1;
    public static PlaceValueNumberInt OneHundredNumber => 100;

    /// <summary>Its value, which the grouped text shows whole.</summary>
    public PlaceValueNumberInt GetCopy() => new(_value);

    public static implicit operator PlaceValueNumberInt(int number) => new((BigInteger)number);

    public static implicit operator PlaceValueNumberInt(long number) => new((BigInteger)number);

    public static explicit operator PlaceValueNumberInt(ulong number) => new((BigInteger)number);

    /// <summary>
    /// Goes through double, so the check for endless values and for what is no number stands in one
    /// place.
    /// </summary>
    public static explicit operator PlaceValueNumberInt(float number) => (PlaceValueNumberInt)(double)number;

    /// <summary>Cut toward zero. What is no number or endless counts as zero.</summary>
    public static explicit operator PlaceValueNumberInt(double number) => double.IsFinite(number) ? new(new BigInteger(number)) : default;

    /// <summary>
    /// Large values lose their low digits, and what exceeds the range of a float becomes infinite.
    /// </summary>
    public static explicit operator float(PlaceValueNumberInt number) => (float)(double)number._value;

    public static explicit operator double(PlaceValueNumberInt number) => (double)number._value;

    public static PlaceValueNumberInt operator +(PlaceValueNumberInt a, PlaceValueNumberInt b) => new(a._value + b._value);

    public static PlaceValueNumberInt operator -(PlaceValueNumberInt a, PlaceValueNumberInt b) => new(a._value - b._value);

    public static PlaceValueNumberInt operator -(PlaceValueNumberInt a) => new(-a._value);

    public static PlaceValueNumberInt operator ++(PlaceValueNumberInt a) => a + 1;

    public static PlaceValueNumberInt operator *(PlaceValueNumberInt a, PlaceValueNumberInt b) => new(a._value * b._value);

    public static PlaceValueNumberInt operator *(PlaceValueNumberInt a, long b) => new(a._value * b);

    public static PlaceValueNumberInt operator *(long a, PlaceValueNumberInt b) => b * a;

    /// <summary>The factor counts in whole hundredths, cut after a product in its own precision: 1.05f is 1.04.</summary>
    public static PlaceValueNumberInt operator *(PlaceValueNumberInt a, float factor) => a * (PlaceValueNumberInt)(factor * Hundredths) / Hundredths;

    public static PlaceValueNumberInt operator *(float factor, PlaceValueNumberInt a) => a * factor;

    /// <summary>
    /// The product is cut before it is applied: 0.29 * 100 is slightly below 29 in a double, so
    /// 1000 * 0.29 gives 280. A factor between 0 and 0.01 gives zero.
    /// </summary>
    public static PlaceValueNumberInt operator *(PlaceValueNumberInt a, double factor) => a * (PlaceValueNumberInt)(factor * Hundredths) / Hundredths;

    public static PlaceValueNumberInt operator *(double factor, PlaceValueNumberInt a) => a * factor;

    /// <summary>Cut toward zero.</summary>
    public static PlaceValueNumberInt operator /(PlaceValueNumberInt a, PlaceValueNumberInt b) => new(a._value / b._value);

    public static PlaceValueNumberInt operator /(PlaceValueNumberInt a, long b) => new(a._value / b);

    public static PlaceValueNumberInt operator /(long a, PlaceValueNumberInt b) => new(a / b._value);

    /// <summary>
    /// The reciprocal is cut to hundredths as well: 1000 / 3f multiplies by 33 and divides by 100,
    /// which gives 330. A divisor above 100 gives zero, and so does 0f, whose endless reciprocal
    /// counts as zero; the whole-number divisions throw for zero instead.
    /// </summary>
    public static PlaceValueNumberInt operator /(PlaceValueNumberInt a, float b) => a * (1 / b);

    public static PlaceValueNumberInt operator /(PlaceValueNumberInt a, double b) => a * (1 / b);

    /// <summary>
    /// Multiplies by a share of two significant digits: 1 / 8 becomes 0.12, so 100f / 8 is 12. With
    /// a divisor of 1 the share is 1 and only the fraction of the first number is cut.
    /// </summary>
    public static PlaceValueNumberInt operator /(float a, PlaceValueNumberInt b) => (PlaceValueNumberInt)(IncompleteDivide(1, b) * a);

    public static PlaceValueNumberInt operator /(double a, PlaceValueNumberInt b) => (PlaceValueNumberInt)(IncompleteDivide(1, b) * a);

    /// <summary>Has the sign of the first number.</summary>
    public static PlaceValueNumberInt operator %(PlaceValueNumberInt a, PlaceValueNumberInt b) => new(a._value % b._value);

    public static bool operator ==(PlaceValueNumberInt a, PlaceValueNumberInt b) => a._value == b._value;

    public static bool operator !=(PlaceValueNumberInt a, PlaceValueNumberInt b) => a._value != b._value;

    public static bool operator <(PlaceValueNumberInt a, PlaceValueNumberInt b) => a._value < b._value;

    public static bool operator >(PlaceValueNumberInt a, PlaceValueNumberInt b) => a._value > b._value;

    public static bool operator <=(PlaceValueNumberInt a, PlaceValueNumberInt b) => a._value <= b._value;

    public static bool operator >=(PlaceValueNumberInt a, PlaceValueNumberInt b) => a._value >= b._value;

    /// <summary>A share from 0 to 1 with two significant digits, for bars and scores. Below zero it is one of the magnitudes.</summary>
    public static float IncompleteDivide(PlaceValueNumberInt a, PlaceValueNumberInt b)
    {
        // Has to come first, since the next check would answer 1 for zero of zero.
        if (b == 0) throw new DivideByZeroException();
        if (a >= b) return 1;
        if (a == 0) return 0;
        var raised = BigInteger.Abs(a._value);
        var whole = BigInteger.Abs(b._value);
        var places = 0;
        // The first number is the smaller one here, so only a negative one can reach this
        // magnitude: -5 of 3 gives -1.
        if (raised >= whole) return -1;
        // Raises the first number until it holds at least one whole, and counts the places. For 5
        // of 300 it becomes 500 after 2 places; the digit is 1, the rest of 200 gives a 6, and 1.6
        // / 100 is 0.016. It ends because zero has been answered above.
        for (; raised < whole; places++) raised *= 10;
        var digit = BigInteger.DivRem(raised, whole, out var rest);
        return a._value.Sign * b._value.Sign * ((float)digit + (float)(rest * 10 / whole) / 10) / MathF.Pow(10, places);
    }

    /// <summary>
    /// Brought to -1, 0 or 1, whatever size BigInteger's own answer has.
    /// </summary>
    public static int Compare(PlaceValueNumberInt a, PlaceValueNumberInt b) => Math.Sign(a._value.CompareTo(b._value));

    public int CompareTo(PlaceValueNumberInt other) => Compare(this, other);

    /// <summary>
    /// A null sorts before every number, and any other type throws.
    /// </summary>
    public int CompareTo(object? other) => other switch
    {
        null => 1,
        PlaceValueNumberInt number => CompareTo(number),
        _ => throw new ArgumentException("Object isn't a PlaceNumberInt"),
    };

    public bool Equals(PlaceValueNumberInt other) => this == other;

    public override bool Equals([NotNullWhen(true)] object? other) => other is PlaceValueNumberInt number && this == number;

    public override int GetHashCode() => _value.GetHashCode();

    private static BigInteger Read(string? text)
    {
        // No text counts as zero, and the look at the first character below needs one to be there.
        if (string.IsNullOrEmpty(text)) return default;
        // Short texts need no garbage; longer ones go to the heap to spare the stack.
        var digits = text.Length <= 128 ? stackalloc char[text.Length] : new char[text.Length];
        var length = 0;
        // Separators, letters and points all drop out, so "1,250" is 1250 and "1.5" is 15.
        foreach (var sign in text)
            if (char.IsAsciiDigit(sign)) digits[length++] = sign;
        // Parse would throw on an empty span, so a text without digits is zero.
        var value = length == 0 ? default : BigInteger.Parse(digits[..length]);
        // A space before the minus sign is enough to make the number positive.
        return text[0] == '-' ? -value : value;
    }
}
