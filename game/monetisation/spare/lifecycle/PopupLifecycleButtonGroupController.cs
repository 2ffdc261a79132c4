/*
 * Shows the slots of the offers that opened first, up to MaxActive. Initialize gives each timer
 * its window and applies the present states before the base class starts. Apply keeps the order of
 * opening and sets each slot anew.
 */
namespace GameCore.UI;

/// <param name="AvailableState">Seen while the offer has its turn.</param>
internal sealed record PopupLifecycleSlotView(RvOfferWindowType WindowType, SceneObject AvailableState, PopupLifecycleTimerDisplay? TimerDisplay = null);

/// <summary>Of several offers that are open it shows only so many: those that opened first.</summary>
internal sealed class PopupLifecycleButtonGroupController : PopupLifecycleView
{
    private readonly List<RvOfferWindowType> _activationOrder = [];

    public required IReadOnlyList<PopupLifecycleSlotView> Slots { get; init; }
    public int MaxActive { get; init; } = 1;

    public override void Initialize()
    {
        foreach (var slot in Slots)
        {
            slot.TimerDisplay?.WindowType = slot.WindowType;
            ApplyPresentState(slot.WindowType);
        }
        base.Initialize();
    }

    protected override void Apply(RvOfferWindowType windowType, bool isActive)
    {
        // A window without a slot would otherwise take up a place that nobody sees.
        if (Slots.All(slot => slot.WindowType != windowType)) return;
        if (!isActive) _activationOrder.Remove(windowType);
        else if (!_activationOrder.Contains(windowType)) _activationOrder.Add(windowType);
        // With MaxActive at 1 and A opened before B, B appears once A closes.
        foreach (var slot in Slots) slot.AvailableState.Active = _activationOrder.Take(MaxActive).Contains(slot.WindowType);
    }
}
