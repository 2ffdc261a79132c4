namespace GameModules.Core.ProgressService;

/// <summary>Work that begins when somebody tells it to.</summary>
internal interface IOperationWithExecute : IProgressOperation
{
    /// <summary>Whether it may begin yet.</summary>
    Func<bool> IsCanExecute { get; }

    void Execute();
}

internal interface IOperationWithExecute<T> : IOperationWithExecute, IProgressOperation<T>;
