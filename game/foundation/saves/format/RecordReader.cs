using System.Formats.Nrbf;

namespace Kestrum.Modules.Saves;

/// <summary>
/// Makes the game's own objects from a stored record. What is made follows from the fields of the record that was asked for,
/// never from the file.
/// </summary>
internal sealed class RecordReader
{
    private const int MostPlaces = 1_000_000;

    private readonly Dictionary<ClassRecord, object> _made = new(ReferenceEqualityComparer.Instance);
    private int _placesLeft = MostPlaces;

    private RecordReader() { }

    /// <summary>Throws, whatever it may be, when the file does not hold such a record.</summary>
    public static T Read<T>(byte[] file) where T : RootSaveData => new RecordReader().Make<T>(Open(file));

    /// <summary>A record of whatever known type the file names.</summary>
    public static object ReadAny(byte[] file)
    {
        var record = Open(file);
        var name = record.TypeName.FullName;
        var type = StoredNames.Given.FirstOrDefault(one => one.Value == name && one.Key.IsSubclassOf(typeof(RootSaveData))).Key
            ?? throw new InvalidDataException($"{name} is no record of this game.");
        return new RecordReader().Make(RecordShape.Of(type), record)!;
    }

    /// <param name="stored">A primitive value or a text as it is, or a part of the file.</param>
    public T Make<T>(object? stored) => Make(RecordShape<T>.It, stored) is { } made ? (T)made : default!;

    public object? Make(RecordShape shape, object? stored)
    {
        if (stored is not ClassRecord from) return stored;
        if (_made.TryGetValue(from, out var shared)) return shared;
        var name = from.TypeName.FullName;
        if (Plain(name) != Plain(shape.Name)) throw new InvalidDataException($"A {name} stands where a {shape.Name} belongs.");
        return _made[from] = shape.Read(this, from);
    }

    public T[] Items<T>(ClassRecord owner, string member)
    {
        var array = owner.GetArrayRecord(member) ?? throw new InvalidDataException($"There is no {member}.");
        Claim(array.Lengths[0]);
        if (array is not SZArrayRecord<SerializationRecord> objects) return (T[])array.GetArray(typeof(T[]));
        return Array.ConvertAll(objects.GetArray(allowNulls: !RecordShape<T>.It.IsInPlace), Make<T>);
    }

    /// <summary>Empty places in lists and tables cost no bytes in the file. All that a file claims together has a limit.</summary>
    public int Claim(int places) =>
        places >= 0 && (_placesLeft -= places) >= 0 ? places : throw new InvalidDataException("The file claims too much memory.");

    private static ClassRecord Open(byte[] file) => NrbfDecoder.DecodeClassRecord(new MemoryStream(file));

    /// <summary>The libraries inside the name of a generic class are written, but never compared.</summary>
    private static string Plain(string name) => name.IndexOf('[') is >= 0 and var end ? name[..end] : name;
}
