namespace GameModules.Core.ProgressService;

/// <summary>Work that has a result. It is there when the operation is done, and failed work has none.</summary>
internal interface IProgressOperation<T> : IProgressOperation
{
    T? Result { get; }

    Task<T?> Task { get; }
}
