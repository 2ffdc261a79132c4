/*
 * Sets an image to StartAlpha on each enabling and fades it to the opacity saved at creation.
 * Because the target is saved, a fade cut off halfway does not lower the next one's end.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Fades in whenever it is switched on.</summary>
internal sealed class OnEnableFadeAnimation : Component
{
    private float _defaultAlpha;
    private Tween _fadeTween;

    public float StartAlpha { get; init; }
    public float Duration { get; init; } = 0.3f;
    public float Delay { get; init; }
    public Curve Curve { get; init; } = Curve.Line();
    public bool UseUnscaledTime { get; init; }

    private Image Image => field ??= Object.Get<Image>();

    /// <summary>
    /// Stores the opacity of this very moment: called at 0.4 during a fade, it makes 0.4 the next
    /// target.
    /// </summary>
    public void SaveDefaultAlpha() => _defaultAlpha = Image.Opacity;

    protected override void OnCreated() => SaveDefaultAlpha();

    protected override void OnEnabled()
    {
        Image.Opacity = StartAlpha;
        _fadeTween = Image.FadeTo(_defaultAlpha, Duration).With(Curve).After(Delay);
        if (UseUnscaledTime) _fadeTween.InRealTime();
    }

    protected override void OnDisabled() => _fadeTween.Stop();
}
