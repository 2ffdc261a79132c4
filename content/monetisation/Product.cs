/*
 * Reads the products from their table once, and offers them in two forms: as listings with picture
 * and words for the store, and as purchase data for the service. The items of the goods are made
 * only in `Make`, because some need the container.
 */
using Content.Interface;
using Content.Tables;

namespace Content.Monetisation;

/// <summary>Something that the store sells. Everybody will take all of it, so none brings coins, and the one multiplier is small.</summary>
internal sealed record Product(PurchasingObjects Key, Good[] Goods, bool IsDaily)
{
    public static readonly Product[] All = [.. Table.Read("products.tsv").Select(Read)];

    public static StoreListing[] Listings => [.. All.Select(static product => product.Listing)];

    /// <summary>
    /// The first good lends its picture, so the order in the table counts, and a product without
    /// goods would throw here.
    /// </summary>
    private StoreListing Listing => new(new(Key, DecimalPrice: 0, "USD"), Goods[0].Icon.Sprite, Words, IsDaily);

    /// <summary>
    /// Goods without words are left out. "Gem 10", "Foals", "SkipRv 1" and "Horse Comet" become "10
    /// gems, 1 skip token and the horse Comet"; a single one stands alone, and none gives an empty
    /// text.
    /// </summary>
    private string Words => Goods.Select(static good => good.Words).Where(static words => words != "").ToArray() is [.. var others, var last]
        ? others.Length > 0 ? $"{string.Join(", ", others)} and {last}" : last
        : "";

    public static PurchaseServiceConfig Catalogue(Container game) => new() { PurchasableProductsData = [.. All.Select(product => product.Make(game))] };

    private static Product Read(TableLine line) =>
        new(line.Kind<PurchasingObjects>("product"), [.. line.List("goods").Select(good => Good.Read(good, line))], line.IsYes("daily"));

    private BriskoPurchasableProductData Make(Container game) => new()
    {
        Id = Key.ToString(),
        PurchaseObject = Key,
        IsUseRemoteConfig = true,
        RemoteConfig = Key.ToString(),
        IdentifiedPurchasableItemsData = [.. Goods.Select(good => new IdentifiedPurchasableItemData(good.Id, good.Item(game)))],
    };
}
