using System.Reflection;

/// <summary>Stands in for a neighbour that does not matter to a test: it takes every call and answers with nothing.</summary>
public class Stub : DispatchProxy
{
    public static T Of<T>() where T : class => Create<T, Stub>();

    protected override object? Invoke(MethodInfo? method, object?[]? arguments) => method!.ReturnType switch
    {
        { IsInterface: true } type => typeof(Stub).GetMethod(nameof(Of))!.MakeGenericMethod(type).Invoke(null, null),
        { IsValueType: true } type when type != typeof(void) => Activator.CreateInstance(type),
        _ => null,
    };
}
