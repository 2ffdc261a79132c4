/*
 * Fades a group with a progress bar in and out, and keeps a row of dots hopping while it is up.
 * The dots start in OnEndShow and stop in OnEndHide, which also empties the bar for the next load.
 * Their loop is a tween of its own beside the fade built in Move, so it needs its own stop.
 */
namespace GameCore.UI;

/// <summary>Shows how far the load is, with dots that hop one after the other.</summary>
public sealed class FaderProgressAnimation : MovingFaderAnimation
{
    private Tween _loadingTextAnimation;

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

    /// <summary>
    /// The cast cuts the fraction off, so 0.999 is shown as 99 and 1 as 100.
    /// </summary>
    public override void UpdateProgress(float progress) => ProgressBar.SetProgress(progress, (int)(progress * 100));

    public void StopLoadingTextAnimation() => _loadingTextAnimation.Stop();

    protected override void Move(Sequence movement, bool isShown) => movement.Append(Content.FadeTo(isShown ? 1 : 0, FadeDuration).With(FadeEase));

    protected override void Set(bool isShown) => Content.Opacity = isShown ? 1 : 0;

    protected override void OnEndShow()
    {
        base.OnEndShow();
        PlayLoadingTextAnimation();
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

    private void PlayLoadingTextAnimation()
    {
        // Otherwise an older endless loop would run on with no handle left to stop it.
        StopLoadingTextAnimation();
        var sequence = World.Tweens.Sequence();
        // The time between a dot's growing and its shrinking, the same for each dot. Three dots
        // give 3 * 0.2 - 2 * 0.15 = 0.3 by default, so the first shrinks at 0.3 and the last,
        // which grows at 0.3, shrinks at 0.6.
        var back = Dots.Length * DotShowDuration - (Dots.Length - 1) * DotShowDelayDuration;
        for (var i = 0; i < Dots.Length; i++)
        {
            var dot = Dots[i].Object;
            sequence.Insert(i * DotShowDelayDuration, dot.ScaleTo(DotTargetScale, DotShowDuration).From(Vector3.One).With(DotShowEase));
            sequence.Insert(i * DotShowDelayDuration + back, dot.ScaleTo(Vector3.One, DotHideDuration).With(DotHideEase));
        }
        _loadingTextAnimation = sequence.Tween.Loop(Tween.Endless).InRealTime().TiedTo(Object);
    }
}
