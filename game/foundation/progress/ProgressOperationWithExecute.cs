namespace GameModules.Core.ProgressService;

public sealed class ProgressOperationWithExecute(Action? execute, Func<bool>? isCanExecute = null, int controlId = 0)
    : ProgressOperation(controlId), IOperationWithExecute
{
    public Func<bool> IsCanExecute { get; set; } = isCanExecute ?? (static () => true);

    public IProgressOperation Execute()
    {
        execute?.Invoke();
        return this;
    }
}
