/*
 * Fades a graphic between two opacities, while derived classes only say which graphic. Initialize
 * and ResetTween put it at InitialAlpha, Show activates the content and fades to TargetAlpha, and
 * Hide fades back. Show and Hide share one tween, and each stops the earlier one first.
 */
namespace Comics.Tweens;

/// <summary>Fades something in, and out without switching it off.</summary>
internal abstract class FadeNarrativeTween : NarrativeUnitTween
{
    private Tween _tween;

    public float InitialAlpha { get; init; }
    public float TargetAlpha { get; init; } = 1;
    public float FadeInDuration { get; init; } = 1;
    public float FadeOutDuration { get; init; } = 1;

    protected abstract Graphic Graphic { get; }

    public override void Initialize() => Graphic.Opacity = InitialAlpha;

    public override void ResetTween() => Graphic.Opacity = InitialAlpha;

    public override Tween Show()
    {
        _tween.Stop();
        Content.Active = true;
        // Shown is raised only when the fade has completed.
        return _tween = Fade(TargetAlpha, FadeInDuration).OnComplete(RaiseShown);
    }

    public override Tween Hide()
    {
        _tween.Stop();
        return _tween = Fade(InitialAlpha, FadeOutDuration);
    }

    /// <summary>
    /// Only builds the tween; Show and Hide store it themselves.
    /// </summary>
    public Tween Fade(float targetAlpha, float duration) => Graphic.FadeTo(targetAlpha, duration / Speed);
}
