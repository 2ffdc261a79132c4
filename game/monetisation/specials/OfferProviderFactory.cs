/*
 * Makes the provider whose type a config names, and hands it that config as an argument.
 */
namespace GameModules.OfferSystem;

internal sealed class OfferProviderFactory(Container container)
{
    /// <summary>
    /// The cast throws for a RuntimeType that is no IOfferProvider; SerializedOfferConfig rules
    /// that out by its constraint.
    /// </summary>
    public IOfferProvider Create(BaseOfferConfig config) => (IOfferProvider)container.Make(config.RuntimeType, config);
}
