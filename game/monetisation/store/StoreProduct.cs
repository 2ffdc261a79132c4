/// <summary>A product as the store knows it; its id is the name of its key.</summary>
public sealed record StoreProduct(PurchasingObjects PurchasingType, double DecimalPrice, string CurrencyCode)
{
    public string ProductId => PurchasingType.ToString();
}
