namespace GameCore.UI;

/// <summary>Shows how far the load is, with dots that hop one after the other.</summary>
public sealed class FaderProgressAnimation : BaseSceneFaderAnimation
{
    private Tween _fade, _loadingTextAnimation;

    public required Group Content { get; init; }
    public required SliderProgressBar ProgressBar { get; init; }
    public Rectangle[] Dots { get; init; } = [];
    public RawImageUvRectMover? ProgressBarTextureMover { get; init; }
    public float FadeDuration { get; init; } = 0.5f;
    public Easing FadeEase { get; init; } = Ease.Linear;
    public Vector3 DotTargetScale { get; init; } = new(1.4f);
    public float DotShowDuration { get; init; } = 0.2f;
    public Easing DotShowEase { get; init; } = Ease.OutQuad;
    public float DotHideDuration { get; init; } = 0.2f;
    public Easing DotHideEase { get; init; } = Ease.OutQuad;
    public float DotShowDelayDuration { get; init; } = 0.15f;

    public override IProgressOperation Initialize()
    {
        Empty();
        ProgressBarTextureMover?.Initialize();
        return base.Initialize();
    }

    public override void UpdateProgress(float progress) => ProgressBar.SetProgress(progress, (int)(progress * 100));

    public void StopLoadingTextAnimation() => _loadingTextAnimation.Stop();

    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        Fade(1);
    }

    protected override void PlayShowImmediately()
    {
        base.PlayShowImmediately();
        Content.Opacity = 1;
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        PlayLoadingTextAnimation();
    }

    protected override void PlayHideAnimation()
    {
        base.PlayHideAnimation();
        Fade(0);
    }

    protected override void PlayHideImmediately()
    {
        base.PlayHideImmediately();
        Content.Opacity = 0;
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        StopLoadingTextAnimation();
        Empty();
    }

    private void Empty()
    {
        ProgressBar.Setup(0);
        ProgressBar.SetProgressText(0);
    }

    private void Fade(float opacity)
    {
        _fade.Stop();
        _fade = Content.FadeTo(opacity, FadeDuration).With(FadeEase).InRealTime();
    }

    private void PlayLoadingTextAnimation()
    {
        StopLoadingTextAnimation();
        var sequence = World.Tweens.Sequence();
        var back = Dots.Length * DotShowDuration - (Dots.Length - 1) * DotShowDelayDuration;
        for (var i = 0; i < Dots.Length; i++)
        {
            var dot = Dots[i].Object;
            sequence.Insert(i * DotShowDelayDuration, dot.ScaleTo(DotTargetScale, DotShowDuration).From(Vector3.One).With(DotShowEase));
            sequence.Insert(i * DotShowDelayDuration + back, dot.ScaleTo(Vector3.One, DotHideDuration).With(DotHideEase));
        }
        _loadingTextAnimation = sequence.Tween.Loop(-1).InRealTime();
    }
}
