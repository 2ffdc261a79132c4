using System.Collections;

namespace Kestrum.Modules.Saves;

/// <summary>
/// <c>preset save NAME ["Title"] [in FOLDER]</c> and <c>preset load NAME [in FOLDER]</c>. Without a folder they mean the player's own
/// presets, and behind those the shipped ones.
/// </summary>
public static class PresetWords
{
    public static void Teach(PlayWords words) => words.Line("preset", line =>
    {
        var verb = line.Word(0, "save or load");
        var name = line.Word(1, "the name of a preset");
        var hasTitle = verb == "save" && line.Count > 2 && !line.Has(2, "in");
        var title = hasTitle ? line.Word(2, "a title") : name;
        var folder = FolderAt(line, hasTitle ? 3 : 2);
        return verb switch
        {
            "save" => stage => Save(stage, SavePresetEntry.Of(name, title, gzip: true), folder),
            "load" => stage => Load(stage, line, name, folder),
            _ => throw line.Wrong("save or load", $"\"{verb}\""),
        };
    });

    private static PersistentSavePresetsCatalog? FolderAt(PlayLine line, int index)
    {
        var isGiven = line.Has(index, "in");
        line.EndsAfter(isGiven ? index + 2 : index);
        return isGiven ? new(line.Word(index + 1, "a folder")) : null;
    }

    private static IEnumerable Save(IPlayStage stage, SavePresetEntry entry, IUserSavePresetsCatalog? folder)
    {
        var game = stage.World.Container;
        (folder ?? game.Get<IUserSavePresetsCatalog>()).Save(entry, GZipCodec.Compress(game.Get<ISaveFilesBundle>().Pack()));
        game.Get<SavePresetsConsoleModule>().Reload();
        yield return null;
    }

    /// <summary>Ends when the next game stands in its first scene.</summary>
    private static IEnumerable Load(IPlayStage stage, PlayLine line, string name, ISavePresetsCatalog? folder)
    {
        var old = stage.World;
        var game = old.Container;
        ISavePresetsCatalog[] catalogs = folder != null ? [folder] : [game.Get<IUserSavePresetsCatalog>(), game.Get<IBuiltInSavePresetsCatalog>()];
        var bundle = catalogs.Select(catalog => catalog.Load(name).Open()).FirstOrDefault(bytes => bytes != null)
            ?? throw line.Wrong($"one of {string.Join(", ", catalogs.SelectMany(catalog => catalog.GetAll()).Select(entry => entry.Id))}", $"\"{name}\"");
        GoBackInTime(old.Clock, SaveBundle.Read(bundle));
        game.Get<ISaveFilesBundle>().Unpack(bundle, clearBeforeRestore: true);
        while (stage.World == old || stage.World.Scenes.Current == null) yield return null;
    }

    /// <summary>The days since the capture would count as an absence, and the play would get other coins each time that it runs.</summary>
    private static void GoBackInTime(Clock clock, SaveBundle bundle)
    {
        if (bundle.Records.TryGetValue(UserTimeTracker.UniqueId, out var record))
            clock.StartAt(UserTimeTracker.MomentOf(RecordReader.Read<UserTimeTracker.SaveData>(record).DateTimeTicks));
    }
}
