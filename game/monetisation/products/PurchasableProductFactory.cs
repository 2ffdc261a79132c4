using System.Text.Json;

namespace GameModules.AppPurchaseSystem;

internal interface IPurchasableProductFactory
{
    IReadOnlyList<IPurchasableItem> Create(PurchasableProductData product, IPurchasableItemFactory itemFactory);
}

/// <summary>Makes the items of a product, with the properties of the remote configuration where that names it.</summary>
internal sealed class PurchasableProductFactory(Log log, Func<RemoteGameConfig> remoteConfig) : IPurchasableProductFactory
{
    public IReadOnlyList<IPurchasableItem> Create(PurchasableProductData product, IPurchasableItemFactory itemFactory)
    {
        var remote = product.IsUseRemoteConfig && remoteConfig().ContainsKey(product.RemoteConfig) ? ReadRemote(product) : [];
        return [.. product.IdentifiedPurchasableItemsData.Select(Make)];

        IPurchasableItem Make(IdentifiedPurchasableItemData item)
        {
            var (id, data) = item;
            return itemFactory.Create(data.RuntimeType, id, remote.GetValueOrDefault(id) ?? data.Properties);
        }
    }

    /// <summary>Properties by the id of their item. A form that is broken anywhere counts nowhere.</summary>
    private Dictionary<string, object> ReadRemote(PurchasableProductData product)
    {
        try
        {
            if (FindRemoteItems(product) is not { } remoteItems)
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

    private IReadOnlyList<PurchasableItemRemote?>? FindRemoteItems(PurchasableProductData product)
    {
        var text = remoteConfig().GetValueOrDefault(product.RemoteConfig);
        return string.IsNullOrWhiteSpace(text) ? null : JsonSerializer.Deserialize<PurchasableProductRemote>(text)?.PurchasableItems;
    }
}
