/*
 * Has the container build an item of a type known at run time from its id and properties; the cast
 * throws if that type is no IPurchasableItem.
 */
namespace GameModules.AppPurchaseSystem;

internal interface IPurchasableItemFactory
{
    IPurchasableItem Create(Type runtimeType, string id, object properties);
}

internal sealed class PurchasableItemFactory(Container container) : IPurchasableItemFactory
{
    public IPurchasableItem Create(Type runtimeType, string id, object properties) => (IPurchasableItem)container.Make(runtimeType, id, properties);
}
