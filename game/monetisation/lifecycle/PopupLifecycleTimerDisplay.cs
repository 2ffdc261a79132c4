/*
 * Asks the lifecycle service, on enabling and at each frame step, for the running timer of the
 * window's present state and writes the time left.
 */
namespace GameCore.UI;

/// <summary>Shows how long an offer stays as it is. It costs nothing while it is not seen.</summary>
public sealed class PopupLifecycleTimerDisplay : Component, IFrameStep
{
    private IPopupLifecycleService _lifecycleService = null!;

    public RvOfferWindowType WindowType { get; set; }
    public required Text TimerText { get; init; }

    [Inject]
    private void Construct(IPopupLifecycleService lifecycleService) => _lifecycleService = lifecycleService;

    void IFrameStep.FrameStep(float seconds) => Refresh();

    protected override void OnEnabled() => Refresh();

    private void Refresh()
    {
        // Without a running timer the text written last stays.
        if (!_lifecycleService.TryGetActiveTimer(WindowType, out var timer)) return;
        var left = timer.RemainTime;
        // Hours go on past a day: 26 hours give 26:00:00, while 59 minutes give 59:00.
        if (left.TotalHours >= 1) TimerText.Write($"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}");
        else TimerText.Write($"{left.Minutes:D2}:{left.Seconds:D2}");
    }
}
