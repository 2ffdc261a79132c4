namespace GameCore.Gameplay.Tasks;

/// <summary>Tells the caller what becomes of a mission, each thing once.</summary>
internal sealed class TaskOperationToken
{
    private Action? _completed;
    private bool _isFulfilled;

    /// <summary>All that was asked for has been done. The celebration is still to come.</summary>
    public Action? Fulfilled { get; init; }

    public bool IsCompleted { get; private set; }

    /// <summary>What happens when the mission has ended and its panel is gone. Replaces the call that was registered before.</summary>
    public void Register(Action completed) => _completed = completed;

    public void Fulfil()
    {
        if (_isFulfilled) return;
        _isFulfilled = true;
        Fulfilled?.Invoke();
    }

    public void Complete()
    {
        if (IsCompleted) return;
        IsCompleted = true;
        var completed = _completed;
        _completed = null;
        completed?.Invoke();
    }
}
