namespace GameCore.Shop;

[StoredAs("GameCore.Gameplay.Shop.ChainOfferSaveData")]
internal sealed class ChainOfferSaveData : RootSaveData
{
    /// <summary>For each chain its claimed gifts, in the order in which they were.</summary>
    public SerializableDictionary<string, List<string>> CompletedNodes = new();
}
