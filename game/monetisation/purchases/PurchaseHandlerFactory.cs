namespace GameModules.AppPurchaseSystem;

public interface IPurchaseHandlerFactory
{
    Task<IPurchaseHandler> Create();
}

public sealed class PurchaseHandlerFactory(Container container) : IPurchaseHandlerFactory
{
    public async Task<IPurchaseHandler> Create()
    {
        var handler = container.Make<ProductionPurchaseHandler>();
        await handler.InitializeAsync();
        return handler;
    }
}
