/*
 * Changes the size of the content's rectangle to TargetSize on Show and back to InitialSize on
 * Hide. Initialize and ResetTween set the initial size without a tween. Show and Hide stop the
 * shared tween first, so that two never pull at the size together.
 */
namespace Comics.Tweens;

internal sealed class RectSizeNarrativeTween : NarrativeUnitTween
{
    private Tween _tween;

    public Vector2 InitialSize { get; init; }
    public Vector2 TargetSize { get; init; }
    public float InDuration { get; init; } = 1;
    public Easing InEase { get; init; } = Ease.OutQuad;
    public float OutDuration { get; init; } = 1;
    public Easing OutEase { get; init; } = Ease.OutQuad;

    public override void Initialize() => (Content.Rectangle.Width, Content.Rectangle.Height) = (InitialSize.X, InitialSize.Y);

    public override void ResetTween() => Initialize();

    public override Tween Show()
    {
        _tween.Stop();
        Content.Active = true;
        // Shown is raised when the size is reached; 1 second at a Speed of 2 takes 0.5.
        return _tween = Content.Rectangle.SizeTo(TargetSize, InDuration / Speed).With(InEase).OnComplete(RaiseShown);
    }

    public override Tween Hide()
    {
        _tween.Stop();
        return _tween = Content.Rectangle.SizeTo(InitialSize, OutDuration / Speed).With(OutEase);
    }
}
