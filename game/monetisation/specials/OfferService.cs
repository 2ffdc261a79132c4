/*
 * Holds one provider for each kind of offer and answers questions about offers through them.
 * Initialize makes them from the configs, so it has to run before the first GetOffer or
 * GetProvider. Until then each lookup warns and gives null.
 */
namespace GameModules.OfferSystem;

internal sealed class OfferService(OfferProviderFactory providerFactory, IReadOnlyList<BaseOfferConfig> configs, Log log) : IOfferService
{
    private readonly Dictionary<OfferType, IOfferProvider> _providers = [];

    public void Initialize()
    {
        foreach (var config in configs)
        {
            var provider = providerFactory.Create(config);
            provider.Initialize();
            // Of two configs of the same kind, the later one is found.
            _providers[config.OfferType] = provider;
        }
    }

    /// <summary>
    /// Null if there is no provider, if it has no offer now, or if the offer is not a T.
    /// </summary>
    public T? GetOffer<T>(OfferType type) where T : BaseOfferContainer => GetProvider<IOfferProvider>(type)?.GetContainer() as T;

    public T? GetProvider<T>(OfferType type) where T : class, IOfferProvider
    {
        if (!_providers.TryGetValue(type, out var provider)) log.Warning($"[OfferService] Provider for {type} not found.");
        // A provider that exists but is no T also gives null, without a warning.
        return provider as T;
    }
}
