/// <summary>A product as the store knows it; its id is the name of its key.</summary>
public sealed record StoreProduct(PurchasingObjects PurchasingType, double DecimalPrice, string CurrencyCode)
{
    public string ProductId => PurchasingType.ToString();

    /// <summary>As in "4.99 USD", whatever the language of the computer. What costs nothing says so.</summary>
    public string FormatPrice(float multiplier = 1) =>
        DecimalPrice == 0 ? "Free" : $"{DecimalPrice * multiplier:F2} {CurrencyCode}";
}
