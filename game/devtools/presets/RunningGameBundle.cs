namespace Kestrum.Modules.Saves;

/// <summary>
/// The records of the game that runs. It would not notice others and would write over them, so unpacking ends it, and the next
/// one begins on the bundle.
/// </summary>
internal sealed class RunningGameBundle(RecordStore store, Host host, Log log, IGameFullRestartService restart) : ISaveFilesBundle
{
    public byte[] Pack() => SaveBundle.Of(store).ToBytes();

    public void Unpack(byte[] bundle, bool clearBeforeRestore)
    {
        var records = SaveBundle.Read(bundle);
        restart.Restart(between: () => Write(records, clearBeforeRestore));
    }

    /// <summary>The store has ended with its game by now.</summary>
    private void Write(SaveBundle records, bool clearBeforeRestore)
    {
        using var own = new RecordStore(Path.Combine(host.DataFolder, SaveServiceInstaller.SaveFolder), log);
        try { records.WriteTo(own, clearBeforeRestore); }
        catch (IOException error) { log.Error($"[SavePresets] {error.Message}"); }
    }
}
