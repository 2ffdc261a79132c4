/*
 * Binds the provider, the controller and the self-starting timer of the rating question.
 */
namespace Kestrum.Features.RatePopup;

public sealed class RatePopupInstaller : IInstaller
{
    /// <summary>An object with a <see cref="BaseRatePopupCustomView"/>.</summary>
    public required Template Card { get; init; }

    public required Func<Container, IRatePopupProvider> StoreReview { get; init; }

    public void Install(Container container)
    {
        // The store's provider is built in here and not bound itself, so the controller is given
        // the card's.
        container.BindMade<IRatePopupProvider>(game => new CustomRatePopupProvider(game.Get<World>(), Card, StoreReview(game)));
        container.Bind<RatePopupController>();
        container.Bind<RatePopupAutoShower>().Starting();
    }
}
