/*
 * Holds the store's products to two tests: Run counts keys and goods in the product table alone,
 * while Look asks the services of a started game what it would show for each product.
 */
using Content.Monetisation;

namespace Content.Checks;

/// <summary>What could be wrong with the things that the store sells.</summary>
internal static class ProductChecks
{
    public static void Run(Faults faults)
    {
        // The pattern keeps the count and matches unless it is 1, so a key with 0 lines is
        // reported as well as one with 2.
        foreach (var key in Enum.GetValues<PurchasingObjects>())
            if (Product.All.Count(product => product.Key == key) is var lines and not 1) faults.Add("products.tsv", $"{key} has {lines} lines");
        foreach (var product in Product.All)
        {
            foreach (var (id, count) in product.Goods.CountBy(static good => good.Id))
                if (count > 1) faults.Add($"{product.Key}", $"brings {id} twice");
        }
    }

    /// <summary>In the running game: whatever the goods name is there.</summary>
    public static void Look(Container game, Faults faults)
    {
        foreach (var product in game.Get<PurchaseServiceConfig>().PurchasableProductsData)
        {
            // Caught inside the loop, so that the products after a bad one are still looked at;
            // other kinds of exception end the check.
            try
            {
                if (game.Get<IUIResourceCellsContainersExtractor>().CollectAllContainers(product) is []) faults.Add(product.Id, "has nothing to show");
            }
            catch (ArgumentException error) { faults.Add(product.Id, error.Message); }
        }
    }
}
