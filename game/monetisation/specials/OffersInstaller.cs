/*
 * Binds the offer service and the factory it needs, and passes the configured offers to the
 * service as its configs.
 */
namespace GameCore.Gameplay.Offers;

public sealed record OffersConfig(IReadOnlyList<BaseOfferConfig> Offers);

public sealed class OffersInstaller(OffersConfig config) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<OfferProviderFactory>();
        container.Bind<IOfferService, OfferService>().With(config.Offers);
    }
}
