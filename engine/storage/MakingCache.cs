using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Keeps on disk what took long to make: pictures, meshes, sounds. Each entry bears the stamp of its recipe; when that has
/// changed, this one entry is made anew, as it is when its checksum shows damage. A folder that cannot be used costs time,
/// never a start, and neither does a disk on which little room is left: that belongs to the records.
/// </summary>
public sealed class MakingCache(string? folder, Log log)
{
    private const string Made = ".made", Fresh = ".new";

    private bool _hasToldOfDisk;

    /// <summary>For plays, checks and benchmarks, which have no data folder that lasts.</summary>
    public static string SharedFolder => Path.Combine(Path.GetTempPath(), "willowbend-cache");

    /// <summary>Something was not there, and had to be made.</summary>
    public bool HasMade { get; private set; }

    /// <summary>
    /// Gives the room of all entries back to records that find none, whatever the disk says: a quota, too, has an end. False when
    /// there was none to give.
    /// </summary>
    public static bool MakeRoom(string folder)
    {
        var hasCleared = false;
        foreach (var file in FilesIn(folder))
            if (Path.GetExtension(file) is Made or Fresh) hasCleared |= WholeFile.Discard(file);
        return hasCleared;
    }

    public T Get<T>(string name, string stamp, Func<BinaryReader, T> read, Action<BinaryWriter, T> write, Func<T> make)
    {
        if (folder == null) return make();
        var path = PathOf(name);
        if (TryRead(path, stamp, read, out var kept)) return kept!;
        var made = make();
        HasMade = true;
        Keep(path, stamp, made, write);
        return made;
    }

    /// <summary>For what cannot be made whenever it is asked for: the entry if it is kept, or nothing.</summary>
    public T? Find<T>(string name, string stamp, Func<BinaryReader, T> read) where T : class =>
        folder != null && TryRead(PathOf(name), stamp, read, out var kept) ? kept : null;

    public bool Has(string name, string stamp) => Find(name, stamp, _ => name) != null;

    public void Put<T>(string name, string stamp, T made, Action<BinaryWriter, T> write)
    {
        if (folder != null) Keep(PathOf(name), stamp, made, write);
    }

    /// <summary>Those that may be seen: a folder in it may belong to somebody else.</summary>
    private static string[] FilesIn(string folder)
    {
        try { return Directory.GetFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true }); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { return []; }
    }

    private string PathOf(string name) => Path.Combine(folder!, name + Made);

    private static bool TryRead<T>(string path, string stamp, Func<BinaryReader, T> read, out T? kept)
    {
        kept = default;
        if (!File.Exists(path)) return false;
        try
        {
            using var reader = new BinaryReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete));
            if (!IsWhole(reader)) return false;
            reader.BaseStream.Position = 0;
            if (reader.ReadString() != stamp) return false;
            kept = read(reader);
            return true;
        }
        catch (Exception error) when (WholeFile.IsOfDisk(error) || error is FormatException or ArgumentException or OverflowException)
        {
            return false; // a damaged entry is made again
        }
    }

    /// <summary>Piece by piece: a copy of the whole file would double the memory that a start takes.</summary>
    private static bool IsWhole(BinaryReader reader)
    {
        const int PieceSize = 1 << 16;
        Span<byte> room = stackalloc byte[PieceSize];
        var sum = uint.MaxValue;
        for (var left = reader.BaseStream.Length - sizeof(uint); left > 0; left -= PieceSize)
        {
            var piece = room[..(int)Math.Min(left, PieceSize)];
            reader.BaseStream.ReadExactly(piece);
            sum = Checksum(piece, sum);
        }
        return sum == reader.ReadUInt32();
    }

    private void Keep<T>(string path, string stamp, T made, Action<BinaryWriter, T> write)
    {
        var fresh = $"{path}.{Environment.ProcessId}{Fresh}";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using var content = new MemoryStream();
            using var writer = new BinaryWriter(content);
            writer.Write(stamp);
            write(writer, made);
            writer.Write(Checksum(Written(content)));
            if (!HasRoomFor(content)) return;
            File.WriteAllBytes(fresh, Written(content));
            File.Move(fresh, path, overwrite: true);
        }
        catch (Exception error) when (WholeFile.IsOfDisk(error))
        {
            log.Warning($"[MakingCache] {Path.GetFileName(path)} is not kept: {error.Message}");
            WholeFile.Discard(fresh); // half an entry would take the last room of a full disk from the records
        }
    }

    private bool HasRoomFor(MemoryStream content)
    {
        var hasRoom = DiskRoom.HasToSpare(folder!, content.Length);
        if (!hasRoom && !_hasToldOfDisk) log.Warning("[MakingCache] The disk is nearly full: what is made now is not kept, and every start takes longer.");
        _hasToldOfDisk |= !hasRoom;
        return hasRoom;
    }

    private static ReadOnlySpan<byte> Written(MemoryStream content) => content.GetBuffer().AsSpan(0, (int)content.Length);

    private static uint Checksum(ReadOnlySpan<byte> bytes, uint sum = uint.MaxValue)
    {
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (var word in words) sum = BitOperations.Crc32C(sum, word);
        foreach (var rest in bytes[(words.Length * sizeof(ulong))..]) sum = BitOperations.Crc32C(sum, rest);
        return sum;
    }
}
