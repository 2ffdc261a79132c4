namespace GameCore.Gameplay.Currency;

/// <summary>A place that earns.</summary>
/// <param name="IncomeHolderKey">The pile that gets it.</param>
/// <param name="Id">Under which the place reports itself.</param>
/// <param name="SettingsId">How fast it serves.</param>
public sealed record OfflineIncomeEntry(string IncomeHolderKey, string Id, string SettingsId);
