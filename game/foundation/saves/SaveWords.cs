namespace Kestrum.Modules.Saves;

/// <summary>What plays may ask of the stored records: "record KEY" and "record KEY.Field".</summary>
public static class SaveWords
{
    public static void Teach(PlayWords words) => words.ValueOf("record", (stage, what) =>
    {
        var dot = what.IndexOf('.');
        return new RecordTexts(stage.World.Container.Get<RecordStore>()).Read(dot < 0 ? what : what[..dot], dot < 0 ? "" : what[(dot + 1)..]);
    });
}
