using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>What reflection tells about a class, asked once for the process.</summary>
internal sealed class Recipe(Type type)
{
    private static readonly ConcurrentDictionary<Type, Recipe> Known = new();

    public static Recipe Of(Type type) => Known.GetOrAdd(type, static type => new Recipe(type));

    public Call Constructor => field ??= type.GetConstructors() is [var only] ? new Call(only)
        : throw new CompositionException($"{type.Name} needs exactly one public constructor.");

    public Call[] Methods { get; } = [.. Marked(type)];

    private static IEnumerable<Call> Marked(Type? type) => type == null ? [] : Marked(type.BaseType).Concat(
        type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Where(method => method.IsDefined(typeof(InjectAttribute), false)).Select(method => new Call(method)));
}

internal sealed class Call(MethodBase method)
{
    public Type Class { get; } = method.DeclaringType!;
    public ParameterInfo[] Needs { get; } = method.GetParameters();

    public int PlaceFor(object value, object?[] taken)
    {
        for (var i = 0; i < Needs.Length; i++)
            if (taken[i] == null && Needs[i].ParameterType.IsInstanceOfType(value)) return i;
        throw new CompositionException($"{Class.Name} has no use for the {value.GetType().Name} that it is given.");
    }

    public object? Invoke(object? target, object?[] arguments) => method is ConstructorInfo constructor
        ? constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, arguments, null)
        : method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}
