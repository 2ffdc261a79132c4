/*
 * Scales the content from its present size to one target on Show and to another on Hide, where it
 * stays active. Initialize and ResetTween put it back to InitialScale.
 */
namespace Comics.Tweens;

public sealed class ScaleNarrativeTween : NarrativeUnitTween
{
    private Tween _tween;

    public Vector3 InitialScale { get; init; } = Vector3.One;
    /// <summary>
    /// If not given, this is a default struct with a zero target and a zero duration.
    /// </summary>
    public ScaleAnimationSettings ShowAnimationSettings { get; init; }
    public ScaleAnimationSettings HideAnimationSettings { get; init; }

    public override void Initialize() => Content.LocalScale = InitialScale;

    public override void ResetTween() => Content.LocalScale = InitialScale;

    public override Tween Show()
    {
        _tween.Stop();
        Content.Active = true;
        return _tween = Scale(ShowAnimationSettings).OnComplete(RaiseShown);
    }

    public override Tween Hide()
    {
        _tween.Stop();
        return _tween = Scale(HideAnimationSettings);
    }

    /// <summary>
    /// A duration of 0.5 takes 0.25 seconds at speed 2.
    /// </summary>
    private Tween Scale(in ScaleAnimationSettings settings) => Content.ScaleTo(settings.Target, settings.Duration / Speed).With(settings.Ease);
}
