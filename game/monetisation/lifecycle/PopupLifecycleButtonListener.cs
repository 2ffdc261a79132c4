/*
 * Switches AvailableState with one window's offer: Initialize sets it from the present state, then
 * subscribes to changes, and Apply ignores those of other windows.
 */
namespace GameCore.UI;

/// <summary>Shows something while an offer is open.</summary>
public sealed class PopupLifecycleButtonListener : PopupLifecycleView
{
    public required RvOfferWindowType WindowType { get; init; }
    public required SceneObject AvailableState { get; init; }

    public override void Initialize()
    {
        ApplyPresentState(WindowType);
        base.Initialize();
    }

    protected override void Apply(RvOfferWindowType windowType, bool isActive)
    {
        if (windowType == WindowType) AvailableState.Active = isActive;
    }
}
