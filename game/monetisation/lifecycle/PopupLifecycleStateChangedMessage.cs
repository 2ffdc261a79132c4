/*
 * Carries one change of an offer's state, and its cause, from PopupLifecycleService to the views
 * that subscribe to it.
 */
namespace GameCore.Gameplay.Advertisement.PopupLifecycle;

public enum PopupLifecycleReason { Activated = 0, ActiveExpired = 1, InactiveExpired = 2, Restored = 3, Forced = 4, ExternalPurchase = 5 }

internal readonly record struct PopupLifecycleStateChangedMessage(
    RvOfferWindowType WindowType,
    PopupLifecycleState PreviousState,
    PopupLifecycleState CurrentState,
    PopupLifecycleReason Reason);
