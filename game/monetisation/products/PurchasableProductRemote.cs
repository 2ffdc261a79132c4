namespace GameModules.AppPurchaseSystem;

/// <summary>A product as the remote configuration holds it.</summary>
internal sealed record PurchasableProductRemote(IReadOnlyList<PurchasableItemRemote?>? PurchasableItems);

/// <param name="Properties">A JSON document of its own.</param>
internal sealed record PurchasableItemRemote(string? Id, string? Properties);
