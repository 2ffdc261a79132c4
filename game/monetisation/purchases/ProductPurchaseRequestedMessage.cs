namespace GameModules.AppPurchaseSystem;

/// <summary>The store is asked for a product.</summary>
public readonly record struct ProductPurchaseRequestedMessage(string ProductId);
