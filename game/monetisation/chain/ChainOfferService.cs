/*
 * Keeps one save record of claimed gifts in memory and writes it whole at each claim. Initialize
 * has to come first: until then the record is a new, empty one, and a claim would be saved over
 * what is stored. Lookups read the memory only.
 */
namespace GameCore.Shop;

/// <summary>Remembers which gifts of which chain are claimed.</summary>
internal interface IChainOfferService
{
    void Initialize();

    void CompleteBundleNode(string bundleID, string nodeID);

    bool ContainsBundleNode(string bundleID, string nodeID);
}

internal sealed class ChainOfferService(ISaveService saveService, ISaveConfiguration saveConfiguration) : IChainOfferService
{
    private ChainOfferSaveData _saveData = new();

    private string Key => saveConfiguration.SaveConfig.ChainOfferSavePath;

    public void Initialize() => _saveData = saveService.Load<ChainOfferSaveData>(Key);

    /// <summary>
    /// A chain without claims gets its list here. A gift claimed twice is listed twice, which
    /// changes no lookup.
    /// </summary>
    public void CompleteBundleNode(string bundleID, string nodeID)
    {
        (_saveData.CompletedNodes[bundleID] = ClaimedOf(bundleID) ?? []).Add(nodeID);
        saveService.Save(Key, _saveData);
    }

    public bool ContainsBundleNode(string bundleID, string nodeID) => ClaimedOf(bundleID)?.Contains(nodeID) == true;

    private List<string>? ClaimedOf(string bundleID) => _saveData.CompletedNodes.GetValueOrDefault(bundleID);
}

public sealed class ChainOfferServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IChainOfferService, ChainOfferService>();
}
