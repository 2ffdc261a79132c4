namespace GameModules.Core.ProgressService;

/// <summary>Several operations as one. Those that wait to be told begin as soon as they may; all others are under way already.</summary>
internal abstract class ProgressOperationList : ProgressOperation, IOperationWithExecute
{
    private readonly List<IProgressOperation> _operations = [];

    protected ProgressOperationList(int controlId, bool breakIfHasFailed) : base(controlId)
    {
        BreakIfHasFailed = breakIfHasFailed;
        SetStatus(ProgressStatus.None);
        SetPercentCompleteFunc(() => _operations.Count == 0 ? 0 : (float)Finished / _operations.Count);
    }

    /// <summary>Another one is over.</summary>
    public event Action? OnProgress;

    /// <summary>The first failure ends the list. Otherwise failed work counts like any other.</summary>
    public bool BreakIfHasFailed { get; }

    public Func<bool> IsCanExecute { get; set; } = static () => true;

    protected IReadOnlyList<IProgressOperation> Operations => _operations;

    protected int Finished { get; private set; }

    public void AddProgressOperationObject(IProgressOperation operation) => _operations.Add(operation);

    public void Execute()
    {
        SetStatus(ProgressStatus.Await);
        if (_operations.Count == 0) End(ProgressStatus.Success);
        else Begin();
    }

    protected abstract void Begin();

    protected abstract void OnProgressOperationComplete(IProgressOperation operation);

    protected async void StartProgressOperation(IProgressOperation operation)
    {
        if (operation.IsDone)
        {
            OnProgressOperationComplete(operation);
            return;
        }
        operation.OnComplete += OnProgressOperationComplete;
        if (operation is not IOperationWithExecute waiting) return;
        while (!waiting.IsCanExecute()) await Task.Yield(); // until the next frame
        waiting.Execute();
    }

    protected void Count()
    {
        Finished++;
        OnProgress?.Invoke();
    }

    /// <summary>Whether this failure ends the list.</summary>
    protected bool IsBrokenBy(IProgressOperation operation)
    {
        if (!BreakIfHasFailed || operation.Status != ProgressStatus.Failed) return false;
        SetOperationException(operation.OperationException);
        End(ProgressStatus.Failed);
        return true;
    }

    protected void End(ProgressStatus status)
    {
        SetStatus(status);
        CompleteOperation();
    }
}
