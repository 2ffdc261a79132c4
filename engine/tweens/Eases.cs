namespace Engine;

public static class Eases
{
    private const float Overshoot = 1.70158f; // a tenth beyond the end
    private const float Falls = 2.75f; // a whole bounce takes so many times as long as its first fall
    private const int In = 0, Out = 1, InOut = 2; // the three eases of a curve follow each other in this order

    /// <summary>Where the movement is at a share of its time. Back and elastic ones leave the range from 0 to 1.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InSine or Ease.OutSine or Ease.InOutSine => Shape(ease - Ease.InSine, t, static t => 1 - MathF.Cos(t * MathF.PI / 2)),
        Ease.InQuad => t * t,
        Ease.OutQuad => t * (2 - t),
        Ease.InOutQuad => Shape(InOut, t, static t => t * t),
        Ease.InCubic or Ease.OutCubic or Ease.InOutCubic => Shape(ease - Ease.InCubic, t, static t => t * t * t),
        Ease.InQuart or Ease.OutQuart or Ease.InOutQuart => Shape(ease - Ease.InQuart, t, static t => t * t * t * t),
        Ease.InQuint or Ease.OutQuint or Ease.InOutQuint => Shape(ease - Ease.InQuint, t, static t => t * t * t * t * t),
        Ease.InExpo or Ease.OutExpo or Ease.InOutExpo => Shape(ease - Ease.InExpo, t, static t => t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, 10 * (t - 1))),
        Ease.InCirc or Ease.OutCirc or Ease.InOutCirc => Shape(ease - Ease.InCirc, t, static t => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t))),
        Ease.InBack or Ease.OutBack or Ease.InOutBack => Shape(ease - Ease.InBack, t, static t => t * t * ((Overshoot + 1) * t - Overshoot)),
        Ease.InElastic or Ease.OutElastic or Ease.InOutElastic => Shape(ease - Ease.InElastic, t, Elastic),
        Ease.InBounce or Ease.OutBounce or Ease.InOutBounce => Shape(ease - Ease.InBounce, t, static t => 1 - Bounce(1 - t)),
        _ => throw new ArgumentOutOfRangeException(nameof(ease)),
    };

    /// <summary>One curve gives three eases: as it is, turned round, and both halves together.</summary>
    private static float Shape(int side, float t, Func<float, float> curve) => side switch
    {
        In => curve(t),
        Out => 1 - curve(1 - t),
        _ => t < 0.5f ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2,
    };

    private static float Elastic(float t) => t <= 0 ? 0 : t >= 1 ? 1 : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f);

    /// <summary>A fall and three hops, each a quarter as high as the one before.</summary>
    private static float Bounce(float t) => t switch
    {
        < 1 / Falls => Hop(t, top: 0, lowest: 0),
        < 2 / Falls => Hop(t, top: 1.5f, lowest: 0.75f),
        < 2.5f / Falls => Hop(t, top: 2.25f, lowest: 0.9375f),
        _ => Hop(t, top: 2.625f, lowest: 0.984375f),
    };

    private static float Hop(float t, float top, float lowest) => Falls * Falls * (t - top / Falls) * (t - top / Falls) + lowest;
}
