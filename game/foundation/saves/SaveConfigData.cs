namespace Kestrum.Modules.Saves;

/// <summary>The keys of records whose owners do not name them themselves.</summary>
public sealed class SaveConfigData
{
    public string PlayerLevelSavePath { get; init; } = "player_level";
    public string IncomeSavePath { get; init; } = "income";
    public string ResourceSpendingSavePath { get; init; } = "resource_spending";
    public string TasksSavePath { get; init; } = "tasks";
    public string TutorialSavePath { get; init; } = "tutorial";
    public string BreedingSavePath { get; init; } = "breeding";
    public string GrowingSavePath { get; init; } = "growing";
    public string StableSavePath { get; init; } = "stable";
    public string ChainOfferSavePath { get; init; } = "chain_offer";
}
