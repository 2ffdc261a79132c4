using System.Reflection;

namespace Kestrum.Modules.Saves;

/// <summary>
/// The names under which types are stored. Libraries are names too, and stay when the code is built into other ones.
/// </summary>
internal static class StoredNames
{
    /// <summary>Where the runtime's own types come from, in the words of every file since the format exists.</summary>
    public const string CoreLibrary = "mscorlib, Version=4.0.0.0, Culture=neutral, PublicKeyToken=b77a5c561934e089";

    /// <summary>Every type of the game that says under which name it is stored.</summary>
    public static IReadOnlyDictionary<Type, string> Given { get; } = typeof(StoredNames).Assembly.GetTypes()
        .Where(type => type.IsDefined(typeof(StoredAsAttribute), inherit: false))
        .ToDictionary(type => type, type => type.GetCustomAttribute<StoredAsAttribute>()!.Name);

    public static string Of(Type type) =>
        type.IsArray ? Of(type.GetElementType()!) + "[]"
        : type.IsGenericType ? Generic(type.GetGenericTypeDefinition().FullName!, type.GetGenericArguments())
        : IsOfRuntime(type) ? type.FullName!
        : type.GetCustomAttribute<StoredAsAttribute>(inherit: false)?.Name
            ?? throw new NotSupportedException($"{type} is to be stored: give it a name with [StoredAs].");

    /// <summary>By rule, and not from the object at hand: the runtime compares texts with another class today.</summary>
    public static string OfComparer(Type key) =>
        Generic($"System.Collections.Generic.{(key.IsEnum ? "Enum" : "Generic")}EqualityComparer`1", [key]);

    public static string LibraryOf(Type type)
    {
        if (type.IsArray) return LibraryOf(type.GetElementType()!);
        if (IsOfRuntime(type)) return CoreLibrary;
        var library =
            type.Name == "SerializableDictionary`2" ? "VantrelHelpers.Extensions.Runtime"
            : type.Namespace == "GameModules.SerializationFeatures" ? "SerializationFeatures"
            : "GameCore";
        return library + ", Version=0.0.0.0, Culture=neutral, PublicKeyToken=null";
    }

    private static bool IsOfRuntime(Type type) => type.Namespace is "System" or "System.Collections.Generic";

    private static string Generic(string name, Type[] arguments) =>
        $"{name}[{string.Join(",", arguments.Select(one => $"[{Of(one)}, {LibraryOf(one)}]"))}]";
}
