/*
 * Holds the scales, opacities, durations and easings that TaskUI reads when it builds its
 * animations. The entrance uses the start, middle and end values in turn; the exit and the
 * celebration have a set each.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>How the mission panel comes, goes and celebrates.</summary>
public sealed class TaskUIAnimationData
{
    /// <summary>It starts this far below its place.</summary>
    public float ShowStartVerticalOffset { get; init; }
    public float ShowStartScale { get; init; } = 2.5f;
    /// <summary>
    /// Left at 0, so the panel fades in from nothing.
    /// </summary>
    public float ShowStartOpacity { get; init; }

    public float ShowMiddleScale { get; init; } = 1.5f;
    public float ShowMiddleScaleDuration { get; init; } = 0.25f;
    public Easing ShowMiddleScaleEase { get; init; } = Ease.OutBack;
    public float ShowMiddleOpacity { get; init; } = 1;
    public float ShowMiddleOpacityDuration { get; init; } = 0.25f;

    /// <summary>
    /// Shared by the move and the last scaling, so that both arrive together.
    /// </summary>
    public float ShowEndDuration { get; init; } = 1;
    public Easing ShowEndMoveEase { get; init; } = Ease.InOutCubic;
    public float ShowEndScale { get; init; } = 1;
    public Easing ShowEndScaleEase { get; init; } = Ease.InOutCubic;

    /// <summary>
    /// Left at 0, as is HideOpacity, so the content shrinks and fades away entirely.
    /// </summary>
    public float HideScale { get; init; }
    public float HideScaleDuration { get; init; } = 0.25f;
    public Easing HideScaleEase { get; init; } = Ease.InBack;
    public float HideOpacity { get; init; }
    public float HideOpacityDuration { get; init; } = 0.25f;

    public float ProgressBarStartScale { get; init; } = 1;
    public float ProgressBarScale { get; init; } = 1.15f;
    /// <summary>
    /// For one way only: there and back takes 0.6 by default.
    /// </summary>
    public float ProgressBarDuration { get; init; } = 0.3f;
    public Easing ProgressBarEase { get; init; } = Ease.OutBack;

    /// <summary>
    /// Left at 0 it vanishes; SetupPreview gives it back its full size.
    /// </summary>
    public float MagnifierScale { get; init; }
    public float MagnifierScaleDuration { get; init; } = 0.3f;
    public Easing MagnifierScaleEase { get; init; } = Ease.InBack;
}
