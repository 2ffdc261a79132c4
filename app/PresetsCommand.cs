/*
 * Runs one command on the stored games of a data folder. Run checks the folder, opens the record
 * store in it and hands the remaining words to Do, which picks the command. Named presets go
 * through the presets service and files through SaveBundle, both on that one store. Wrong words,
 * unknown presets and disk errors leave as StartException, which the program turns into a message
 * and exit code 2.
 */
using Content;
using Engine;
using Kestrum.Modules.Saves;

/// <summary>Keeps what a player has stored under a name or in a file, and puts it back. The game must be closed meanwhile.</summary>
public sealed class PresetsCommand
{
    private const string Keep = "keep";

    private readonly RecordStore _store;
    private readonly SavePresetsService _presets;

    private PresetsCommand(string folder, RecordStore store)
    {
        _store = store;
        _presets = new(ShippedPresets.Open(), PersistentSavePresetsCatalog.Inside(folder), new SaveFilesBundle(store));
        // List and Find look into the service's lists, so this comes before Do gets any command.
        _presets.Reload();
    }

    public static int Run(string[] words)
    {
        if (words is not [var folder, .. var rest]) throw new StartException("presets needs a folder, the one that --data names.");
        // Only load and apply bring a game with them, so only they may name a folder that does not
        // exist yet. For the rest, its absence is reported before anything is opened.
        var bringsGame = rest is ["load" or "apply", ..];
        if (!bringsGame && !Directory.Exists(folder)) throw new StartException($"There is no folder {folder}.");
        using var data = DataFolder.Open(folder);
        using var store = new RecordStore(Path.Combine(folder, SaveServiceInstaller.SaveFolder), new Log()); // what fails also throws
        try { new PresetsCommand(folder, store).Do(rest); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { throw new StartException(error.Message, error); }
        return 0;
    }

    /// <summary>
    /// Goes by the ending of the name alone, in lower case: a.gz is packed, a.GZ is not. Capture
    /// and Apply both ask here, so a file must keep its ending between them.
    /// </summary>
    private static bool IsPacked(string file) => file.EndsWith(".gz");

    private void Do(string[] words)
    {
        // The number of words counts as well: load with a third word other than keep matches no
        // case and ends in the default.
        switch (words)
        {
            case []: List(); break;
            case ["save", var name]: _presets.CaptureUser(name, name, gzip: true); break;
            case ["save", var name, var title]: _presets.CaptureUser(name, title, gzip: true); break;
            case ["load", var name]: Load(name, clearsFirst: true); break;
            case ["load", var name, Keep]: Load(name, clearsFirst: false); break;
            // Searches the player's own presets only, so the name of a shipped one is answered
            // with "no such preset".
            case ["delete", var name]: _presets.DeleteUser(Find(_presets.User, name).Id); break;
            case ["capture", var file]: Capture(file); break;
            case ["apply", var file]: Apply(file, clearsFirst: true); break;
            case ["apply", var file, Keep]: Apply(file, clearsFirst: false); break;
            default: throw new StartException($"presets cannot \"{string.Join(' ', words)}\". ./run --help shows what it can.");
        }
    }

    private void List()
    {
        foreach (var preset in _presets.All) Console.WriteLine($"{preset.Key.Id,-24} {preset.Key.Source,-8} {preset.Title}");
    }

    /// <summary>The player's own come last, and win over a shipped one of the same name.</summary>
    private static SavePresetKey Find(IEnumerable<SavePresetInfo> presets, string name) =>
        presets.LastOrDefault(preset => preset.Key.Id == name)?.Key ?? throw new StartException($"There is no such preset: {name}.");

    private void Load(string name, bool clearsFirst)
    {
        if (!_presets.Apply(Find(_presets.All, name), clearsFirst)) throw new StartException($"The file of {name} is missing or empty.");
    }

    private void Capture(string file)
    {
        var bundle = SaveBundle.Of(_store);
        // Apply reads with the same hasVersion; the two must change together.
        var bytes = bundle.ToBytes(hasVersion: false);
        if (IsPacked(file)) bytes = GZipCodec.Compress(bytes);
        WholeFile.Write(file, bytes);
        Console.WriteLine($"{bundle.Records.Count} records, {bytes.Length} bytes, {DateTime.UtcNow:O}");
    }

    private void Apply(string file, bool clearsFirst)
    {
        var bytes = SaveBundle.ReadFile(file);
        // Stands before WriteTo, which may clear the store first, so an empty file costs the
        // player nothing.
        if (bytes is []) throw new StartException($"{file} is empty.");
        SaveBundle.Read(IsPacked(file) ? GZipCodec.Decompress(bytes) : bytes, hasVersion: false).WriteTo(_store, clearsFirst);
    }
}
