using System.Reflection;

/// <summary>Stands in for a neighbour that has no part in a test: it does nothing and answers with nothing.</summary>
public class Silent : DispatchProxy
{
    private Action<string>? _called;

    /// <param name="called">Hears the name of each member that is used.</param>
    public static T Of<T>(Action<string>? called = null) where T : class
    {
        var one = Create<T, Silent>();
        ((Silent)(object)one)._called = called;
        return one;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        _called?.Invoke(method!.Name);
        return method!.ReturnType is { IsValueType: true } type && type != typeof(void) ? Activator.CreateInstance(type) : null;
    }
}
