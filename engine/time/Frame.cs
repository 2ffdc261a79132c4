using System.Collections.Concurrent;

namespace Engine;

/// <summary>What services do at the named points of each frame, and calls that wait for the next one.</summary>
public sealed class Frame(Log log)
{
    private readonly StepList<Action>[] _calls = [.. Enum.GetValues<Phase>().Select(_ => new StepList<Action>())];
    private readonly ConcurrentQueue<Action> _posted = new();

    /// <summary>Calls at a phase of every frame until the result is disposed.</summary>
    public IDisposable On(Phase phase, Action call)
    {
        _calls[(int)phase].Add(call);
        return new Hook(_calls[(int)phase], call);
    }

    /// <summary>
    /// Runs a call in the next frame, before the components' steps. Answers of outside parties come this way, never inside
    /// the request. May be called from any thread.
    /// </summary>
    public void Post(Action call) => _posted.Enqueue(call);

    internal void RunPosted()
    {
        for (var waiting = _posted.Count; waiting > 0 && _posted.TryDequeue(out var call); waiting--) Run(call);
    }

    internal void Run(Phase phase)
    {
        var calls = _calls[(int)phase];
        for (var i = calls.Begin(); i > 0; i--)
            if (calls.Next() is { } call) Run(call);
        calls.Finish();
    }

    private void Run(Action call)
    {
        try { call(); }
        catch (Exception error) { log.Error($"[{call.Method.DeclaringType?.Name}]", error); }
    }

    private sealed class Hook(StepList<Action> calls, Action call) : IDisposable
    {
        private bool _isGone;

        public void Dispose()
        {
            if (_isGone) return;
            _isGone = true;
            calls.Remove(call);
        }
    }
}
