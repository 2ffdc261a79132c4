namespace GameModules.OfferSystem;

public readonly record struct OfferChangedMessage(OfferType OfferType);
