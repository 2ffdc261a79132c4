/// <summary>What the store sells.</summary>
public enum PurchasingObjects
{
    /// <summary>
    /// StoreProduct makes its ProductId from these names, so renaming one changes the id of the
    /// product.
    /// </summary>
    HardCurrencyPack1, HardCurrencyPack2, HardCurrencyPack3, HardCurrencyPack4, HardCurrencyPack5,
    SkipRvPack1, SkipRvPack2, SkipRvPack3,
    ChainOffer1, ChainOffer2, ChainOffer3, ChainOffer4,
}
