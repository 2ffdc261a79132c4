using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Runs behaviour over time that is written from top to bottom: iterators that yield waits, and async methods that await
/// them. The first step runs inside the call that starts the routine; there is no catching up.
/// </summary>
public sealed class Routines
{
    private readonly World _world;
    private readonly List<RoutineRun> _runs = [];
    private readonly Spares<RoutineRun> _spares = new(static () => new(), atFirst: 32);

    internal Routines(World world)
    {
        _world = world;
        MainThread = new MainThread(world.Log);
    }

    /// <summary>Brings what was awaited on other threads back into the frame.</summary>
    public MainThread MainThread { get; }

    public int Count => _runs.Count;

    public Routine Start(IEnumerator<Wait> steps, SceneObject? host = null)
    {
        var run = _spares.Take();
        run.Steps = steps;
        run.Host = host;
        var routine = new Routine(run);
        _runs.Add(run);
        if (host is { IsActive: false })
        {
            _world.Log.Warning($"[Routines] {host.Path} is switched off and can run nothing.");
            Stop(run);
            return routine;
        }
        host?.HostRoutine();
        GoOn(run);
        return routine;
    }

    /// <summary>One at a time: ends the one that the handle knows and starts this one in its place.</summary>
    public void Replace(ref Routine current, IEnumerator<Wait> steps, SceneObject? host = null)
    {
        current.Stop();
        current = Start(steps, host);
    }

    /// <summary>
    /// For what runs again and again: steps that are kept in a field begin anew each time, and take no new memory once their
    /// last run has ended.
    /// </summary>
    public void Replace(ref Routine current, IEnumerable<Wait> keptSteps, SceneObject? host = null)
    {
        if (current.Run is { IsInStep: false } before) LetGo(before);
        Replace(ref current, keptSteps.GetEnumerator(), host);
    }

    /// <summary>One at a time: starts only when the one that the handle knows has ended.</summary>
    public bool TryStart(ref Routine current, IEnumerator<Wait> steps, SceneObject? host = null)
    {
        if (current.IsRunning) return false;
        current = Start(steps, host);
        return true;
    }

    /// <summary>For async methods: <c>await routines.After(Wait.Seconds(1))</c>.</summary>
    public Awaited After(Wait wait) => new(this, wait);

    internal void Run()
    {
        MainThread.Run();
        for (var (i, count) = (0, _runs.Count); i < count; i++)
            if (_runs[i].Wait.For is not (Wait.Kind.EndOfFrame or Wait.Kind.FixedStep) && IsOver(_runs[i])) GoOn(_runs[i]);
        Tidy();
    }

    internal void RunFixed() => RunWaiting(Wait.Kind.FixedStep);

    internal void RunEndOfFrame()
    {
        RunWaiting(Wait.Kind.EndOfFrame);
        Tidy();
    }

    internal void StopAll(SceneObject host)
    {
        foreach (var run in _runs)
            if (run.Host == host) Stop(run);
    }

    internal static void Stop(RoutineRun run) => run.IsStopped = true;

    internal void Continue(Wait wait, Action continuation)
    {
        var run = _spares.Take();
        run.Continuation = continuation;
        _runs.Add(run);
        Begin(run, wait);
    }

    private void RunWaiting(Wait.Kind kind)
    {
        for (var (i, count) = (0, _runs.Count); i < count; i++)
            if (_runs[i].Wait.For == kind && !_runs[i].IsStopped) GoOn(_runs[i]);
    }

    private bool IsOver(RoutineRun run) => run is { IsStopped: false, IsInStep: false } && run.WaitsSince < _world.Clock.FrameNumber && run.Wait.For switch
    {
        Wait.Kind.Seconds => _world.Clock.Time >= run.GoesOnAt,
        Wait.Kind.RealSeconds => _world.Clock.RealTime >= run.GoesOnAt,
        Wait.Kind.Until => IsMet(run),
        Wait.Kind.Routine => !run.Wait.Other.IsRunning,
        Wait.Kind.Tween => !run.Wait.Change.IsRunning,
        _ => true,
    };

    private bool IsMet(RoutineRun run)
    {
        try { return run.Wait.Condition!(); }
        catch (Exception error)
        {
            Fail(run, error);
            return false;
        }
    }

    private void GoOn(RoutineRun run)
    {
        try
        {
            if (run.Continuation is { } continuation)
            {
                Stop(run);
                continuation();
            }
            else if (Step(run)) Begin(run, run.Steps!.Current);
            else End(run);
        }
        catch (Exception error) { Fail(run, error); }
    }

    private static bool Step(RoutineRun run)
    {
        run.IsInStep = true;
        var goesOn = run.Steps!.MoveNext();
        run.IsInStep = false;
        return goesOn;
    }

    /// <summary>Its steps are free for another run.</summary>
    private static void LetGo(RoutineRun run)
    {
        Stop(run);
        run.Steps?.Dispose();
        run.Steps = null;
    }

    private void Begin(RoutineRun run, Wait wait)
    {
        var clock = _world.Clock;
        run.Wait = wait;
        run.WaitsSince = clock.FrameNumber;
        run.GoesOnAt = wait.Length - 1e-6 + (wait.For == Wait.Kind.RealSeconds ? clock.RealTime : clock.Time);
    }

    private void End(RoutineRun run)
    {
        LetGo(run);
        for (var i = 0; i < _runs.Count; i++) // whoever waited for it goes on in this frame, even if its turn has passed
            if (_runs[i].Wait.For == Wait.Kind.Routine && IsOver(_runs[i])) GoOn(_runs[i]);
    }

    private void Fail(RoutineRun run, Exception error)
    {
        Stop(run);
        _world.Log.Error($"[Routines] {run.Host?.Path}", error);
    }

    private void Tidy()
    {
        var kept = 0;
        for (var i = 0; i < _runs.Count; i++)
        {
            var run = _runs[i];
            if (!run.IsStopped) _runs[kept++] = run;
            else Return(run);
        }
        _runs.RemoveRange(kept, _runs.Count - kept);
    }

    private void Return(RoutineRun run)
    {
        LetGo(run);
        run.Turn++;
        run.Continuation = null;
        run.Host = null;
        run.Wait = default;
        run.IsStopped = run.IsInStep = false;
        _spares.GiveBack(run);
    }

    public readonly struct Awaited(Routines routines, Wait wait) : INotifyCompletion
    {
        public bool IsCompleted => false;

        public Awaited GetAwaiter() => this;

        public void OnCompleted(Action continuation) => routines.Continue(wait, continuation);

        public void GetResult() { }
    }
}
