using System.Buffers.Binary;
using System.Text;
using System.Text.Unicode;

namespace Kestrum.Modules.Saves;

/// <summary>
/// All records of a game as one run of bytes: the version, their number, and then the name and the content of each, both behind
/// their lengths. One that exists has been read and checked whole.
/// </summary>
public sealed class SaveBundle
{
    public const int Version = 1;

    /// <summary>A game that is played to its end takes less than a hundredth of it.</summary>
    public const int MostMegabytes = 32;

    /// <summary>Each becomes a file of its own. A game that is played to its end has a thousand.</summary>
    public const int MostRecords = 5000;

    private const string HoldsNothing = "The bundle is missing or empty: no game can be loaded from it.";

    private readonly Dictionary<string, byte[]> _records = [];

    private SaveBundle() { }

    public IReadOnlyDictionary<string, byte[]> Records => _records;

    /// <summary>
    /// What is there, as it is: one record that cannot be read keeps nobody from taking the others. Asks the store and not its
    /// folder, since the newest records wait a moment in memory.
    /// </summary>
    public static SaveBundle Of(RecordStore store)
    {
        var bundle = new SaveBundle();
        foreach (var key in store.Keys)
            if ((store.Read(key, bytes => RecordOf(key, bytes)) ?? store.Read(key, bytes => bytes)) is { } record) bundle._records[key] = record;
        return bundle;
    }

    /// <param name="hasVersion">Files that are captured by hand begin with the number of records.</param>
    public static SaveBundle Read(ReadOnlySpan<byte> bytes, bool hasVersion = true)
    {
        var bundle = new SaveBundle();
        if (bytes.IsEmpty) throw new BadPresetException(HoldsNothing);
        CheckSize(bytes.Length);
        if (hasVersion && TakeNumber(ref bytes) is not Version and var version) throw new BadPresetException($"Unsupported bundle version: {version}");
        var count = TakeLength(ref bytes);
        if (count == 0) throw new BadPresetException(HoldsNothing);
        if (count > MostRecords) throw new BadPresetException($"The bundle holds more than {MostRecords} records.");
        for (var left = count; left > 0; left--)
        {
            var name = NameOf(TakePiece(ref bytes));
            bundle._records[name] = RecordOf(name, TakePiece(ref bytes));
        }
        return bytes.IsEmpty ? bundle : throw new BadPresetException("The bundle goes on behind its last record.");
    }

    public static byte[] ReadFile(string path)
    {
        CheckSize(new FileInfo(path).Length);
        return File.ReadAllBytes(path);
    }

    public static void CheckSize(long bytes)
    {
        if (bytes > MostMegabytes << 20) throw new BadPresetException($"The bundle is larger than {MostMegabytes} MB.");
    }

    public byte[] ToBytes(bool hasVersion = true)
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        if (hasVersion) writer.Write(Version);
        writer.Write(_records.Count);
        foreach (var (name, content) in _records)
        {
            WritePiece(writer, Encoding.UTF8.GetBytes(name));
            WritePiece(writer, content);
        }
        return bytes.ToArray();
    }

    /// <summary>As one group: whenever the program may be killed, the store holds the old game or this one. The old one is kept beside it.</summary>
    public void WriteTo(RecordStore store, bool clearBeforeRestore)
    {
        store.KeepFormer();
        if (clearBeforeRestore) store.Clear();
        foreach (var (name, content) in _records) store.Write(name, content);
        store.Finish();
        if (store.Failure is { } failure) throw new IOException($"The records of the bundle could not be written: {failure}");
    }

    private static void WritePiece(BinaryWriter writer, byte[] piece)
    {
        writer.Write(piece.Length);
        writer.Write(piece);
    }

    private static string NameOf(ReadOnlySpan<byte> letters)
    {
        var name = Encoding.UTF8.GetString(letters);
        return Utf8.IsValid(letters) && RecordStore.IsName(name) ? name : throw new BadPresetException("The bundle holds a name that cannot be a record's.");
    }

    /// <summary>A game in which one cannot be read would begin without it, when the former game is gone.</summary>
    private static byte[] RecordOf(string name, ReadOnlySpan<byte> content)
    {
        var bytes = content.ToArray();
        try { RecordReader.ReadAny(bytes); }
        catch (Exception error) when (error is not OutOfMemoryException) { throw new BadPresetException($"The record {name} cannot be read.", error); }
        return bytes;
    }

    private static ReadOnlySpan<byte> TakePiece(ref ReadOnlySpan<byte> bytes) => Take(ref bytes, TakeLength(ref bytes));

    private static int TakeLength(ref ReadOnlySpan<byte> bytes) =>
        TakeNumber(ref bytes) is >= 0 and var length ? length : throw new BadPresetException("The bundle holds a length below zero.");

    private static int TakeNumber(ref ReadOnlySpan<byte> bytes) => BinaryPrimitives.ReadInt32LittleEndian(Take(ref bytes, sizeof(int)));

    private static ReadOnlySpan<byte> Take(ref ReadOnlySpan<byte> bytes, int count)
    {
        if (count > bytes.Length) throw new BadPresetException("The bundle is cut short.");
        var taken = bytes[..count];
        bytes = bytes[count..];
        return taken;
    }
}
