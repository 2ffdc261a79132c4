/// <summary>Sells things for real money.</summary>
public interface IStore
{
    StoreProduct GetProduct(PurchasingObjects key);

    /// <summary>Answers once.</summary>
    void BuyProduct(PurchasingObjects key, Action<PurchaseResult> onEnd);
}
