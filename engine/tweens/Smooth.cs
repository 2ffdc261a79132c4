namespace Engine;

/// <summary>From 0 to 1, with a soft start and a soft end.</summary>
public static class Smooth
{
    /// <param name="share">From 0 to 1.</param>
    public static float Step(float share) => share * share * (3 - 2 * share);

    /// <summary>0 up to the one value, and 1 from the other on.</summary>
    public static float Step(float from, float to, float value) => Step(Math.Clamp((value - from) / (to - from), 0, 1));
}
