/*
 * Tells which kind of offer has changed, but not the new offer itself; IOfferService.GetOffer
 * gives that.
 */
namespace GameModules.OfferSystem;

internal readonly record struct OfferChangedMessage(OfferType OfferType);
