using System.Collections;

namespace Kestrum.Modules.Saves;

/// <summary>What plays may ask of the stored records, "record KEY" and "record KEY.Field", and do to them: "lose KEY" begins anew without it.</summary>
public static class SaveWords
{
    public static void Teach(PlayWords words)
    {
        words.ValueOf("record", (stage, what) =>
        {
            var (key, field) = what.Split('.', 2) is [var before, var after] ? (before, after) : (what, "");
            return new RecordTexts(stage.World.Container.Get<RecordStore>()).Read(key, field);
        });
        words.Line("lose", line =>
        {
            var key = line.Word(0, "the key of a record");
            line.EndsAfter(1);
            return stage => Lose(stage, line, key);
        });
    }

    private static IEnumerable Lose(IPlayStage stage, PlayLine line, string key)
    {
        if (!stage.World.Container.Get<RecordStore>().Keys.Contains(key)) throw line.Wrong($"a record {key}", "none");
        var log = stage.World.Log;
        stage.Host.Restart(between: () =>
        {
            using var store = new RecordStore(Path.Combine(stage.Host.DataFolder, SaveServiceInstaller.SaveFolder), log);
            store.Delete(key);
        });
        yield return null;
    }
}
