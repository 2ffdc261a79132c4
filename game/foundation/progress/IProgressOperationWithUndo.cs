namespace GameModules.Core.ProgressService;

public interface IProgressOperationWithUndo : IProgressOperation
{
    Action? OnUndo { get; set; }

    void UndoOperation();
}
