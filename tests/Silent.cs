using System.Reflection;

/// <summary>Stands in for a neighbour that has no part in a test: it does nothing and answers with nothing.</summary>
public class Silent : DispatchProxy
{
    public static T Of<T>() where T : class => Create<T, Silent>();

    protected override object? Invoke(MethodInfo? method, object?[]? arguments) =>
        method!.ReturnType is { IsValueType: true } type && type != typeof(void) ? Activator.CreateInstance(type) : null;
}
