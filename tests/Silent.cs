using System.Reflection;

/// <summary>Stands in for a neighbour that has no part in a test: it does nothing, and answers with nothing or with another such.</summary>
public class Silent : DispatchProxy
{
    private Action<string>? _called;
    private Action<object?[]>? _heard;

    /// <param name="called">Hears the name of each member that is used.</param>
    /// <param name="heard">Hears the arguments of each call.</param>
    public static T Of<T>(Action<string>? called = null, Action<object?[]>? heard = null) where T : class
    {
        var one = Create<T, Silent>();
        var silent = (Silent)(object)one;
        silent._called = called;
        silent._heard = heard;
        return one;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        _called?.Invoke(method!.Name);
        _heard?.Invoke(arguments ?? []);
        return method!.ReturnType switch
        {
            { IsInterface: true, IsGenericType: false } type => Create(type, typeof(Silent)),
            { IsValueType: true } type when type != typeof(void) => Activator.CreateInstance(type),
            _ => null,
        };
    }
}
