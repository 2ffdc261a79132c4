namespace GameModules.AppPurchaseSystem;

/// <param name="Id">No other item of the product has it.</param>
public sealed record IdentifiedPurchasableItemData(string Id, PurchasableItemData PurchasableItemData);
