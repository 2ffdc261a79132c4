/*
 * Reads and edits single records from the command line. Without a key it lists the keys; with one
 * it applies the changes in their order and then prints the record as it stands after them.
 */
using Engine;
using Kestrum.Modules.Saves;

/// <summary>Lists what a player has stored, shows a record, or changes values in it. The game must be closed meanwhile.</summary>
public static class RecordsCommand
{
    public static int Run(string[] words)
    {
        if (words is not [var folder, .. var rest]) throw new StartException("records needs a folder, the one that --data names.");
        var saves = Path.Combine(folder, SaveServiceInstaller.SaveFolder);
        if (!Directory.Exists(saves)) throw new StartException($"Nothing is stored in {folder}.");
        using var data = DataFolder.Open(folder);
        var log = new Log();
        // Goes to standard error, so that standard output holds only keys or the record, and is
        // attached before the store opens, so that messages from the opening are heard too.
        log.Written += (_, text) => Console.Error.WriteLine(text);
        using var store = new RecordStore(saves, log);
        var records = new RecordTexts(store);
        if (rest is not [var key, .. var changes])
        {
            foreach (var one in records.Keys) Console.WriteLine(one);
            return 0;
        }
        foreach (var change in changes) Change(records, key, change);
        Console.WriteLine(records.Read(key) ?? throw new StartException($"There is no record {key} that can be read."));
        return 0;
    }

    private static void Change(RecordTexts records, string key, string change)
    {
        // Splits at the first equals sign only: Note=a=b sets Note to a=b, and Note= gives an
        // empty value.
        if (change.Split('=', 2) is not [var field, var value]) throw new StartException($"A change looks like Field=VALUE, not \"{change}\".");
        try { records.Change(key, field, value); }
        catch (Exception error) when (error is ArgumentException or System.Text.Json.JsonException) { throw new StartException(error.Message, error); }
    }
}
