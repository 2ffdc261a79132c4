namespace Engine;

/// <summary>
/// The running program as the game sees it: what it was started with, and the two ways out. It outlives every restart, since a
/// restart throws the game away and builds a new one inside the same program.
/// </summary>
public sealed class Host
{
    private readonly int _thread = Environment.CurrentManagedThreadId; // that of the window
    private Action? _between;

    /// <summary>Where everything is kept that the game remembers. It exists and can be written to.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Where finished art and sounds are kept. Losing it costs the next start some seconds.</summary>
    public string CacheFolder { get => field ?? Path.Combine(DataFolder, "cache"); init; }

    /// <summary>Runs without a window, at a fixed step.</summary>
    public bool IsHeadless { get; init; }

    /// <summary>F12 opens the developer console. Players would meet it by accident, beside the key that fills the screen.</summary>
    public bool HasConsoleKey { get; init; }

    /// <summary>Asked when a game ends and its records cannot be written: see <see cref="RecordStore.TriesAgain"/>.</summary>
    public Func<RecordStore, int, bool>? TriesAgainToStore { get; init; }

    /// <summary>How the stand-ins for the outside world answer, by their name: "ask", "yes", "no" or "none".</summary>
    public Dictionary<string, string> Outside { get; } = [];

    public bool IsEnding { get; private set; }

    public bool IsRestarting { get; private set; }

    /// <summary>Closes the program when the frame is over.</summary>
    public void Quit() => IsEnding = true;

    /// <summary>Why the game cannot go on, if so.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>Ends the program with this reason when the frame is over.</summary>
    public void Fail(Exception failure) => Failure ??= failure;

    /// <summary>Begins the game anew when the frame is over, from what is stored then.</summary>
    /// <param name="between">Done while no game runs.</param>
    public void Restart(Action? between = null)
    {
        IsRestarting = true;
        _between = between ?? _between;
    }

    /// <summary>The old game has ended, and the new one has not begun.</summary>
    public void PassBetweenGames() => Interlocked.Exchange(ref _between, null)?.Invoke();

    /// <summary>The program stands still until something is made: time for a look at the window.</summary>
    public event Action? Waiting;

    /// <summary>What is being made, once it is there. Whoever closes the window meanwhile waits no longer.</summary>
    public T Await<T>(Task<T> making)
    {
        const int Glance = 50; // milliseconds
        while (!making.IsCompleted && Environment.CurrentManagedThreadId == _thread)
        {
            ((IAsyncResult)making).AsyncWaitHandle.WaitOne(Glance);
            Waiting?.Invoke();
            if (IsEnding) throw new OperationCanceledException("The window was closed before the game had begun.");
        }
        return making.GetAwaiter().GetResult();
    }

    /// <summary>Puts the window away.</summary>
    public event Action? Minimising;

    public void Minimise() => Minimising?.Invoke();

    /// <summary>Fills the screen with the window, or gives it back its frame.</summary>
    public event Action? FullScreenTurned;

    public void TurnFullScreen() => FullScreenTurned?.Invoke();

    /// <summary>Tells whether a restart was asked for, once.</summary>
    public bool TakeRestart()
    {
        var asked = IsRestarting;
        IsRestarting = false;
        return asked;
    }
}
