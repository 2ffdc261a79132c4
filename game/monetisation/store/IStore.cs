/// <summary>Sells things for real money.</summary>
internal interface IStore
{
    StoreProduct GetProduct(PurchasingObjects key);

    /// <summary>It has given what it had, and has more on the next day.</summary>
    bool IsSoldOut(PurchasingObjects key) => false;

    /// <summary>It asks the buyer before it sells, and can do so for one purchase at a time.</summary>
    bool AsksFirst => true;

    /// <summary>Answers once.</summary>
    void BuyProduct(PurchasingObjects key, Action<PurchaseResult> onEnd);
}
