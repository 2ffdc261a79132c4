namespace Engine;

/// <summary>
/// A small file by which a program knows its folder again. While it runs, somebody may move the folder away, put a copy in its place, or play
/// elsewhere on the same files: what has changed since would then make half a game, or spoil another.
/// </summary>
internal sealed class FolderSign(string file)
{
    private readonly byte[] _program = Guid.NewGuid().ToByteArray();
    private byte[] _sign = [];

    public bool IsSet => _sign is not [];

    /// <summary>Also takes the place of another's.</summary>
    public void Set()
    {
        _sign = [.. _program, .. Guid.NewGuid().ToByteArray()];
        try { File.WriteAllBytes(file, _sign); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { _sign = []; } // a folder that can only be read
    }

    /// <summary>Throws if something else lies in the folder than what this program has left there.</summary>
    public void Demand()
    {
        if (!IsSet) return;
        var found = File.Exists(file) ? File.ReadAllBytes(file) : _program;
        if (found.AsSpan().SequenceEqual(_sign)) return;
        if (found.AsSpan().StartsWith(_program)) throw new FolderGoneException($"{Path.GetDirectoryName(file)} has been moved or replaced.");
        throw new FolderTakenException($"Another game has been stored in {Path.GetDirectoryName(file)} meanwhile.");
    }
}

/// <summary>Nothing is there any more of what was written so far.</summary>
internal sealed class FolderGoneException(string message) : IOException(message);

/// <summary>It belongs to a game that began later.</summary>
internal sealed class FolderTakenException(string message) : IOException(message);
