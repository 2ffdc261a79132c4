namespace Kestrum.Modules.Saves;

/// <summary>The records of a game that is closed.</summary>
public sealed class SaveFilesBundle(RecordStore store) : ISaveFilesBundle
{
    public byte[] Pack() => SaveBundle.Of(store).ToBytes();

    public void Unpack(byte[] bundle, bool clearBeforeRestore) => SaveBundle.Read(bundle).WriteTo(store, clearBeforeRestore);
}
