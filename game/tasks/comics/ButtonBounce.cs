/*
 * Grows a button from zero size to full after a delay, then swings it endlessly between 1 and
 * BounceScale until StopAnimation shrinks it back to zero.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Brings a button in when it is needed, and lets it bounce until it is pressed.</summary>
public sealed class ButtonBounce : Component
{
    private Tween _bounceTween;

    public required SceneObject TargetButton { get; init; }
    public float StartDelay { get; init; } = 0.3f;
    public float AppearDuration { get; init; } = 1;
    public float BounceDuration { get; init; } = 0.8f;
    public float BounceScale { get; init; } = 1.1f;

    public void AnimateButton()
    {
        _bounceTween.Stop();
        // Both phases share the one field, so that stopping it reaches whichever runs; the swing
        // starts from OnComplete, as it needs the full size first.
        _bounceTween = TargetButton.ScaleTo(1, AppearDuration).After(StartDelay).With(Ease.OutBounce).OnComplete(() =>
            _bounceTween = TargetButton.ScaleTo(BounceScale, BounceDuration).With(Ease.InOutSine).Loop(Tween.Endless, LoopType.Yoyo));
    }

    public void StopAnimation()
    {
        _bounceTween.Stop();
        TargetButton.StopTweens();
        TargetButton.LocalScale = Vector3.Zero;
    }

    protected override void OnCreated() => TargetButton.LocalScale = Vector3.Zero;
}
