namespace Core.Income;

internal static class PlaceValueNumberBigFormatExtensions
{
    /// <summary>The short form of a plain number: 1234.9 gives 1.2K.</summary>
    public static string FormatToBigNumber<T>(this T number) where T : struct, INumber<T> =>
        T.IsFinite(number) ? new PlaceValueNumberInt(BigInteger.CreateTruncating(number)).FormatToBigNumber() : "0";
}
