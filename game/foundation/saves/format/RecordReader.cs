namespace Kestrum.Modules.Saves;

/// <summary>
/// Second step of reading: the game's own objects. What is made follows from the fields of the record that was asked for,
/// never from the file.
/// </summary>
internal sealed class RecordReader
{
    private readonly RecordFile _file;
    private readonly Dictionary<StoredObject, object> _made = new(ReferenceEqualityComparer.Instance);

    private RecordReader(RecordFile file) => _file = file;

    /// <summary>Throws, whatever it may be, when the file does not hold such a record.</summary>
    public static T Read<T>(byte[] bytes) where T : RootSaveData => (T)Read(RecordShape<T>.It, new RecordFile(bytes));

    /// <summary>A record of whatever known type the file names.</summary>
    public static object ReadAny(byte[] bytes)
    {
        var file = new RecordFile(bytes);
        var name = ((StoredObject)file.Root).Class;
        var type = StoredNames.Given.FirstOrDefault(one => one.Value == name && one.Key.IsSubclassOf(typeof(RootSaveData))).Key
            ?? throw new InvalidDataException($"{name} is no record of this game.");
        return Read(RecordShape.Of(type), file);
    }

    public static object Read(RecordShape record, RecordFile file) => new RecordReader(file).Make(record, file.Root)!;

    public T Make<T>(object? stored) => Make(RecordShape<T>.It, stored) is { } made ? (T)made : default!;

    public object? Make(RecordShape shape, object? stored)
    {
        stored = _file.Find(stored);
        if (stored is not StoredObject from) return stored; // nothing, a text, a number, a moment
        if (_made.TryGetValue(from, out var shared)) return shared;
        if (Plain(from.Class) != Plain(shape.Name)) throw new InvalidDataException($"A {from.Class} stands where a {shape.Name} belongs.");
        return _made[from] = shape.Read(this, from);
    }

    public List<object?> Items(object? stored) => (List<object?>)_file.Find(stored)!;

    public int Claim(int places) => _file.Claim(places);

    /// <summary>The libraries inside the name of a generic class are written, but never compared.</summary>
    private static string Plain(string name) => name.IndexOf('[') is >= 0 and var end ? name[..end] : name;
}
