/*
 * Is the key by which OfferService finds a provider; the default value 0 names no kind.
 */
namespace GameModules.OfferSystem;

public enum OfferType { DailyHorse = 1 }
