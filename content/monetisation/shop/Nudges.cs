namespace Content.Monetisation;

/// <summary>Curves that end where the thing stood, so that it stands right also when nobody has played them.</summary>
internal static class Nudges
{
    public static readonly Curve ThereAndBack = new((0, 0), (0.35f, 1), (0.7f, -0.25f), (1, 0));

    /// <summary>Begins at the far end.</summary>
    public static readonly Curve Settle = new((0, 1), (0.6f, -0.12f), (1, 0));

    public static CurveScaleTween Swell(float scale, float delay = 0) =>
        new() { Scale = new(scale), Curve = ThereAndBack, Duration = 0.4f, Delay = delay, ManualStart = true };
}
