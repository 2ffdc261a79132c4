/// <summary>Has prices, and never charges anyone.</summary>
public sealed class LocalStore(Outside outside) : IStore
{
    private static readonly double[] Prices = [1.99, 4.99, 9.99, 19.99, 49.99, 2.99, 6.99, 12.99, 1.99, 3.99, 6.99, 9.99];

    public StoreProduct GetProduct(PurchasingObjects key) => new(key, Prices[(int)key], "USD");

    public void BuyProduct(PurchasingObjects key, Action<PurchaseResult> onEnd)
    {
        var isSold = outside.ModeOf("store") is "ask" or "yes";
        outside.Answer(() => onEnd(new(GetProduct(key), isSold, Guid.NewGuid().ToString())));
    }
}
