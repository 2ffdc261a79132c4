namespace GameModules.Core.ProgressService;

/// <summary>
/// Work that takes a while, as whoever waits for it sees it. Its end is told once: ask <see cref="IsDone"/> before listening.
/// </summary>
public interface IProgressOperation
{
    /// <summary>How its producer knows it again.</summary>
    int ControlId { get; }

    /// <summary>What it is doing, for whoever looks for a hang.</summary>
    string Description { get; }

    ProgressStatus Status { get; }

    bool IsDone { get; }

    /// <summary>From 0 to 1.</summary>
    float PercentComplete { get; }

    /// <summary>Why it failed, if it did and there is more to say.</summary>
    Exception? OperationException { get; }

    event Action<string>? StatusDescriptionChange;
    event Action<IProgressOperation>? OnComplete;
    event Action<IProgressOperation>? OnCanceled;
}
