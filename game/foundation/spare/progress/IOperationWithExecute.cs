namespace GameModules.Core.ProgressService;

/// <summary>Work that begins when somebody tells it to.</summary>
public interface IOperationWithExecute : IProgressOperation
{
    /// <summary>Whether it may begin yet.</summary>
    Func<bool> IsCanExecute { get; }

    void Execute();
}

public interface IOperationWithExecute<T> : IOperationWithExecute, IProgressOperation<T>;
