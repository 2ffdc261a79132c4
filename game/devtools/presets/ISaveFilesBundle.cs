namespace Kestrum.Modules.Saves;

/// <summary>The stored game, taken and put back as a whole.</summary>
public interface ISaveFilesBundle
{
    byte[] Pack();

    /// <summary>A bundle that cannot be read throws before anything is touched.</summary>
    void Unpack(byte[] bundle, bool clearBeforeRestore);
}
