/*
 * Lists the earning places by scene, and the settings they refer to by id. FindSettings returns
 * the first match, or null for an unknown id.
 */
namespace GameCore.Gameplay.Currency;

/// <summary>Which places earn while nobody is there, and how.</summary>
public sealed class OfflineIncomeConfig
{
    public required IReadOnlyList<OfflineIncomeSettingsEntry> Settings { get; init; }
    public required IReadOnlyList<OfflineIncomeSceneEntry> SceneEntries { get; init; }

    public OfflineIncomeSettingsEntry? FindSettings(string id)
    {
        foreach (var settings in Settings)
            if (settings.Id == id) return settings;
        return null;
    }
}
