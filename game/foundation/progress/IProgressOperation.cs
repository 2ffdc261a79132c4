namespace GameModules.Core.ProgressService;

/// <summary>
/// Work that takes a while, as whoever waits for it sees it. Its end is told once: ask <see cref="IsDone"/> before listening.
/// </summary>
public interface IProgressOperation
{
    int ControlId { get; }
    string Description { get; }
    ProgressStatus Status { get; }
    bool IsDone => Status is ProgressStatus.Success or ProgressStatus.Failed;

    /// <summary>From 0 to 1.</summary>
    float PercentComplete { get; }

    Exception? OperationException { get; }

    event Action<string>? StatusDescriptionChange;
    event Action<IProgressOperation>? OnComplete;
    event Action<IProgressOperation>? OnCanceled;
}
