/*
 * Keeps presets as files in one folder, with a manifest that lists them. Each operation reads the
 * manifest from disk again, and Save and Delete write it back after they have dealt with the
 * preset's own file.
 */
namespace Kestrum.Modules.Saves;

/// <summary>A folder that need not exist yet. Nothing of it is kept in memory.</summary>
public sealed class PersistentSavePresetsCatalog(string folder) : IUserSavePresetsCatalog
{
    private const string PresetsFolder = "save_presets";

    public static PersistentSavePresetsCatalog Inside(string dataFolder) => new(Path.Combine(dataFolder, PresetsFolder));

    public IReadOnlyList<SavePresetEntry> GetAll() => ReadManifest();

    public SavePresetPayload Load(string id)
    {
        // An unknown id finds no entry, and a row may have lost its file; both end in the empty
        // payload.
        var entry = ReadManifest().Find(entry => entry.Id == id);
        var path = SavePresetsManifest.PathOf(entry, folder);
        return File.Exists(path) ? new(entry, SaveBundle.ReadFile(path)) : default;
    }

    public void Save(SavePresetEntry entry, byte[] data)
    {
        // The name is checked and the manifest read before anything is written, so a failure in
        // either leaves the folder as it was.
        var path = SavePresetsManifest.PathOf(entry, folder) ?? throw new BadPresetException($"\"{entry.Id}\" cannot be the name of a preset.");
        var entries = ReadManifest();
        Directory.CreateDirectory(folder);
        // The data goes before the manifest, so that a new row does not name a file still to be
        // written.
        WholeFile.Write(path, data);
        // A known id keeps its place in the list, a new one goes to the end.
        if (entries.FindIndex(one => one.Id == entry.Id) is >= 0 and var row) entries[row] = entry;
        else entries.Add(entry);
        SavePresetsManifest.Write(folder, entries);
    }

    public void Delete(string id)
    {
        var entries = ReadManifest();
        if (SavePresetsManifest.PathOf(entries.Find(entry => entry.Id == id), folder) is { } path) File.Delete(path);
        // An unknown id leaves the manifest unwritten.
        if (entries.RemoveAll(entry => entry.Id == id) > 0) SavePresetsManifest.Write(folder, entries);
    }

    private List<SavePresetEntry> ReadManifest() => File.Exists(SavePresetsManifest.PathIn(folder)) ? SavePresetsManifest.Read(folder) : [];
}
