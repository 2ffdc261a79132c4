/*
 * Scales its object down on a press and back on release, driven by the events of a
 * PointerDownUpForwarder on or below it. A press only moves the scale or raises OnCanceled;
 * OnTouched waits for the click. The forwarder is subscribed to only while the component is
 * enabled.
 */
namespace GameCore.UI.Buttons.Handlers;

/// <summary>Stays small for as long as it is pressed.</summary>
public sealed class ScaleTouchDownUpHandler : BaseTouchHandlerMono
{
    private PointerDownUpForwarder? _forwarder;
    private Tween _scaling;

    public PointerDownUpForwarder? Forwarder
    {
        get => _forwarder ??= Object.FindBelow<PointerDownUpForwarder>();
        init => _forwarder = value;
    }

    public float StartScaleFactor { get; init; } = 1;
    public float PressedScaleFactor { get; init; } = 0.85f;
    public float ScaleDuration { get; init; } = 0.15f;
    public Easing ScaleEase { get; init; } = Ease.Linear;

    public override event Action? OnTouched, OnCanceled;

    protected override void OnEnabled()
    {
        if (Forwarder is not { } forwarder) return;
        forwarder.OnDown += Press;
        forwarder.OnUp += Release;
        forwarder.OnExit += Release;
        forwarder.OnClick += Click;
    }

    protected override void OnDisabled()
    {
        // Stopped before the scale is set, or the tween would go on changing it.
        _scaling.Stop();
        Object.LocalScale = new(StartScaleFactor); // the end of a press would not reach it any more
        if (Forwarder is not { } forwarder) return;
        forwarder.OnDown -= Press;
        forwarder.OnUp -= Release;
        forwarder.OnExit -= Release;
        forwarder.OnClick -= Click;
    }

    private void Press()
    {
        if (!Interactable)
        {
            OnCanceled?.Invoke();
            return;
        }
        // Finishes what still runs and resets the scale, so quick presses in a row start from the
        // same size.
        World.Tweens.FinishAll(Object);
        Object.LocalScale = new(StartScaleFactor);
        _scaling = Object.ScaleTo(PressedScaleFactor, ScaleDuration).With(ScaleEase).InRealTime();
    }

    /// <summary>
    /// Does not ask Interactable, so a control that stops answering while held still grows back.
    /// Leaving with the pointer ends here as well.
    /// </summary>
    private void Release()
    {
        World.Tweens.FinishAll(Object);
        _scaling = Object.ScaleTo(StartScaleFactor, ScaleDuration).With(ScaleEase).InRealTime();
    }

    private void Click()
    {
        if (Interactable) OnTouched?.Invoke();
    }
}
