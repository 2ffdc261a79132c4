using System.Text.Json;

namespace Kestrum.Modules.Saves;

/// <summary>Keeps records as readable texts among the preferences of the program.</summary>
internal sealed class SaveToPrefs(Preferences preferences, Log log) : ISaveService
{
    public void Save<T>(string key, T data) where T : RootSaveData, new() => preferences[key] = RecordTexts.Write(data);

    public T Load<T>(string key) where T : RootSaveData, new()
    {
        try
        {
            if (preferences[key] is { } text) return RecordTexts.Read<T>(text) ?? new T();
        }
        catch (JsonException error) { log.Error($"[Preferences] {key} cannot be read: {error.Message}"); }
        return new T();
    }

    public void Delete(string key) => preferences[key] = null;

    /// <summary>Takes all other preferences along.</summary>
    public void Clear() => preferences.Clear();
}
