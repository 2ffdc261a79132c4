/*
 * Starts a routine on pointer down that touches at once and then after every HoldClickDelay, until
 * pointer up stops it. Each touch asks Interactable afresh and raises either OnTouched or
 * OnCanceled.
 */
namespace GameCore.UI.Buttons.Handlers;

/// <summary>A control of two layers that touches again and again while it is held.</summary>
public sealed class HoldUnderlayTouchHandler : BaseTouchHandlerMono, IPress
{
    private Routine _holding;

    public required Underlay Underlay { get; init; }
    public float HoldClickDelay { get; init; } = 0.2f;
    public UISpritesFlyToTargetActivator? SpritesFlyToTargetActivator { get; init; }

    public override event Action? OnTouched, OnCanceled;

    void IPress.PointerDown(PointerEvent pointer)
    {
        Underlay.Press();
        // Ends a loop still running, so that a second press does not double the touches.
        _holding.Stop();
        _holding = Run(Hold());
    }

    void IPress.PointerUp(PointerEvent pointer)
    {
        _holding.Stop();
        Underlay.Release();
    }

    protected override void OnStarted() => Underlay.Remember();

    private IEnumerator<Wait> Hold()
    {
        for (var (passed, next) = (0f, 0f); ; passed += World.Clock.Delta)
        {
            // True on the first pass, as both are 0. With frames of 0.15 seconds and a delay of
            // 0.2, touches come at 0, 0.3 and 0.6.
            if (next <= passed)
            {
                next = passed + HoldClickDelay;
                Touch();
            }
            yield return Wait.Frame;
        }
    }

    private void Touch()
    {
        if (Interactable)
        {
            SpritesFlyToTargetActivator?.Play();
            OnTouched?.Invoke();
        }
        else OnCanceled?.Invoke();
    }
}
