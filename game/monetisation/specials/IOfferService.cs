namespace GameModules.OfferSystem;

/// <summary>The special offers of the game, one of each kind at most.</summary>
public interface IOfferService
{
    void Initialize();

    T? GetOffer<T>(OfferType type) where T : BaseOfferContainer;

    T? GetProvider<T>(OfferType type) where T : class, IOfferProvider;
}
