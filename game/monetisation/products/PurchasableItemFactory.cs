namespace GameModules.AppPurchaseSystem;

public interface IPurchasableItemFactory
{
    IPurchasableItem Create(Type runtimeType, string id, object properties);
}

public sealed class PurchasableItemFactory(Container container) : IPurchasableItemFactory
{
    public IPurchasableItem Create(Type runtimeType, string id, object properties) => (IPurchasableItem)container.Make(runtimeType, id, properties);
}
