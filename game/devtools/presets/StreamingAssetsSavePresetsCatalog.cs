namespace Kestrum.Modules.Saves;

/// <summary>A folder beside the program. Whatever its manifest names has to be there.</summary>
public sealed class StreamingAssetsSavePresetsCatalog(string folder) : IBuiltInSavePresetsCatalog
{
    private const string PresetsFolder = "SavePresets";

    private List<SavePresetEntry>? _cached;

    public static StreamingAssetsSavePresetsCatalog BesideProgram() => new(Path.Combine(AppContext.BaseDirectory, PresetsFolder));

    public IReadOnlyList<SavePresetEntry> GetAll() => _cached ??= SavePresetsManifest.Read(folder);

    public SavePresetPayload Load(string id)
    {
        var entry = GetAll().FirstOrDefault(entry => entry.Id == id);
        return SavePresetsManifest.PathOf(entry, folder) is { } path ? new(entry, SaveBundle.ReadFile(path)) : default;
    }

    public void InvalidateCache() => _cached = null;
}
