using System.Reflection;
using System.Runtime.CompilerServices;

namespace Kestrum.Modules.Saves;

/// <summary>
/// Writes a record and everything that it refers to. Its bytes are fixed, down to the ids: files that players have must stay readable.
/// Keep one and use it again: its tables and its buffer stay.
/// </summary>
internal sealed class RecordWriter : BinaryWriter
{
    private const int NoHeaders = -1, MajorVersion = 1, MinorVersion = 0;

    private readonly MemoryStream _file;
    private readonly Dictionary<object, int> _ids = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<string, int> _libraries = [];
    private readonly Dictionary<string, (int Id, int Members)> _definitions = [];
    private readonly Queue<(object Value, RecordShape Shape, int Id, string Field)> _waiting = [];
    private int _lastId;
    private object? _lastMentioned;

    public RecordWriter() : this(new MemoryStream()) { }

    private RecordWriter(MemoryStream file) : base(file) => _file = file;

    /// <summary>The field whose content is being written, to be named when it cannot be.</summary>
    public string Field { get; set; } = "";

    /// <summary>The content of the file, until the next call.</summary>
    public ReadOnlySpan<byte> Save(object record)
    {
        _file.SetLength(0);
        _ids.Clear();
        _libraries.Clear();
        _definitions.Clear();
        _waiting.Clear();
        _lastId = 0;
        _lastMentioned = null;

        IsNew(record, out var root);
        _waiting.Enqueue((record, RecordShape.Of(record.GetType()), root, ""));
        Write(RecordPart.Header, root);
        Write(NoHeaders);
        Write(MajorVersion);
        Write(MinorVersion);
        while (_waiting.TryDequeue(out var next))
        {
            Field = next.Field;
            next.Shape.Write(this, next.Value, next.Id);
        }
        Write((byte)RecordPart.End);
        return _file.GetBuffer().AsSpan(0, (int)_file.Length);
    }

    /// <summary>Writes one record of each kind to nowhere, since the first one takes a hundred times longer than all others.</summary>
    public static void WarmUp()
    {
        var writer = new RecordWriter();
        foreach (var type in StoredNames.Given.Keys)
            if (type.IsSubclassOf(typeof(RootSaveData)) && !type.IsAbstract) writer.Save(Activator.CreateInstance(type)!);
    }

    /// <summary>The method below that writes a value of this type.</summary>
    public static MethodInfo MethodFor(Type type)
    {
        var shape = RecordShape.Of(type);
        if (shape.Kind == MemberKind.Primitive) return typeof(RecordWriter).GetMethod(nameof(Write), [type])!;
        if (type == typeof(string)) return typeof(RecordWriter).GetMethod(nameof(Text))!;
        return typeof(RecordWriter).GetMethod(shape.IsInPlace ? nameof(Inside) : nameof(Object))!.MakeGenericMethod(type);
    }

    public void Write(DateTime moment) => Write(Unsafe.As<DateTime, long>(ref moment));

    public void Text(string? text)
    {
        if (text == null)
        {
            Write((byte)RecordPart.Nothing);
            return;
        }
        var isNew = IsNew(text, out var id);
        Write(isNew ? RecordPart.Text : RecordPart.Reference, id);
        if (isNew) Write(text);
    }

    /// <summary>Objects are only mentioned here. They follow in the order in which they were first mentioned.</summary>
    public void Object<T>(T? value)
    {
        if ((object?)value is not { } one)
        {
            Write((byte)RecordPart.Nothing);
            return;
        }
        if (one.GetType() != typeof(T) && one is not System.Collections.IEqualityComparer)
            throw new NotSupportedException($"{Field} holds a {one.GetType().Name}, which would come back as a mere {typeof(T).Name}.");
        if (IsNew(one, out var id)) _waiting.Enqueue((one, RecordShape<T>.It, id, Field));
        Write(RecordPart.Reference, id);
    }

    /// <summary>Structures and enumerations stand where they are used, under a negative id, since nothing else can refer to them.</summary>
    public void Inside<T>(T value) => RecordShape<T>.It.Write(this, value, -++_lastId);

    public void Write(RecordPart part, int id)
    {
        Write((byte)part);
        Write(id);
    }

    /// <summary>A class is defined where it first appears and only named afterwards, unless its members differ from those of the first time.</summary>
    public void WriteStart(RecordDefinition definition, int id)
    {
        var (type, members, types) = definition;
        if (_definitions.TryGetValue(type.Name, out var first) && first.Members == members.Length)
        {
            Write(RecordPart.ObjectAgain, id);
            Write(first.Id);
            return;
        }
        _definitions.TryAdd(type.Name, (id, members.Length));
        WriteLibrary(type);
        foreach (var one in types) WriteLibrary(one);

        Write(type.Kind == MemberKind.GameClass ? RecordPart.GameObject : RecordPart.CoreObject, id);
        Write(type.Name);
        Write(members.Length);
        foreach (var member in members) Write(member);
        foreach (var one in types) Write((byte)one.Kind);
        foreach (var one in types) WriteDetail(one);
        if (type.Kind == MemberKind.GameClass) Write(_libraries[type.Library]);
    }

    /// <summary>A library stands before the first part that names it.</summary>
    public void WriteLibrary(RecordShape type)
    {
        if (type.Kind != MemberKind.GameClass || _libraries.ContainsKey(type.Library)) return;
        _libraries.Add(type.Library, ++_lastId);
        Write(RecordPart.Library, _lastId);
        Write(type.Library);
    }

    public void WriteDetail(RecordShape type)
    {
        if (type.Primitive != PrimitiveKind.None) Write((byte)type.Primitive);
        if (type.Kind is MemberKind.CoreClass or MemberKind.GameClass) Write(type.Name);
        if (type.Kind == MemberKind.GameClass) Write(_libraries[type.Library]);
    }

    public void WriteNothings(ref int count)
    {
        if (count == 1) Write((byte)RecordPart.Nothing);
        else if (count is > 1 and < 256)
        {
            Write((byte)RecordPart.Nothings);
            Write((byte)count);
        }
        else if (count > 0) Write(RecordPart.ManyNothings, count);
        count = 0;
    }

    /// <summary>
    /// Ids run upwards. To mention once more what the file already knows uses one up as well, except directly after its last
    /// mention: so the format counts.
    /// </summary>
    private bool IsNew(object value, out int id)
    {
        if (value != _lastMentioned) _lastId++;
        _lastMentioned = value;
        if (_ids.TryGetValue(value, out id)) return false;
        _ids.Add(value, id = _lastId);
        return true;
    }
}
