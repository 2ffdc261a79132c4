using Content.Screens;

/// <summary>Lines that bring up what the game sells and offers, wherever the story stands.</summary>
internal static class OfferWords
{
    public static void Teach(PlayWords words) => ScreenWords.Teach(words, "buy", "the id of a product", Buy);

    private static void Buy(World world, PlayLine line, string id)
    {
        var purchases = world.Container.Get<IPurchaseService>();
        if (!purchases.IsProduct(id)) throw line.Wrong("the id of a product", id);
        purchases.PurchaseProduct(id, null);
    }
}
