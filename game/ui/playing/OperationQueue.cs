namespace GameCore.Utils;

/// <summary>Runs operations one after the other. Each has to call back exactly once.</summary>
internal sealed class OperationQueue
{
    private readonly Queue<Action<Action>> _queue = new(8);
    private bool _busy;
    private Action? _complete;

    public void Enqueue(Action<Action> operation)
    {
        _queue.Enqueue(operation);
        RunNext();
    }

    private void RunNext()
    {
        if (_busy || !_queue.TryDequeue(out var operation)) return;
        _busy = true;
        operation(_complete ??= Complete);
    }

    private void Complete()
    {
        _busy = false;
        RunNext();
    }
}
