namespace GameModules.BreakableSystem;

/// <summary>Passes a value on to all who listen, and remembers it for those who come later.</summary>
internal sealed class EventHolder<T>
{
    private Action<T>? _listeners;
    private (bool HasValue, T Value) _current;

    /// <param name="callback">Hears every value from now on.</param>
    /// <param name="instantNotify">Hears the last one as well, at once.</param>
    public void AddListener(Action<T> callback, bool instantNotify = false)
    {
        _listeners += callback;
        if (instantNotify && _current.HasValue) callback(_current.Value);
    }

    public void CallEvent(T value)
    {
        _current = (true, value);
        _listeners?.Invoke(value);
    }

    public void RemoveListener(Action<T> callback) => _listeners -= callback;
}
