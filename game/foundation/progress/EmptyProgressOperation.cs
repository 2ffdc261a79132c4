namespace GameModules.Core.ProgressService;

/// <summary>Nothing to do: done from the start.</summary>
internal sealed class EmptyProgressOperation : ProgressOperation
{
    public EmptyProgressOperation(int controlId = 0) : base(controlId) => SetStatus(ProgressStatus.Success);
}
