/*
 * An operation that is finished once it is constructed, so Execute has nothing left to do.
 */
namespace GameModules.Core.ProgressService;

/// <summary>The result was there already.</summary>
internal sealed class EmptyProgressOperationT<T> : ProgressOperation<T>, IOperationWithExecute<T>
{
    public EmptyProgressOperationT(T result, int controlId = 0) : base(controlId)
    {
        SetResult(result);
        SetTask(System.Threading.Tasks.Task.FromResult<T?>(result));
        // The result and the task are in place before the status says success.
        SetStatus(ProgressStatus.Success);
    }

    public Func<bool> IsCanExecute => static () => true;

    public void Execute() { }
}
