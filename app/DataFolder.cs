using System.Runtime;
using Engine;
using Kestrum.Modules.Saves;

/// <summary>The folder in which the game remembers things; one that was made for a single play goes with it.</summary>
public sealed class DataFolder : IDisposable
{
    private readonly bool _isPassing;
    private readonly FileStream _lock; // two games on the same records would undo each other's

    private DataFolder(string path, bool isPassing)
    {
        Path = System.IO.Path.GetFullPath(path);
        _isPassing = isPassing;
        DemandWritable(Path);
        DemandWritable(System.IO.Path.Combine(Path, SaveServiceInstaller.SaveFolder)); // or hours would be played, and none of them kept
        try { _lock = new FileStream(System.IO.Path.Combine(Path, ".lock"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None); }
        catch (IOException error) { throw new StartException($"The game is already running with what is stored in {Path}.", error); }
        catch (UnauthorizedAccessException error) { throw Unwritable(Path, error); }
    }

    public string Path { get; }

    /// <summary>What was made once serves every play.</summary>
    public string Cache => _isPassing ? MakingCache.SharedFolder : System.IO.Path.Combine(Path, "cache");

    public static DataFolder Open(string path) => new(path, isPassing: false);

    public static DataFolder OfPlayer()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return home == ""
            ? throw new StartException("This account has no folder for application data. Choose one with --data.")
            : Open(System.IO.Path.Combine(home, "Willowbend"));
    }

    public static DataFolder Passing()
    {
        try { return new(Directory.CreateTempSubdirectory("willowbend-").FullName, isPassing: true); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { throw Unwritable(System.IO.Path.GetTempPath(), error); }
    }

    /// <summary>
    /// Lets the runtime note which code this sitting needs, and prepare on another core what the last one needed. The notes are
    /// written when the program ends and used up here, so that damaged ones cannot spoil a second start.
    /// </summary>
    public void PrepareCodeAhead()
    {
        const string Notes = ".code";
        if (_isPassing) return;
        ProfileOptimization.SetProfileRoot(Path);
        ProfileOptimization.StartProfile(Notes);
        try { File.Delete(System.IO.Path.Combine(Path, Notes)); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { } // they only save time
    }

    public void Dispose()
    {
        _lock.Dispose();
        for (var tries = 1; _isPassing && Directory.Exists(Path); tries++)
        {
            try { Directory.Delete(Path, recursive: true); }
            catch (IOException) when (tries < 20) { } // a game that was killed may still write its last record
        }
    }

    private static void DemandWritable(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            var probe = System.IO.Path.Combine(folder, $".probe-{Environment.ProcessId}");
            File.WriteAllBytes(probe, []);
            File.Delete(probe);
        }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { throw Unwritable(folder, error); }
    }

    private static StartException Unwritable(string folder, Exception error) =>
        new($"Nothing can be written to {folder}. Choose another folder with --data.", error);
}
