using System.Text;

namespace Engine;

/// <summary>
/// Keeps records by key. What changes within one frame belongs together and is written in the background, as a whole or not
/// at all; reading gives what was last written here, on disk or not. Without a folder everything stays in memory. Nothing takes the
/// place of a whole game, or of what cannot be read, before the folder has been copied.
/// </summary>
public sealed class RecordStore : IDisposable
{
    private const double Pause = 0.5, PauseAfterFailure = 5;
    private const int LongestName = 240, UsualHitches = 1, MostTriesToOpen = 12;

    private readonly Log _log;
    private readonly bool _isInStep;
    private readonly RecordFolder? _folder;
    private readonly Dictionary<string, byte[]?> _latest = [];
    private readonly HashSet<string> _lost = [], _damaged = [];
    private Dictionary<string, byte[]>? _found;
    private RecordGroup _open = new(), _waiting = new(), _underWay = new();
    private Task<Exception?>? _writing;
    private double _nextTime;
    private int _failures;
    private bool _isCleared;

    /// <param name="folder">Where the files lie.</param>
    /// <param name="log">Hears of what cannot be read or written.</param>
    /// <param name="isInStep">
    /// For games without a window: each group is written within its frame, however fast the frames run, so that a kill loses no
    /// more than it would in real time.
    /// </param>
    public RecordStore(string? folder, Log log, bool isInStep = false)
    {
        _log = log;
        _isInStep = isInStep;
        if (folder != null) _folder = new RecordFolder(folder) { OutlivesPowerCuts = !isInStep };
    }

    /// <summary>Asked when nothing more fits on the disk. False when there is nothing else to give up.</summary>
    public Func<bool>? MakesRoom { get; init; }

    /// <summary>Asked at the end while something is not on disk, with the number of tries so far: whether to try once more.</summary>
    public Func<RecordStore, int, bool>? TriesAgain { get; init; }

    /// <summary>Lets half a second pass while another program holds the files.</summary>
    internal Action Waits { get; init; } = () => Thread.Sleep(TimeSpan.FromSeconds(0.5));

    /// <inheritdoc cref="RecordFolder.Stepping"/>
    internal Action<string> Stepping { init => _folder!.Stepping = value; }

    /// <summary>Everything that is stored by now.</summary>
    public string[] Keys
    {
        get
        {
            Open();
            Finish();
            return [.. _folder?.Keys ?? _latest.Where(one => one.Value != null).Select(one => one.Key)];
        }
    }

    /// <summary>Why the last group is not on disk, if it is not. It will be tried again.</summary>
    public string? Failure { get; private set; }

    /// <summary>The failure is a full disk.</summary>
    public bool LacksRoom { get; private set; }

    /// <summary>The failure is another game that was stored in the same folder meanwhile. This one does not go over it.</summary>
    public bool IsOvertaken { get; private set; }

    /// <summary>Records have failed more often than a program that only looks at them explains, and wait.</summary>
    public bool IsStuck => _failures > UsualHitches;

    /// <summary><see cref="IsStuck"/> has changed.</summary>
    public event Action? StuckChanged;

    /// <summary>Grows with each record that changes, and with each group that sets out for the disk.</summary>
    public long Stores { get; private set; }

    /// <summary>A key becomes the name of a file, on every system, and must not lead out of its folder.</summary>
    public static bool IsName(string key) =>
        key is not ("" or ['.', ..])
        && Encoding.UTF8.GetByteCount(key) <= LongestName
        && key.AsSpan().IndexOfAny("/\\:*?\"<>|") < 0
        && !key.Any(char.IsControl);

    /// <summary>The newest version that can be read, by way of a reader that throws at one that cannot.</summary>
    public T? Read<T>(string key, Func<byte[], T> read) where T : class
    {
        Check(key);
        if (_latest.TryGetValue(key, out var bytes)) return bytes == null ? null : read(bytes);
        if (_folder == null || _isCleared) return null;
        if (TryRead(key, _found!.GetValueOrDefault, read) is { } newest) return newest;
        _lost.Add(key);
        var former = TryRead(key, _folder.ReadFormer, read);
        if (former != null) _log.Warning($"[Records] {key} is taken from the version before.");
        return former;
    }

    /// <summary>Whether the newest version was missing or damaged when it was asked for, so that an older one or none was given.</summary>
    public bool WasLost(string key) => _lost.Contains(key);

    /// <summary>Nothing happens when these are the very bytes that were written last.</summary>
    public void Write(string key, ReadOnlySpan<byte> bytes)
    {
        if (!_latest.TryGetValue(key, out var last)) Check(key);
        else if (last != null && bytes.SequenceEqual(last)) return;
        var isBeingWritten = _underWay.Records.TryGetValue(key, out var written) && written == last;
        if (last?.Length == bytes.Length && !isBeingWritten) bytes.CopyTo(last); // what changes in every frame leaves no garbage
        else last = bytes.ToArray();
        if (_damaged.Remove(key)) KeepFormer();
        _latest[key] = _open.Records[key] = last;
        Stores++;
    }

    public void Delete(string key)
    {
        Check(key);
        if (_damaged.Remove(key)) KeepFormer();
        _latest[key] = _open.Records[key] = null;
        Stores++;
    }

    /// <summary>What is stored by now is copied beside the folder before anything else changes there.</summary>
    public void KeepFormer()
    {
        Open();
        _open.KeepsFormer = true;
    }

    public void Clear()
    {
        KeepFormer();
        _latest.Clear();
        _isCleared = true;
        _open.Clear();
    }

    /// <summary>Closes the group of this frame. It goes to disk now or a moment later, with those that came before.</summary>
    public void Commit(double time)
    {
        CloseGroup();
        if (_writing is { IsCompleted: false }) return;
        Settle(time);
        if (_waiting.IsEmpty || time < _nextTime) return;
        _nextTime = time + Pause;
        _underWay = _waiting;
        _waiting = new RecordGroup();
        _writing = _isInStep ? Task.FromResult(TryWrite(_underWay)) : BeginWriting(_underWay);
        Stores++;
    }

    /// <summary>Returns when everything is on disk.</summary>
    public void Finish()
    {
        CloseGroup();
        _writing?.Wait();
        Settle(0);
        if (!_waiting.IsEmpty) WriteNow();
        if (_waiting.IsWhole && Failure == null) WriteNow();
    }

    public void Dispose()
    {
        Finish();
        for (var tries = 1; Failure != null && TriesAgain?.Invoke(this, tries) == true; tries++) Finish();
    }

    private void Check(string key)
    {
        if (!IsName(key)) throw new ArgumentException($"\"{key}\" cannot be the name of a record.", nameof(key));
        Open();
    }

    /// <summary>
    /// All files are read as soon as the first is wanted, so that nobody who holds one later can take it away. What cannot be read
    /// is not gone: a backup or a scanner lets go after a while, and otherwise no game may begin as if nothing were there.
    /// </summary>
    private void Open()
    {
        for (var tries = 1; _folder != null && _found == null; tries++)
        {
            try { _found = _folder.Open(); }
            catch (Exception error) when (WholeFile.IsOfDisk(error) && tries < MostTriesToOpen) { Waits(); }
            catch (Exception error) when (WholeFile.IsOfDisk(error)) { throw _folder.Unreadable(error); }
        }
    }

    /// <summary>A method of its own: inside of <see cref="Commit"/>, what the task captures would take memory in every frame.</summary>
    private Task<Exception?> BeginWriting(RecordGroup group) => Task.Run(() => TryWrite(group));

    private void CloseGroup()
    {
        if (_open.IsEmpty) return;
        if (_folder != null) _waiting.Append(_open);
        _open.Reset();
    }

    private void WriteNow()
    {
        _underWay = _waiting;
        _waiting = new RecordGroup();
        _writing = Task.FromResult(TryWrite(_underWay));
        Settle(0);
    }

    /// <summary>What could not be written waits again, together with what has changed since.</summary>
    private void Settle(double time)
    {
        if (_writing == null) return;
        var error = _writing.Result;
        if (error is FolderGoneException)
        {
            _log.Warning($"[Records] {error.Message} Everything is written anew.");
            _waiting = RecordGroup.Whole(_isCleared ? [] : _found!, _latest);
            _writing = null;
            return;
        }
        Failure = error?.Message;
        LacksRoom = error != null && DiskRoom.IsUsedUp(error);
        IsOvertaken = error is FolderTakenException;
        Count(error);
        if (Failure != null)
        {
            _log.Error($"[Records] {string.Join(", ", _underWay.Records.Keys)} could not be written: {Failure}");
            _underWay.Append(_waiting);
            _waiting = _underWay;
            _nextTime = time + PauseAfterFailure;
        }
        _writing = null;
    }

    private void Count(Exception? error)
    {
        var wasStuck = IsStuck;
        _failures = error == null ? 0 : _failures + 1;
        if (IsStuck != wasStuck) StuckChanged?.Invoke();
    }

    private Exception? TryWrite(RecordGroup group)
    {
        try
        {
            if (group.KeepsFormer && _folder!.KeepAside() is { } copy) _log.Info($"[Records] What was stored before is kept in {copy}.");
            group.KeepsFormer = false;
            _folder!.Write(group);
            return null;
        }
        catch (Exception error) when (WholeFile.IsOfDisk(error))
        {
            return DiskRoom.IsUsedUp(error) && MakesRoom?.Invoke() == true ? TryWrite(group) : error;
        }
    }

    private T? TryRead<T>(string key, Func<string, byte[]?> find, Func<byte[], T> read) where T : class
    {
        try { return find(key) is { } bytes ? read(bytes) : null; }
        catch (Exception error)
        {
            _damaged.Add(key);
            _log.Error($"[Records] {key} cannot be read: {error.Message}");
            return null;
        }
    }
}
