namespace Engine;

/// <summary>
/// What an object in the world can do. Its life: injected, created (once, when first active), enabled, started (before its
/// first step), its steps, disabled, destroyed. Per-frame work is only for those that ask for it: <see cref="IFrameStep"/>,
/// <see cref="IFixedStep"/>, <see cref="ILateStep"/>.
/// </summary>
public abstract class Component
{
    private bool _isInjected, _isCreated, _isStarted;

    public SceneObject Object { get; internal set; } = null!;

    public World World => Object.World;

    /// <summary>The component's own switch. It works while its object is active as well.</summary>
    public bool Enabled
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) SwitchOn();
            else SwitchOff();
        }
    } = true;

    /// <summary>Active object, enabled component: it works right now.</summary>
    public bool IsWorking { get; private set; }

    internal bool IsDestroyed { get; private set; }

    /// <summary>Starts something that goes on over several frames, and ends when this object is switched off.</summary>
    public Routine Run(IEnumerator<Wait> steps) => World.Routines.Start(steps, Object);

    /// <summary>Starts steps that are kept in a field, so that the next run takes no new memory.</summary>
    public Routine Run(IEnumerable<Wait> keptSteps) => Run(keptSteps.GetEnumerator());

    public override string ToString() => $"{GetType().Name} on {(Object == null ? "nothing" : Object.Path)}";

    /// <summary>Once, when the object is first active. What is injected is there.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first step.</summary>
    protected virtual void OnStarted() { }

    protected virtual void OnDisabled() { }

    /// <summary>Once, for every component that was created.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>Children of its object came, went or changed places.</summary>
    internal virtual void OnChildrenChanged() { }

    internal bool TakeInjection() => !_isInjected && (_isInjected = true);

    internal void Create()
    {
        if (_isCreated || IsDestroyed) return;
        _isCreated = true;
        try { OnCreated(); }
        catch (Exception error) { Report(error); }
    }

    internal void SwitchOn()
    {
        if (IsWorking || IsDestroyed || !Enabled || Object is not { IsActive: true }) return;
        Create();
        if (IsWorking || !Enabled || !Object.IsActive) return; // its creation may have switched it off
        IsWorking = true;
        if (_isStarted) World.Steps.Add(this);
        else World.Steps.AwaitStart(this);
        try { OnEnabled(); }
        catch (Exception error) { Report(error); }
    }

    internal void SwitchOff()
    {
        if (!IsWorking) return;
        IsWorking = false;
        World.Steps.Remove(this);
        try { OnDisabled(); }
        catch (Exception error) { Report(error); }
    }

    internal void Start()
    {
        if (_isStarted || !IsWorking) return;
        _isStarted = true;
        try { OnStarted(); }
        catch (Exception error) { Report(error); }
        if (IsWorking) World.Steps.Add(this);
    }

    internal void End()
    {
        if (IsDestroyed) return;
        SwitchOff();
        IsDestroyed = true;
        if (!_isCreated) return;
        try { OnDestroyed(); }
        catch (Exception error) { Report(error); }
    }

    internal void Report(Exception error) => World.Log.Error($"[{GetType().Name}] {Object.Path}", error);
}
