/*
 * Holds the goal, length and easing of one scaling for ScaleNarrativeTween.
 */
namespace Comics.Tweens;

public readonly record struct ScaleAnimationSettings(Vector3 Target, float Duration, Easing Ease);
