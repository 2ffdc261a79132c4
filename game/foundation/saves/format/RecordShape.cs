using System.Collections.Concurrent;
using System.Formats.Nrbf;
using System.Reflection;

namespace Kestrum.Modules.Saves;

/// <summary>All that the format needs to know of one type. Made once, when the type is first met.</summary>
internal abstract class RecordShape
{
    private static readonly ConcurrentDictionary<Type, RecordShape> Known = [];

    private readonly Type _type;
    private RecordField[]? _fields;

    protected RecordShape(Type type, string? name = null)
    {
        _type = type;
        Name = name ?? StoredNames.Of(type);
        Library = StoredNames.LibraryOf(type);
        Primitive = PrimitiveOf(type.IsArray ? type.GetElementType()! : type);
        Kind = Primitive != PrimitiveKind.None ? type.IsArray ? MemberKind.PrimitiveArray : MemberKind.Primitive
            : type == typeof(string) ? MemberKind.Text
            : type == typeof(string[]) ? MemberKind.TextArray
            : Library == StoredNames.CoreLibrary ? MemberKind.CoreClass
            : MemberKind.GameClass;
    }

    public string Name { get; }
    public string Library { get; }
    public MemberKind Kind { get; }

    /// <summary>What kind of primitive this is, or an array of them holds.</summary>
    public PrimitiveKind Primitive { get; }

    /// <summary>Stands where it is used, not behind a reference.</summary>
    public virtual bool IsInPlace => _type.IsValueType;

    /// <summary>What is stored: a type's own fields in the order of their declaration, then those of its base types.</summary>
    public RecordField[] Fields => _fields ??= [.. FieldsOf(_type)];

    public static RecordShape Of(Type type) =>
        Known.GetOrAdd(type, static type => (RecordShape)typeof(RecordShape<>).MakeGenericType(type).GetField(nameof(RecordShape<int>.It))!.GetValue(null)!);

    public abstract void Write(RecordWriter to, object value, int id);

    public abstract object Read(RecordReader from, ClassRecord stored);

    private static PrimitiveKind PrimitiveOf(Type type) => type.IsEnum ? PrimitiveKind.None : Type.GetTypeCode(type) switch
    {
        TypeCode.Boolean => PrimitiveKind.Boolean,
        TypeCode.Int32 => PrimitiveKind.Int32,
        TypeCode.Int64 => PrimitiveKind.Int64,
        TypeCode.Single => PrimitiveKind.Single,
        TypeCode.DateTime => PrimitiveKind.DateTime,
        TypeCode.Object or TypeCode.String => PrimitiveKind.None,
        _ => throw new NotSupportedException($"No record holds a {type} yet: add it here, to the writer and to the reader."),
    };

    private static IEnumerable<RecordField> FieldsOf(Type type)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var one = type; one != null; one = one.BaseType)
            foreach (var field in one.GetFields(own).Where(field => !field.IsDefined(typeof(NonSerializedAttribute))).OrderBy(field => field.MetadataToken))
                yield return new(one == type ? field.Name : $"{one.Name}+{field.Name}", field, Of(field.FieldType));
    }
}
