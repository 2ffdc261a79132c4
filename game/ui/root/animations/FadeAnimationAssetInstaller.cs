/*
 * Holds the settings of a fade and makes its player; FromFade counts only with NeedSetStartValue,
 * otherwise the fade starts from the current opacity.
 */
namespace GameCore.UISystem.Animations;

public sealed class FadeAnimationAssetInstaller : AssetAnimationInstaller
{
    public float TargetFade { get; init; }
    public bool NeedSetStartValue { get; init; }
    public float FromFade { get; init; }
    public float Duration { get; init; } = 0.3f;
    public Ease Easing { get; init; } = Ease.Linear;

    public override IAnimationPlayer GetAnimationPlayer() => new FadeAnimation(TargetFade, NeedSetStartValue ? FromFade : null, Duration, Easing);
}
