namespace Engine;

/// <summary>One single instance: what it is known as, how it is made and when.</summary>
public sealed class Binding
{
    private readonly Container _home;
    private readonly Func<Binding, object> _make;
    private readonly Action<object> _finish;
    private object? _instance;
    private bool _isUnderWay;

    internal Type Type { get; }
    internal object[] Given { get; private set; } = [];
    internal bool IsAtOnce { get; private set; }
    internal bool IsStarting { get; private set; }

    internal Binding(Container home, Type type, Func<Binding, object> make, Action<object> finish)
    {
        _home = home;
        Type = type;
        _make = make;
        _finish = finish;
    }

    public Binding As<T>()
    {
        if (!typeof(T).IsAssignableFrom(Type)) throw new CompositionException($"{Type.Name} is no {typeof(T).Name}.");
        _home.Know(typeof(T), this);
        return this;
    }

    /// <summary>Constructor arguments that do not come from the container. Each goes to the first parameter of its type.</summary>
    public Binding With(params object[] arguments)
    {
        Given = arguments;
        return this;
    }

    /// <summary>Created when the container is built, not when first needed.</summary>
    public Binding AtOnce()
    {
        IsAtOnce = true;
        return this;
    }

    /// <summary>Created at once, and initialised when the container starts.</summary>
    public Binding Starting()
    {
        IsStarting = true;
        return AtOnce();
    }

    internal object Get()
    {
        if (_instance != null) return _instance;
        if (_isUnderWay) throw _home.Circle(Type);
        _isUnderWay = true;
        try
        {
            _instance = _make(this);
            _finish(_instance); // it is known by now, so two components may know each other
        }
        catch
        {
            _instance = null;
            throw;
        }
        finally { _isUnderWay = false; }
        return _instance;
    }
}
