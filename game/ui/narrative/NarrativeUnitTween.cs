namespace Comics.Tweens;

/// <summary>One movement of a comic, a window or a label, which others may put on a timeline of theirs.</summary>
public abstract class NarrativeUnitTween : Component
{
    private SceneObject? _content;

    /// <summary>What is moved and switched on and off: its own object, unless another is given.</summary>
    public SceneObject Content
    {
        get => _content ?? Object;
        init => _content = value;
    }

    /// <summary>A panel starts it at its time and does not wait for its end.</summary>
    public bool IsIndependent { get; init; }

    public float Speed { get; set; } = 1;

    /// <summary>Those that have something to say of their steps write it to the log.</summary>
    public bool Debug { get; init; }

    public Action? OnShow { get; set; }

    protected float SafeSpeed => Speed > 0 ? Speed : 1;

    public virtual void Initialize() { }

    public virtual void ResetTween() { }

    public abstract Tween Show();

    public virtual void ShowImmediately() => Content.Active = true;

    public abstract Tween Hide();

    public virtual void HideImmediately() => Content.Active = false;

    /// <summary>For a timeline that expects a movement where there is nothing to move.</summary>
    protected Tween Nothing() => World.Tweens.Call(0, static () => { }).InRealTime();

    protected void RaiseShown() => OnShow?.Invoke();

    protected void NoteHidden()
    {
        Note("Active = false [Hide]");
        Note("Complete [Hide]");
    }

    protected void Note(string step)
    {
        if (Debug) World.Log.Info($"[{GetType().Name}] {step}");
    }
}
