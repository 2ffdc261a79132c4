/*
 * Keeps the running tweens and moves them on. Begin takes a run from the pool of its kind and adds
 * it to the shared list; Run advances the ordinary ones and RunFixed those in physics time, both
 * through Advance, which seeks to the new time and completes what is over. Stop and Complete only
 * mark a run as ended, so indexes stay valid while callbacks run. Tidy, at the close of Run, takes
 * the marked ones out and returns them to their pools.
 */
using System.Numerics;

namespace Engine;

/// <summary>Changes values over time: most of what makes the game feel alive runs here, once a frame, after the routines.</summary>
public sealed partial class Tweens
{
    private readonly World _world;
    private readonly List<TweenRun> _runs = [];
    /// <summary>
    /// Indexed by the number of the kind, so the kinds have to count up from 0 without gaps.
    /// </summary>
    private readonly Spares<TweenRun>[] _spares; // for each kind

    internal Tweens(World world)
    {
        _world = world;
        _spares = [.. Enum.GetValues<TweenKind>().Select(kind => new Spares<TweenRun>(() => new(this, kind), atFirst: 32))];
    }

    /// <summary>The speed of all tweens together.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>
    /// Includes tweens that have ended since the last Tidy, and parts that it has not yet handed
    /// over to their sequence.
    /// </summary>
    public int Count => _runs.Count;

    /// <summary>Anything that can be told in up to four numbers. Static functions keep it free of garbage.</summary>
    public Tween To<T>(T target, Func<T, Vector4> read, Action<T, Vector4> write, Vector4 end, float seconds) where T : class
    {
        var run = Begin(target, Typed<T>.Fetch, Typed<T>.Play, seconds);
        run.Read = read;
        run.Write = write;
        run.End = end;
        return new(run);
    }

    public Tween Number(float from, float to, float seconds, Action<float> write)
    {
        // The delegate itself is the target, so StopAll finds this tween when given the same
        // delegate object. Its start is known, hence no Fetch.
        var run = Begin(write, null, static (run, share) => ((Action<float>)run.Target!)(run.Value(share).X), seconds);
        run.Start.X = from;
        run.End.X = to;
        run.HasStart = true;
        return new(run);
    }

    /// <summary>One number of a target, from whatever it is when the tween begins.</summary>
    public Tween Number<T>(T target, Func<T, float> read, Action<T, float> write, float to, float seconds) where T : class
    {
        var run = Begin(target, Typed<T>.FetchNumber, Typed<T>.PlayNumber, seconds);
        run.Read = read;
        run.Write = write;
        run.End.X = to;
        return new(run);
    }

    /// <summary>A call after some time. With 0 it comes in the next tween step.</summary>
    public Tween Call(float seconds, Action call) => Pause(seconds).OnComplete(call);

    public Tween Call<T>(float seconds, T subject, Action<T> call) where T : class => Pause(seconds).OnComplete(subject, call);

    /// <summary>Several tweens in an order of their own.</summary>
    public Sequence Sequence()
    {
        var run = Begin(null, null, null, 0, TweenKind.Sequence);
        run.Ease = Ease.Linear;
        return new(run);
    }

    /// <summary>Stops what changes a target. Parts of sequences go on.</summary>
    public void StopAll(object target)
    {
        // Count is read anew in each round, so a tween that a callback starts on this target
        // meanwhile is stopped too.
        for (var i = 0; i < _runs.Count; i++)
            if (_runs[i].Target == target) Stop(_runs[i]);
    }

    public void FinishAll(object target)
    {
        for (var i = 0; i < _runs.Count; i++)
            if (_runs[i].Target == target) Finish(_runs[i]);
    }

    internal TweenRun Begin(object? target, Func<TweenRun, Vector4>? fetch, Action<TweenRun, float>? play, float seconds, TweenKind kind = TweenKind.Plain)
    {
        var run = _spares[(int)kind].Take();
        run.Target = target;
        run.Fetch = fetch;
        run.Play = play;
        // Negative time becomes 0, and Split takes a length of 0 as already at the end: the first
        // step after the delay sets the final value.
        run.Length = MathF.Max(seconds, 0);
        // Advance stops the run once this object is destroyed. Other targets give null, and
        // nothing ends them early unless TiedTo names an owner.
        run.Owner = target as SceneObject ?? (target as Component)?.Object;
        _runs.Add(run);
        return run;
    }

    internal void Run()
    {
        for (var (i, count) = (0, _runs.Count); i < count; i++) // those that start meanwhile have their first step in the next frame
        {
            var run = _runs[i];
            if (!run.IsFixed) Advance(run, (run.IsRealTime ? _world.Clock.RealDelta : _world.Clock.Delta) * (double)Speed);
        }
        Tidy();
    }

    internal void RunFixed(float seconds)
    {
        // Ended runs stay listed here until the next Run tidies up; Advance skips them.
        for (var (i, count) = (0, _runs.Count); i < count; i++)
            if (_runs[i].IsFixed) Advance(_runs[i], seconds * (double)Speed);
    }

    internal void Stop(TweenRun run)
    {
        // A part is left to its sequence. The mark is set before the callbacks, so one that stops
        // the same tween again changes nothing.
        if (run.HasEnded || run.Sequence != null) return;
        run.HasEnded = true;
        // Parts that are already complete have had this call from Complete, and those not begun
        // get none.
        foreach (var part in run.Parts)
            if (part is { IsUnderWay: true, HasEnded: false }) Call(part.Stopped);
        Call(run.Stopped);
    }

    internal void Finish(TweenRun run)
    {
        if (run.HasEnded || run.Sequence != null) return;
        if (run.Loops < 0)
        {
            // One still waiting in its delay has no start value to go back to, so its target stays
            // untouched.
            if (run.IsUnderWay) Pose(run, 0);
            Stop(run);
            return;
        }
        // Skips what is left of the delay, but still calls Started and fetches the start if the
        // run had not begun.
        Seek(run, run.Total);
        Complete(run);
    }

    private Tween Pause(float seconds) => new Tween(Begin(null, null, null, 0)).After(seconds);

    private void Advance(TweenRun run, double seconds)
    {
        if (run.HasEnded || run.Sequence != null) return;
        if (run.Owner is { IsDestroyed: true })
        {
            Stop(run);
            return;
        }
        // Position includes the delay: with a delay of 1 and a length of 2, position 1.5 seeks to
        // 0.5, and the tween is over at 3.
        run.Position += seconds;
        if (run.Position >= run.Delay && Seek(run, run.Position - run.Delay)) Complete(run);
    }

    private void Complete(TweenRun run)
    {
        if (run.HasEnded) return;
        run.HasEnded = true;
        Call(run.Completed);
        Call(run.Stopped);
    }

    private void Call(Action? call)
    {
        // An error is logged here so that the other tweens still get their step.
        try { call?.Invoke(); }
        catch (Exception error) { _world.Log.Error("[Tweens]", error); }
    }

    private void Call(List<Callback> calls)
    {
        try
        {
            for (var (i, count) = (0, calls.Count); i < count; i++) calls[i].Make();
        }
        catch (Exception error) { _world.Log.Error("[Tweens]", error); }
    }

    private void Tidy()
    {
        // Without this an ended part would be returned twice, once by itself and once with its
        // sequence.
        _runs.RemoveAll(static run => run.Sequence != null); // its sequence keeps it, and gives it back below
        var kept = 0;
        for (var i = 0; i < _runs.Count; i++)
        {
            // Keeps the order: of a, b, c with b ended, c moves to index 1 and the last place is
            // cut off.
            if (_runs[i].HasEnded) Return(_runs[i]);
            else _runs[kept++] = _runs[i];
        }
        _runs.RemoveRange(kept, _runs.Count - kept);
    }

    private void Return(TweenRun run)
    {
        // Parts go first, since Clear empties the list that holds them. Clear also raises Turn,
        // which cuts off old handles.
        foreach (var part in run.Parts) Return(part);
        run.Clear();
        _spares[(int)run.Kind].GiveBack(run);
    }

    /// <summary>
    /// One set of delegates for each T, made once; the casts rely on To and Number storing matching
    /// types.
    /// </summary>
    private static class Typed<T> where T : class
    {
        public static readonly Func<TweenRun, Vector4> Fetch = static run => ((Func<T, Vector4>)run.Read!)((T)run.Target!);
        public static readonly Action<TweenRun, float> Play = static (run, share) => ((Action<T, Vector4>)run.Write!)((T)run.Target!, run.Value(share));
        public static readonly Func<TweenRun, Vector4> FetchNumber = static run => new(((Func<T, float>)run.Read!)((T)run.Target!), 0, 0, 0);
        public static readonly Action<TweenRun, float> PlayNumber = static (run, share) => ((Action<T, float>)run.Write!)((T)run.Target!, run.Value(share).X);
    }
}
