namespace Engine;

/// <summary>A call for later. It may bring its subject along, where a closure would take new memory each time.</summary>
internal readonly struct Callback
{
    private readonly Delegate _call;
    private readonly object? _subject;
    private readonly Action<Delegate, object?> _make;

    private Callback(Delegate call, object? subject, Action<Delegate, object?> make)
    {
        _call = call;
        _subject = subject;
        _make = make;
    }

    public static Callback Of(Action call) => new(call, null, static (call, _) => ((Action)call)());

    public static Callback Of<T>(T subject, Action<T> call) where T : class => new(call, subject, static (call, subject) => ((Action<T>)call)((T)subject!));

    public void Make() => _make(_call, _subject);
}
