using System.Text.Json;

namespace FableroSpace;

/// <summary>What a store tells of a purchase.</summary>
/// <param name="Receipt">JSON whose "Payload" is JSON again, with "json" and "signature".</param>
internal sealed record ReportedPurchase(string ProductId, string Currency, decimal Price, string TransactionId, bool IsSuccess, string Receipt)
{
    /// <summary>For a store that charges nobody, and so has nothing to sign.</summary>
    public static string MadeUpReceipt(string productId, string transactionId)
    {
        var order = JsonSerializer.Serialize(new { productId, orderId = transactionId });
        return JsonSerializer.Serialize(new { Store = "local", Payload = JsonSerializer.Serialize(new { json = order, signature = "unsigned" }) });
    }
}
