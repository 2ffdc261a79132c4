internal enum TransactionStatus { Success, Cancelled, Failed }

/// <summary>The store's answer.</summary>
/// <param name="Receipt">JSON whose "Payload" is JSON again, with "json" and "signature". Empty if nothing was bought.</param>
internal sealed record PurchaseResult(StoreProduct Definition, TransactionStatus Status, string TransactionId, string Receipt)
{
    public bool Success => Status == TransactionStatus.Success;

    public ReportedPurchase Report => new(Definition.ProductId, Definition.CurrencyCode, (decimal)Definition.DecimalPrice, TransactionId, Success, Receipt);
}
