namespace GameModules.TaskSystem;

/// <summary>Tells the caller, once, that a mission has ended and its panel is gone.</summary>
public sealed class TaskOperationToken
{
    private Action? _completed;

    public bool IsCompleted { get; private set; }

    /// <summary>Replaces the call that was registered before.</summary>
    public void Register(Action completed) => _completed = completed;

    public void Complete()
    {
        if (IsCompleted) return;
        IsCompleted = true;
        var completed = _completed;
        _completed = null;
        completed?.Invoke();
    }
}
