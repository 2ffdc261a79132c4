using System.Text.Json;

namespace GameModules.AppPurchaseSystem;

/// <summary>Something that is sold, as its author made it.</summary>
public class PurchasableProductData
{
    /// <summary>The one under which the store reports its purchases.</summary>
    public required string Id { get; init; }

    /// <summary>In the order in which they are granted.</summary>
    public required IReadOnlyList<IdentifiedPurchasableItemData> IdentifiedPurchasableItemsData { get; init; }

    /// <summary>The remote configuration may replace the properties of its items.</summary>
    public bool IsUseRemoteConfig { get; init; }

    /// <summary>Its name in the <see cref="RemoteGameConfig"/>.</summary>
    public string RemoteConfig { get; init; } = "";

    /// <summary>For authors: the member that the remote configuration needs to sell the product just as it is written here.</summary>
    public string WriteRemoteConfig()
    {
        var items = IdentifiedPurchasableItemsData.Select(static item => new PurchasableItemRemote(item.Id, item.PurchasableItemData.GetJsonProperties()));
        var form = JsonSerializer.Serialize(new PurchasableProductRemote([.. items]));
        return JsonSerializer.Serialize(new Dictionary<string, string> { [RemoteConfig] = form });
    }

    public override string ToString() => Id;
}
