/// <summary>Sells things for real money.</summary>
internal interface IStore
{
    StoreProduct GetProduct(PurchasingObjects key);

    /// <summary>It has given what it had, and has more on the next day.</summary>
    bool IsSoldOut(PurchasingObjects key) => false;

    /// <summary>Answers once.</summary>
    void BuyProduct(PurchasingObjects key, Action<PurchaseResult> onEnd);
}
