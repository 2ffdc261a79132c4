/*
 * Shows an item's icon and optional name, and shrinks and springs back when pressed. PointerDown
 * starts the whole motion, which runs to its end however long the finger stays, so PointerUp has
 * nothing to do.
 */
namespace GameCore.UI;

/// <summary>One thing that can be broken now. It gives way to a touch.</summary>
public sealed class BreakableItemPreviewUI : Component, IPress
{
    public required Group Content { get; init; }
    public required Image IconIMG { get; init; }
    public Text? NameText { get; init; }
    public float PressScaleDuration { get; init; } = 0.1f;
    public float PressScaleFactor { get; init; } = 0.85f;
    public Easing PressScaleEase { get; init; } = Ease.OutQuad;
    public float ReleaseScaleDuration { get; init; } = 0.2f;
    public Easing ReleaseScaleEase { get; init; } = Ease.OutBack;

    public void SetIcon(Sprite? icon) => IconIMG.Sprite = icon;

    public void SetName(string name) => NameText?.Value = name;

    void IPress.PointerDown(PointerEvent pointer)
    {
        // A quick second press would otherwise have two tweens pulling at the same scale.
        Object.StopTweens();
        Object.ScaleTo(PressScaleFactor, PressScaleDuration).With(PressScaleEase).InRealTime()
            .OnComplete(() => Object.ScaleTo(1, ReleaseScaleDuration).With(ReleaseScaleEase).InRealTime());
    }

    void IPress.PointerUp(PointerEvent pointer) { }
}
