/*
 * Holds the tuning values that DamageText reads when it places a number and when it animates it.
 * In each range X is the lower end and Y the upper, and one value is drawn from it per number.
 */
namespace GameModules.BreakableSystem;

/// <summary>How damage numbers come and go. Ranges are metres, times are seconds.</summary>
public sealed record DamageTextAnimationPreset
{
    public Vector2 StartPositionRangeHorizontal { get; init; } = new(-0.3f, 0.3f);
    public Vector2 StartPositionRangeVertical { get; init; } = new(0, 0.2f);
    public float StartOpacity { get; init; }
    public float StartScale { get; init; } = 0.5f;
    public Vector2 FadeMovementRangeHorizontal { get; init; } = new(-0.25f, 0.25f);
    public Vector2 FadeMovementRangeVertical { get; init; } = new(0.7f, 1);
    /// <summary>
    /// Should outlast the look: growing takes the longer of 0.1 and 0.2, fading 0.5, together 0.7,
    /// which leaves 0.1 to spare.
    /// </summary>
    public float FadeMovementDuration { get; init; } = 0.8f;
    public Easing FadeMovementEase { get; init; } = Ease.OutCubic;
    public float InFadeOpacityDuration { get; init; } = 0.1f;
    public Easing InFadeOpacityEase { get; init; }
    /// <summary>
    /// Reached from StartScale; OutBack shoots a little past it before settling.
    /// </summary>
    public float MiddleScale { get; init; } = 1;
    public float InFadeScaleDuration { get; init; } = 0.2f;
    public Easing InFadeScaleEase { get; init; } = Ease.OutBack;
    public float OutFadeOpacityDuration { get; init; } = 0.5f;
    public Easing OutFadeOpacityEase { get; init; } = Ease.InQuad;
    public float EndScale { get; init; } = 0.8f;
    public float OutFadeScaleDuration { get; init; } = 0.5f;
    public Easing OutFadeScaleEase { get; init; } = Ease.InQuad;
}
