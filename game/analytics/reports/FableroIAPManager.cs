/*
 * Classifies a purchase as new, restored or invalid and reports it with the proof from its
 * receipt. Transaction ids already seen are kept in the preferences, joined into one text.
 */
using System.Text.Json.Nodes;

namespace FableroSpace;

/// <summary>Reports purchases. One that was reported before is a restore.</summary>
internal sealed class FableroIAPManager(FableroManager manager, Preferences preferences)
{
    private const string Transactions = "fablero_iap_transactions";

    public void SendIAP(ReportedPurchase purchase) => manager.WhenInitialized(() =>
    {
        // Leaving here also means the transaction is not remembered.
        if (!manager.IsReporting) return;
        var context = new JsonObject
        {
            ["product_id"] = purchase.ProductId,
            ["currency"] = purchase.Currency,
            ["price"] = purchase.Price,
            ["transaction_id"] = purchase.TransactionId,
        };
        // The proof comes first so that a failed purchase still carries it.
        var isValid = TryAddProof(purchase.Receipt, context) && purchase.IsSuccess;
        // NewIAPTransaction also stores the id, so it must run only for valid purchases.
        var eventName = !isValid ? "invalid_iap" : NewIAPTransaction(purchase.TransactionId) ? "iap" : "iap_restore";
        manager.SendEvent(eventName, ReportJson.Write(context));
    });

    private static bool TryAddProof(string receipt, JsonObject context)
    {
        // Payload is itself JSON inside a text, hence the second parse.
        if (ObjectIn(ObjectIn(receipt)?["Payload"]?.ToString()) is not { } payload) return false;
        foreach (var member in (string[])["json", "signature"])
        {
            if (payload[member] is not { } proof) return false;
            // A JsonNode can have only one parent, so it is copied.
            context[member] = proof.DeepClone();
        }
        return true;
    }

    private static JsonObject? ObjectIn(string? text) => text == null ? null : ReportJson.TryRead<JsonNode>(text) as JsonObject;

    private bool NewIAPTransaction(string transactionId)
    {
        var known = preferences[Transactions];
        if (known?.Contains(transactionId) == true) return false;
        preferences[Transactions] = known == null ? transactionId : $"{known} : {transactionId}";
        // A failed save is reported, yet the purchase still counts as new.
        if (preferences.Failure is { } failure) manager.SendEvent("iap_save_error", failure);
        return true;
    }
}
