/*
 * Ties the provider to the configuration and to the game's messages. Initialize makes the items
 * and republishes both purchase events; OnInitialized then awaits a handler and installs it, which
 * passes the stored products on.
 */
namespace GameModules.AppPurchaseSystem;

internal sealed class PurchaseService(
    PurchaseServiceConfig config,
    IPurchaseHandlerFactory handlerFactory,
    IPurchasableProductFactory productFactory,
    IPurchasableItemFactory itemFactory,
    IMessagingClient messagingClient)
    : PurchaseProvider(productFactory, itemFactory), IPurchaseService
{
    /// <summary>
    /// Meant for one call: a second would add both listeners again and publish every message twice.
    /// </summary>
    public void Initialize()
    {
        SetPurchasableProducts(config.PurchasableProductsData);
        OnProductPurchaseRequested += id => messagingClient.Publish(new ProductPurchaseRequestedMessage(id));
        OnProductPurchased += (id, isSuccess) => messagingClient.Publish(new ProductPurchasedMessage(id, isSuccess));
    }

    public async Task OnInitialized() => SetPurchaseHandler(await handlerFactory.Create());
}
