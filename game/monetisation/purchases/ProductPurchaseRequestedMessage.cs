namespace GameModules.AppPurchaseSystem;

/// <summary>The store is asked for a product.</summary>
internal readonly record struct ProductPurchaseRequestedMessage(string ProductId);
