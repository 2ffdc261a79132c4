namespace GameCore.Gameplay.Advertisement;

/// <summary>The player closed an offer without taking it.</summary>
internal readonly record struct RvOfferWindowClosedMessage(RvOfferWindowType WindowType);
