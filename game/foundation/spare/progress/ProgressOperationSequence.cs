/*
 * Runs operations in the order they were added: Begin starts one, and its completion calls Begin
 * again until none is left.
 */
namespace GameModules.Core.ProgressService;

/// <summary>One after the other.</summary>
internal sealed class ProgressOperationSequence(int controlId = 0, bool breakIfHasFailed = false) : ProgressOperationList(controlId, breakIfHasFailed)
{
    protected override void Begin()
    {
        // The count is also the index: after two completions, Operations[2] is next.
        var next = Operations[Finished];
        next.StatusDescriptionChange += SetOperationDescription;
        StartProgressOperation(next);
    }

    protected override void OnProgressOperationComplete(IProgressOperation operation)
    {
        operation.OnComplete -= OnProgressOperationComplete;
        operation.StatusDescriptionChange -= SetOperationDescription;
        if (IsBrokenBy(operation)) return;
        Count();
        // Operations that are done already nest these calls one level deeper each.
        if (Finished < Operations.Count) Begin();
        else End(ProgressStatus.Success);
    }
}
