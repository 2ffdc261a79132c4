namespace GameModules.BriskoAppPurchaseSystem;

/// <summary>Grants what was paid for.</summary>
internal interface IPurchasableProductHandler
{
    void HandleProduct(PurchasingObjects key, IReadOnlyList<IPurchasableItem> items);
}

/// <summary>All is paid for, so an item that fails does not cost the player the others.</summary>
internal sealed class PurchasableProductHandler(Log log) : IPurchasableProductHandler
{
    public void HandleProduct(PurchasingObjects key, IReadOnlyList<IPurchasableItem> items)
    {
        foreach (var item in items)
        {
            try { item.Purchase(); }
            catch (Exception error) { log.Error($"[PurchaseHandler] {item.UniqueId} of {key} was not granted", error); }
        }
    }
}
