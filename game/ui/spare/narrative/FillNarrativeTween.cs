/*
 * Fills an image from empty on Show and drains it on Hide, switching the image's object on and off
 * to match. Show and Hide share one tween, so a new call stops the one before, and each reports
 * only on completion. The immediate versions set fill and activity directly.
 */
namespace Comics.Tweens;

/// <summary>Fills an image, and empties it again.</summary>
internal sealed class FillNarrativeTween : NarrativeUnitTween
{
    private Image? _fillImage;
    private Tween _fillSequence;

    public Image? FillImage
    {
        get => _fillImage ??= Object.Find<Image>();
        init => _fillImage = value;
    }

    public float FillTarget { get; init; } = 1;
    public Ease ShowEase { get; init; } = Ease.InOutCubic;
    public Ease HideEase { get; init; } = Ease.InCubic;
    public float ShowDuration { get; init; } = 0.5f;
    public float HideDuration { get; init; } = 0.3f;

    public override Tween Show()
    {
        _fillSequence.Stop();
        if (FillImage is not { } image)
        {
            Note("Image not found");
            // Raised even without an image, so that a listener waiting for the show is not left
            // hanging.
            RaiseShown();
            return Nothing();
        }
        Set(0, true);
        // At a SafeSpeed of 2 the default 0.5 seconds becomes 0.25.
        return _fillSequence = image.FillTo(FillTarget, ShowDuration / SafeSpeed).With(ShowEase).OnStart(() => Note("Play [Show]")).OnComplete(RaiseShown);
    }

    public override Tween Hide()
    {
        _fillSequence.Stop();
        if (FillImage is not { } image) return Nothing();
        // No starting fill is set here, so a Hide during a Show drains from the level reached.
        return _fillSequence = image.FillTo(0, HideDuration / SafeSpeed).With(HideEase).OnStart(() => Note("Play [Hide]")).OnComplete(() =>
        {
            // Switched off only at the end, so that the draining can be seen.
            image.Object.Active = false;
            NoteHidden();
        });
    }

    public override void ShowImmediately() => Set(FillTarget, true);

    public override void HideImmediately() => Set(0, false);

    private void Set(float fill, bool isActive)
    {
        if (FillImage is { } image)
        {
            image.Fill = fill;
            image.Object.Active = isActive;
        }
    }
}
