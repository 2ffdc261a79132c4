namespace GameCore.Gameplay.Currency;

/// <summary>The places of one scene, which is known by its name.</summary>
public sealed record OfflineIncomeSceneEntry(string ScenePath, IReadOnlyList<OfflineIncomeEntry> Entries);
