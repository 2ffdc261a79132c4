/*
 * Makes the production handler through the container and hands it out once its own initialisation
 * has been awaited.
 */
namespace GameModules.AppPurchaseSystem;

internal interface IPurchaseHandlerFactory
{
    Task<IPurchaseHandler> Create();
}

internal sealed class PurchaseHandlerFactory(Container container) : IPurchaseHandlerFactory
{
    public async Task<IPurchaseHandler> Create()
    {
        var handler = container.Make<ProductionPurchaseHandler>();
        await handler.InitializeAsync();
        return handler;
    }
}
