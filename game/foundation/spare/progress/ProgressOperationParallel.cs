/*
 * Starts all operations in one pass and ends when the last has reported, or at the first failure
 * if BreakIfHasFailed is set.
 */
namespace GameModules.Core.ProgressService;

/// <summary>All at once.</summary>
internal sealed class ProgressOperationParallel(int controlId = 0, bool breakIfHasFailed = false) : ProgressOperationList(controlId, breakIfHasFailed)
{
    protected override void Begin()
    {
        // An operation that is done already reports inside this loop.
        foreach (var operation in Operations) StartProgressOperation(operation);
    }

    protected override void OnProgressOperationComplete(IProgressOperation operation)
    {
        operation.OnComplete -= OnProgressOperationComplete;
        if (IsDone) return; // a failure has ended it before
        SetOperationDescription(operation.Description);
        Count();
        if (!IsBrokenBy(operation) && Finished == Operations.Count) End(ProgressStatus.Success);
    }
}
