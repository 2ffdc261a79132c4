namespace GameModules.Core.ProgressService;

/// <summary>Work that waits until it is started, which may only happen when its gate is open.</summary>
public interface IOperationWithExecute : IProgressOperation
{
    Func<bool> IsCanExecute { get; }

    IProgressOperation Execute();
}
