/*
 * Writes and reads a type field by field, and picks the shape that handles each type. Make runs
 * once per T and fills It, either with this class or with a special shape for arrays, lists,
 * dictionaries, comparers and numbers kept as digits. The first Write builds a recipe, which is a
 * definition and emitted code in the same field order, and later ones reuse it. Read needs no
 * recipe and goes through Fields by reflection.
 */
using System.Collections;
using System.Formats.Nrbf;
using System.Reflection;
using System.Reflection.Emit;

namespace Kestrum.Modules.Saves;

/// <summary>An ordinary class, structure or enumeration: all its fields.</summary>
internal class RecordShape<T>(string? name = null) : RecordShape(typeof(T), name)
{
    public static readonly RecordShape<T> It = Make();

    /// <summary>
    /// Made at the first write and not in the constructor: a type's fields can lead back to the
    /// type itself, whose It is still null then.
    /// </summary>
    private Recipe? _recipe;

    public virtual void Write(RecordWriter to, T value, int id)
    {
        var recipe = _recipe ??= MakeRecipe();
        to.WriteStart(recipe.Definition, id);
        recipe.WriteFields(to, value);
    }

    public sealed override void Write(RecordWriter to, object value, int id) => Write(to, (T)value, id);

    /// <summary>The constructor runs first: what an older file does not hold yet keeps the value of a new record, as does a lost list or table.</summary>
    public override object Read(RecordReader from, ClassRecord stored)
    {
        // Held as an object, so that SetValue changes this one box when T is a structure.
        object value = Activator.CreateInstance<T>()!;
        foreach (var field in Fields)
        {
            if (!stored.HasMember(field.Name)) continue;
            var made = from.Make(field.Shape, stored.GetRawValue(field.Name));
            if (made != null || field.Info.GetValue(value) is not ICollection) field.Info.SetValue(value, made);
        }
        return value;
    }

    private static RecordShape<T> Make()
    {
        var type = typeof(T);
        var generic = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        var special =
            type.IsArray ? typeof(ArrayShape<>).MakeGenericType(type.GetElementType()!)
            : type == typeof(PlaceValueNumberInt) ? typeof(NumberShape)
            : generic == typeof(List<>) ? typeof(ListShape<>).MakeGenericType(type.GenericTypeArguments)
            : generic == typeof(SerializableDictionary<,>) ? typeof(DictionaryShape<,>).MakeGenericType(type.GenericTypeArguments)
            : generic == typeof(EqualityComparer<>) ? typeof(ComparerShape<>).MakeGenericType(type.GenericTypeArguments)
            : null;
        return special == null ? new RecordShape<T>() : (RecordShape<T>)Activator.CreateInstance(special)!;
    }

    /// <summary>Makes code that hands one field after the other to the writer, so that no number is boxed on its way.</summary>
    private Recipe MakeRecipe()
    {
        // Stored fields may be private, hence skipVisibility.
        var code = new DynamicMethod("WriteFields", null, [typeof(RecordWriter), typeof(T)], typeof(RecordWriter).Module, skipVisibility: true);
        var il = code.GetILGenerator();
        foreach (var field in Fields)
        {
            // Core classes keep the name that their owner announced.
            if (Kind == MemberKind.GameClass) Announce(il, field.Info);
            il.Emit(OpCodes.Ldarg_0);
            // Ldfld also takes the address of a structure, which saves a copy for each field. The
            // cast gives the one-byte operand that Ldarga_S needs.
            if (typeof(T).IsValueType) il.Emit(OpCodes.Ldarga_S, (byte)1);
            else il.Emit(OpCodes.Ldarg_1);
            il.Emit(OpCodes.Ldfld, field.Info);
            il.Emit(OpCodes.Call, RecordWriter.MethodFor(field.Info.FieldType));
        }
        il.Emit(OpCodes.Ret);
        // Must list the members in the order in which the code above writes them, since the file
        // matches values to members by position.
        var definition = new RecordDefinition(this, [.. Fields.Select(field => field.Name)], [.. Fields.Select(field => field.Shape)]);
        return new(definition, code.CreateDelegate<Action<RecordWriter, T>>());
    }

    /// <summary>Tells the writer which field of a record comes next.</summary>
    private static void Announce(ILGenerator il, FieldInfo field)
    {
        // The name is built once and put into the emitted code as a constant.
        var name = $"{typeof(T).Name}.{field.Name}";
        if (field.FieldType.IsArray) throw new NotSupportedException($"{name} is an array, which could not be read again: make it a list.");
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ldstr, name);
        il.Emit(OpCodes.Call, typeof(RecordWriter).GetProperty(nameof(RecordWriter.Field))!.SetMethod!);
    }

    private sealed record Recipe(RecordDefinition Definition, Action<RecordWriter, T> WriteFields);
}
