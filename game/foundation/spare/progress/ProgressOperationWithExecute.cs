/*
 * Execute only runs the given action; it does not complete the operation by itself.
 */
namespace GameModules.Core.ProgressService;

internal sealed class ProgressOperationWithExecute(Action onExecuteOperation, int controlId = 0) : ProgressOperation(controlId), IOperationWithExecute
{
    public Func<bool> IsCanExecute { get; set; } = static () => true;

    public void Execute() => onExecuteOperation();
}
