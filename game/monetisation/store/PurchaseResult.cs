public sealed record PurchaseResult(StoreProduct Definition, bool Success, string TransactionId);
