/*
 * Parses the bytes of a record in one pass. The constructor checks the header, then calls ReadPart
 * until the end part, and that method comes back to itself through ReadObject and ReadArray for
 * whatever stands nested. Objects, texts and arrays are kept by id, definitions by the id of the
 * object that first carried them. References stay mere ids during the pass, and Find looks them up
 * afterwards.
 */
namespace Kestrum.Modules.Saves;

/// <summary>First step of reading: what a file holds, by the ids in it. Trusts no length that the file claims.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A reader of bytes in memory holds nothing to give back.")]
internal sealed class RecordFile
{
    public const int MajorVersion = 1, MinorVersion = 0;
    /// <summary>
    /// MostPlaces is one budget for the whole file, which Claim draws down. DeepestObject keeps
    /// nested parts from exhausting the stack.
    /// </summary>
    private const int MostPlaces = 1_000_000, DeepestObject = 50;

    private readonly BinaryReader _from;
    private readonly Dictionary<int, object> _objects = [];
    private readonly Dictionary<int, Definition> _definitions = [];
    private readonly int _root;
    private int _depth, _placesLeft = MostPlaces;

    public RecordFile(byte[] file)
    {
        _from = new BinaryReader(new MemoryStream(file));
        if (_from.ReadByte() != (byte)RecordPart.Header) throw new InvalidDataException("This is no saved record.");
        _root = _from.ReadInt32();
        _from.ReadInt32(); // the id of headers, which no record has
        if (_from.ReadInt32() != MajorVersion || _from.ReadInt32() != MinorVersion)
            throw new InvalidDataException("Saved in an unknown version of the format.");
        while (ReadPart(out _, out _)) { }
    }

    public object Root => _objects[_root];

    /// <summary>What a value stands for: itself, or the object that it refers to, which may stand further on in the file.</summary>
    public object? Find(object? value) => value is Reference to ? _objects[to.Id] : value;

    /// <summary>Empty places in lists and tables cost no bytes in the file. All that a file claims together has a limit.</summary>
    public int Claim(int places) =>
        places >= 0 && (_placesLeft -= places) >= 0 ? places : throw new InvalidDataException("The file claims too much memory.");

    /// <summary>False at the end of the file.</summary>
    private bool ReadPart(out object? value, out int nothings)
    {
        // An object, text, array or reference comes back in value with nothings at 0. Empty places
        // come back as null with their count.
        value = null;
        nothings = 0;
        var part = (RecordPart)_from.ReadByte();
        while (part == RecordPart.Library) // the names of the classes are enough
        {
            _from.ReadInt32();
            _from.ReadString();
            part = (RecordPart)_from.ReadByte();
        }
        // These parts nest nothing and have no id of their own, so they return before the depth is
        // counted.
        switch (part)
        {
            case RecordPart.End: return false;
            case RecordPart.Nothing: nothings = 1; return true;
            case RecordPart.Nothings: nothings = _from.ReadByte(); return true;
            case RecordPart.ManyNothings: nothings = _from.ReadInt32(); return true;
            case RecordPart.Reference: value = new Reference(_from.ReadInt32()); return true;
        }
        // A part at the top is level 1: the 50th level passes, the 51st throws.
        if (++_depth > DeepestObject) throw new InvalidDataException("Objects within objects without end.");
        var id = _from.ReadInt32();
        value = part switch
        {
            RecordPart.ObjectAgain => ReadObject(id, _definitions[_from.ReadInt32()]),
            RecordPart.CoreObject or RecordPart.GameObject => ReadObject(id, _definitions[id] = ReadDefinition(part)),
            RecordPart.Text => Keep(id, _from.ReadString()),
            RecordPart.Array or RecordPart.ObjectArray or RecordPart.TextArray => ReadArray(id, part),
            RecordPart.PrimitiveArray => ReadPrimitives(id),
            _ => throw new InvalidDataException($"A part of kind {part} does not belong into a saved record."),
        };
        _depth--;
        return true;
    }

    /// <summary>
    /// Add throws on an id that the file uses twice.
    /// </summary>
    private object Keep(int id, object value)
    {
        _objects.Add(id, value);
        return value;
    }

    private Definition ReadDefinition(RecordPart part)
    {
        var name = _from.ReadString();
        // A name takes at least one byte, so a count above the bytes left cannot be true.
        var members = new string[Fitting(_from.ReadInt32())];
        for (var i = 0; i < members.Length; i++) members[i] = _from.ReadString();
        // All kinds come first, then the details in the same order, so each ReadDetail call must
        // consume exactly what belongs to its member.
        var kinds = _from.ReadBytes(members.Length);
        var primitives = Array.ConvertAll(kinds, kind => ReadDetail((MemberKind)kind));
        if (part == RecordPart.GameObject) _from.ReadInt32();
        return new Definition(name, members, primitives);
    }

    /// <summary>Gives the primitive type when values stand bare, without a part around them.</summary>
    private PrimitiveKind ReadDetail(MemberKind kind)
    {
        if (kind == MemberKind.Primitive) return (PrimitiveKind)_from.ReadByte();
        // From here on bytes are read only to get past them: the element type of an array, or a
        // class name and the id of its library.
        if (kind == MemberKind.PrimitiveArray) _from.ReadByte();
        if (kind is MemberKind.CoreClass or MemberKind.GameClass) _from.ReadString();
        if (kind == MemberKind.GameClass) _from.ReadInt32();
        return PrimitiveKind.None;
    }

    private object ReadObject(int id, Definition definition)
    {
        var values = new object?[definition.Members.Length];
        // Kept before its values are read; they fill the same array afterwards.
        var result = Keep(id, new StoredObject(definition.Class, definition.Members, values));
        // A bare value has no part number, so the definition decides how to read it. For other
        // members a single empty place means null, while a longer run would spill past the member.
        for (var i = 0; i < values.Length; i++)
            if (definition.Primitives[i] != PrimitiveKind.None) values[i] = ReadPrimitive(definition.Primitives[i]);
            else if (!ReadPart(out values[i], out var nothings) || nothings > 1) throw new InvalidDataException("A value is missing.");
        return result;
    }

    private List<object?> ReadArray(int id, RecordPart part)
    {
        // First the form of the array, then its number of dimensions: only 0 and 1 are accepted.
        if (part == RecordPart.Array && (_from.ReadByte() != 0 || _from.ReadInt32() != 1)) throw new InvalidDataException("Only plain arrays are stored.");
        var length = _from.ReadInt32();
        if (part == RecordPart.Array) ReadDetail((MemberKind)_from.ReadByte());
        // The list grows as items arrive. Fitting cannot judge the length here, since 300 empty
        // places take only 5 bytes.
        var items = new List<object?>();
        Keep(id, items);
        while (items.Count < length)
        {
            if (!ReadPart(out var value, out var nothings) || nothings > length - items.Count)
                throw new InvalidDataException("A list does not end where it should.");
            if (value != null) items.Add(value);
            // With length 5, one item and a run of 3 bring Count to 4, which leaves room for one
            // more. Claim runs before anything is added.
            for (Claim(nothings); nothings > 0; nothings--) items.Add(null);
        }
        return items;
    }

    private object ReadPrimitives(int id)
    {
        // Here each item costs at least a byte, so the length can be checked and then used as
        // capacity.
        var length = Fitting(_from.ReadInt32());
        var primitive = (PrimitiveKind)_from.ReadByte();
        var items = new List<object?>(length);
        for (; length > 0; length--) items.Add(ReadPrimitive(primitive));
        return Keep(id, items);
    }

    private object ReadPrimitive(PrimitiveKind primitive) => primitive switch
    {
        PrimitiveKind.Boolean => _from.ReadBoolean(),
        PrimitiveKind.Int32 => _from.ReadInt32(),
        PrimitiveKind.Int64 => _from.ReadInt64(),
        PrimitiveKind.Single => _from.ReadSingle(),
        PrimitiveKind.DateTime => MomentOf(_from.ReadInt64()),
        _ => throw new InvalidDataException($"No record holds a value of kind {primitive}."),
    };

    /// <summary>The two highest bits tell whose clock it was (3 is local too), the others count steps of 100 ns since the year 1.</summary>
    private static DateTime MomentOf(long bits) => new(bits & 0x3FFF_FFFF_FFFF_FFFF, (DateTimeKind)Math.Min(bits >>> 62, 2));

    private int Fitting(int count) =>
        count >= 0 && count <= _from.BaseStream.Length - _from.BaseStream.Position ? count : throw new InvalidDataException("A list is longer than the file.");

    private readonly record struct Reference(int Id);

    /// <summary>
    /// Primitives runs parallel to Members; None there means that the value comes as a part.
    /// </summary>
    private sealed record Definition(string Class, string[] Members, PrimitiveKind[] Primitives);
}
