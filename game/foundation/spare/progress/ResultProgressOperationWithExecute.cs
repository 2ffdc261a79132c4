/*
 * Execute only runs the given action; the result and the completion have to be set separately.
 */
namespace GameModules.Core.ProgressService;

internal sealed class ResultProgressOperationWithExecute<T>(Action onExecuteOperation, int controlId = 0)
    : ProgressOperation<T>(controlId), IOperationWithExecute<T>
{
    public Func<bool> IsCanExecute { get; set; } = static () => true;

    public void Execute() => onExecuteOperation();
}
