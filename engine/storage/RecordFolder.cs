using System.Text;

namespace Engine;

/// <summary>
/// Records as files, one for each key. A group takes effect as a whole or not at all, whenever the program may be killed: the
/// new files are written first, then a small journal that names them, then they take the place of the old ones. Those stay
/// beside them as the version before.
/// </summary>
internal sealed class RecordFolder(string path)
{
    private const string Current = ".sav", Former = ".old", Next = ".new";
    private const string Clears = "clear", Replaces = "replace ", Removes = "remove ", Ends = "end";

    private readonly string _journal = Path.Combine(path, ".journal");
    private readonly FolderSign _sign = new(Path.Combine(path, ".writer"));

    /// <summary>Waits for the disk itself, which only a power cut calls for: what the system has taken outlives a kill.</summary>
    public bool OutlivesPowerCuts { get; init; } = true;

    /// <summary>Told of each step on disk before it is made, so that a test can end the program there.</summary>
    internal Action<string>? Stepping { get; set; }

    /// <summary>The newest version of each record, in the order that the last group has left.</summary>
    public Dictionary<string, byte[]> Open()
    {
        Recover();
        if (Directory.Exists(path)) _sign.Set();
        return KeysOf(Current).ToDictionary(key => key, key => File.ReadAllBytes(PathOf(key, Current)));
    }

    /// <summary>Copies everything, readable or not. Returns where to, or nothing if there is nothing.</summary>
    public string? KeepAside()
    {
        string[] files = [.. KeysOf(Current).Select(key => PathOf(key, Current)), .. KeysOf(Former).Select(key => PathOf(key, Former))];
        return files is [] ? null : KeptFolder.Keep(path, files);
    }

    public StartException Unreadable(Exception error) => new(
        $"Your game cannot be read, and no new one begins over it. It lies in {path}.\n\n{error.Message}\n\n"
            + "Close other programs that may use it, such as a backup, or see to it that you may read it. Then start again.",
        error);

    /// <summary>Brings a complete group to its end, and drops one that was not.</summary>
    public void Recover()
    {
        if (!Directory.Exists(path)) return;
        if (File.Exists(_journal)) Carry(File.ReadAllLines(_journal));
        foreach (var left in Directory.GetFiles(path, "*" + Next)) Delete(left);
    }

    /// <summary>Also those of which only the version before is left.</summary>
    public IEnumerable<string> Keys => KeysOf(Current).Union(KeysOf(Former)).Order();

    public byte[]? ReadFormer(string key) => File.Exists(PathOf(key, Former)) ? File.ReadAllBytes(PathOf(key, Former)) : null;

    public void Write(RecordGroup group)
    {
        if (!group.IsWhole) _sign.Demand();
        Directory.CreateDirectory(path);
        if (File.Exists(_journal)) Recover(); // the last group met an error half-way
        List<string> journal = group.ClearsAll ? [Clears] : [];
        foreach (var (key, bytes) in group.Records)
        {
            if (bytes != null) Store(PathOf(key, Next), bytes);
            journal.Add((bytes == null ? Removes : Replaces) + key);
        }
        journal.Add(Ends);
        Store(_journal + Next, Encoding.UTF8.GetBytes(string.Join('\n', journal)));
        Move(_journal + Next, _journal);
        Carry(journal);
        if (group.IsWhole || !_sign.IsSet) _sign.Set();
    }

    /// <summary>May be done again from its beginning, however far it came the first time.</summary>
    private void Carry(IReadOnlyList<string> journal)
    {
        if (journal is [.., Ends] && journal.All(IsStep))
        {
            if (journal[0] == Clears) ClearExcept([.. journal.Where(line => line.StartsWith(Replaces)).Select(line => line[Replaces.Length..])]);
            foreach (var line in journal)
            {
                if (line.StartsWith(Replaces)) Replace(line[Replaces.Length..]);
                if (line.StartsWith(Removes)) Remove(line[Removes.Length..]);
            }
        }
        Delete(_journal);
    }

    /// <summary>A journal may have come with a copied folder, and name anything.</summary>
    private static bool IsStep(string line) => line is Clears or Ends || RecordStore.IsName(line[(line.IndexOf(' ') + 1)..]);

    private void Replace(string key)
    {
        if (!File.Exists(PathOf(key, Next))) return; // it has been done
        if (File.Exists(PathOf(key, Current))) Move(PathOf(key, Current), PathOf(key, Former));
        Move(PathOf(key, Next), PathOf(key, Current));
    }

    private void Remove(string key)
    {
        Delete(PathOf(key, Current));
        Delete(PathOf(key, Former));
    }

    private void ClearExcept(HashSet<string> replaced)
    {
        foreach (var file in Directory.GetFiles(path))
        {
            var key = Path.GetFileNameWithoutExtension(file);
            var kind = Path.GetExtension(file);
            if (kind == Former || kind == Current && (!replaced.Contains(key) || File.Exists(PathOf(key, Next)))) Delete(file);
        }
    }

    /// <summary>Some systems leave files of their own beside those that they copy.</summary>
    private IEnumerable<string> KeysOf(string kind) =>
        Directory.Exists(path) ? Directory.GetFiles(path, "*" + kind).Select(file => Path.GetFileNameWithoutExtension(file)).Where(RecordStore.IsName) : [];

    private void Store(string file, byte[] bytes)
    {
        Stepping?.Invoke($"write {file}");
        using var stream = new FileStream(file, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        stream.Write(bytes);
        stream.Flush(flushToDisk: OutlivesPowerCuts);
    }

    private void Move(string from, string to)
    {
        Stepping?.Invoke($"move {from}");
        File.Move(from, to, overwrite: true);
    }

    private void Delete(string file)
    {
        Stepping?.Invoke($"delete {file}");
        File.Delete(file);
    }

    private string PathOf(string key, string kind) => Path.Combine(path, key + kind);
}
