namespace GameCore.Gameplay.Advertisement;

/// <summary>Asks the scene for an offer popup.</summary>
public readonly record struct ShowRvOfferMessage(RvOfferWindowType WindowType, ShowRvOfferContainer Container);
