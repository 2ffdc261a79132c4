namespace GameCore.UI;

/// <summary>Shows how long an offer stays as it is. It costs nothing while it is not seen.</summary>
public sealed class PopupLifecycleTimerDisplay : Component, IFrameStep
{
    private IPopupLifecycleService _lifecycleService = null!;
    private TimeSpan? _shown;

    public RvOfferWindowType WindowType { get; set; }
    public required Text TimerText { get; init; }

    [Inject]
    private void Construct(IPopupLifecycleService lifecycleService) => _lifecycleService = lifecycleService;

    void IFrameStep.FrameStep(float seconds) => Refresh();

    protected override void OnEnabled() => Refresh();

    private void Refresh()
    {
        if (!_lifecycleService.TryGetActiveTimer(WindowType, out var timer) || timer.RemainTime == _shown) return;
        var left = timer.RemainTime;
        _shown = left;
        TimerText.Value = left.TotalHours >= 1 ? $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}" : $"{left.Minutes:D2}:{left.Seconds:D2}";
    }
}
