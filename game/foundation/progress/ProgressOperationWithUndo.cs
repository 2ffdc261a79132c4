namespace GameModules.Core.ProgressService;

public sealed class ProgressOperationWithUndo : ProgressOperation, IProgressOperationWithUndo
{
    public Action? OnUndo { get; set; }

    public void UndoOperation() => OnUndo?.Invoke();
}
