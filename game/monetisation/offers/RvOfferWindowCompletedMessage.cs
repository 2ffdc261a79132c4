namespace GameCore.Gameplay.Advertisement;

/// <summary>An offer was taken, and paid for in this way.</summary>
internal readonly record struct RvOfferWindowCompletedMessage(RvOfferWindowType WindowType, ButtonType ButtonType);
