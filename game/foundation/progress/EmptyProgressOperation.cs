namespace GameModules.Core.ProgressService;

/// <summary>Nothing to do: done from the start.</summary>
public sealed class EmptyProgressOperation : ProgressOperation
{
    public EmptyProgressOperation() => SetStatus(ProgressStatus.Success);
}
