using System.Text;

namespace Kestrum.Modules.Saves;

/// <summary>The presets that are built into the program. Whatever their manifest names has to be there.</summary>
/// <param name="open">Gives one of their files by its name.</param>
public sealed class StreamingAssetsSavePresetsCatalog(Func<string, Stream> open) : IBuiltInSavePresetsCatalog
{
    private List<SavePresetEntry>? _cached;

    public IReadOnlyList<SavePresetEntry> GetAll() => _cached ??= SavePresetsManifest.Parse(Encoding.UTF8.GetString(Read(SavePresetsManifest.FileName)));

    public SavePresetPayload Load(string id)
    {
        var entry = GetAll().FirstOrDefault(entry => entry.Id == id);
        return SavePresetsManifest.PathOf(entry, folder: "") is { } name ? new(entry, Read(name)) : default;
    }

    public void InvalidateCache() => _cached = null;

    private byte[] Read(string name)
    {
        using var file = open(name);
        using var bytes = new MemoryStream();
        file.CopyTo(bytes);
        return bytes.ToArray();
    }
}
