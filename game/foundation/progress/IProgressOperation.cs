namespace GameModules.Core.ProgressService;

/// <summary>
/// Work that takes a while, as whoever waits for it sees it. Its end is told once: ask <see cref="IsDone"/> before listening.
/// </summary>
public interface IProgressOperation
{
    /// <summary>What it is doing, for whoever looks for a hang.</summary>
    string Description { get; }

    ProgressStatus Status { get; }

    bool IsDone { get; }

    event Action<IProgressOperation>? OnComplete;
    event Action<IProgressOperation>? OnCanceled;
}
