namespace GameModules.Core.ProgressService;

internal sealed class ProgressOperationWithUndo : ProgressOperation, IProgressOperationWithUndo
{
    public Action? OnUndo { get; set; }

    public void UndoOperation() => OnUndo?.Invoke();
}
