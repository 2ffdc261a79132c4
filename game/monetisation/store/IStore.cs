/// <summary>Sells things for real money.</summary>
internal interface IStore
{
    StoreProduct GetProduct(PurchasingObjects key);

    /// <summary>Answers once.</summary>
    void BuyProduct(PurchasingObjects key, Action<PurchaseResult> onEnd);
}
