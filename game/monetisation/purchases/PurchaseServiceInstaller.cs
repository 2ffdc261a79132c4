/*
 * Binds what the purchase service is made of, with the configuration supplied by the game that
 * installs it.
 */
namespace GameModules.AppPurchaseSystem;

public sealed class PurchaseServiceInstaller : IInstaller
{
    public required Func<Container, PurchaseServiceConfig> Config { get; init; }

    public void Install(Container container)
    {
        container.BindMade(Config);
        // The remote configuration is looked up at each use, not once, so a manager that appears
        // later still counts. Without one the empty result leaves items their authored properties.
        container.BindMade<IPurchasableProductFactory>(static game =>
            new PurchasableProductFactory(game.Get<Log>(), () => game.Find<FableroManager>()?.RemoteConfig ?? []));
        container.Bind<IPurchasableItemFactory, PurchasableItemFactory>();
        container.Bind<IPurchasableProductHandler, PurchasableProductHandler>();
        container.Bind<IPurchaseHandlerFactory, PurchaseHandlerFactory>();
        container.Bind<IPurchaseService, PurchaseService>();
    }
}
