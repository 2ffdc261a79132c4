namespace GameCore.Helpers;

/// <summary>Chance that changes smoothly from place to place.</summary>
internal static class Perlin
{
    /// <summary>From 0 to 1, and always the same for a point.</summary>
    public static float Noise(float x, float y)
    {
        var left = (int)MathF.Floor(x);
        var low = (int)MathF.Floor(y);
        var (across, up) = (Fade(x - left), Fade(y - low));
        var below = float.Lerp(Slope(left, low, x, y), Slope(left + 1, low, x, y), across);
        var above = float.Lerp(Slope(left, low + 1, x, y), Slope(left + 1, low + 1, x, y), across);
        return 0.5f + float.Lerp(below, above, up) * MathF.Sqrt(0.5f);
    }

    private static float Fade(float share) => share * share * share * (share * (share * 6 - 15) + 10);

    /// <summary>Each corner of the grid rises in a direction of its own.</summary>
    private static float Slope(int column, int row, float x, float y)
    {
        var hash = unchecked((uint)(column * 73_856_093 ^ row * 19_349_663) * 2_654_435_761);
        var (sin, cos) = MathF.SinCos((hash >> 16) * (MathF.Tau / 65_536));
        return cos * (x - column) + sin * (y - row);
    }
}
