/*
 * A shared table of movements, which screens hand to calls such as Comes, so a number changed here
 * changes each screen that uses it.
 */
namespace Content.Interface;

/// <summary>How things come, and how they live.</summary>
public static class Motions
{
    /// <summary>
    /// Each sets Opacity to 0; all but Fade add a shift, a scale or a turn.
    /// </summary>
    public static readonly Movement
        Fade = new(0.25f, Ease.Linear, Opacity: 0),
        Pop = new(0.35f, Ease.OutBack, Scale: 0.6f, Opacity: 0),
        Rise = new(0.4f, Ease.OutBack, Y: -80, Opacity: 0),
        Drop = new(0.5f, Ease.OutBack, Y: 140, Opacity: 0),
        FromLeft = new(0.35f, X: -120, Opacity: 0),
        FromRight = new(0.35f, X: 120, Opacity: 0),
        Stamp = new(0.3f, Scale: 2.4f, Degrees: -20, Opacity: 0);

    /// <summary>
    /// None of these sets an opacity.
    /// </summary>
    public static readonly Movement
        Pulse = new(0.8f, Scale: 1.06f),
        Bob = new(1.6f, Y: 10),
        Turn = new(40, Degrees: 180),
        Tap = new(0.9f, Scale: 0.85f, X: -14, Y: 18);
}
