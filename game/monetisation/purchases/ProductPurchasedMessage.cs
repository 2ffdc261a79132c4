namespace GameModules.AppPurchaseSystem;

/// <summary>The store has answered, and what was bought is granted.</summary>
internal readonly record struct ProductPurchasedMessage(string ProductId, bool IsSuccess);
