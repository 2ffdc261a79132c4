namespace Engine;

/// <summary>A running routine, as its starter knows it. An old one never stands for a new one.</summary>
public readonly struct Routine
{
    private readonly RoutineRun? _run;
    private readonly int _turn;

    internal Routine(RoutineRun run)
    {
        _run = run;
        _turn = run.Turn;
    }

    internal RoutineRun? Run => _run != null && _run.Turn == _turn ? _run : null;

    public bool IsRunning => Run is { IsStopped: false };

    /// <summary>Ends it without another call. From inside its own step it runs on to its next wait.</summary>
    public void Stop()
    {
        if (IsRunning) Routines.Stop(_run!);
    }
}
