using System.Text.Json;

namespace GameModules.AppPurchaseSystem;

internal interface IPurchasableProductFactory
{
    IReadOnlyList<IPurchasableItem> Create(PurchasableProductData product, IPurchasableItemFactory itemFactory);
}

/// <summary>
/// Makes the items of a product, with the properties that the remote configuration has for them. Most games are never given one, which is
/// no fault; but one that leaves out a product that asks for it was written badly.
/// </summary>
internal sealed class PurchasableProductFactory(Log log, Func<RemoteGameConfig> remoteConfig) : IPurchasableProductFactory
{
    public IReadOnlyList<IPurchasableItem> Create(PurchasableProductData product, IPurchasableItemFactory itemFactory)
    {
        var remote = product.IsUseRemoteConfig && remoteConfig() is { Count: > 0 } fetched ? ReadRemote(product, fetched) : [];
        return [.. product.IdentifiedPurchasableItemsData.Select(Make)];

        IPurchasableItem Make(IdentifiedPurchasableItemData item)
        {
            var (id, data) = item;
            return itemFactory.Create(data.RuntimeType, id, remote.GetValueOrDefault(id) ?? data.Properties);
        }
    }

    /// <summary>Properties by the id of their item. A form that is broken anywhere counts nowhere.</summary>
    private Dictionary<string, object> ReadRemote(PurchasableProductData product, RemoteGameConfig fetched)
    {
        try
        {
            if (FindRemoteItems(product, fetched) is not { } remoteItems)
            {
                log.Error("Remote config is missing");
                return [];
            }
            Dictionary<string, object> properties = [];
            foreach (var (id, data) in product.IdentifiedPurchasableItemsData)
                if (remoteItems.FirstOrDefault(item => item?.Id == id) is { } remote) properties[id] = data.GetPropertyObjectFromJson(remote.Properties ?? "");
            return properties;
        }
        catch (JsonException error)
        {
            log.Error($"The remote form of {product.Id} cannot be read: {error.Message}");
            return [];
        }
    }

    private static IReadOnlyList<PurchasableItemRemote?>? FindRemoteItems(PurchasableProductData product, RemoteGameConfig fetched)
    {
        var text = fetched.GetValueOrDefault(product.RemoteConfig);
        return string.IsNullOrWhiteSpace(text) ? null : JsonSerializer.Deserialize<PurchasableProductRemote>(text)?.PurchasableItems;
    }
}
