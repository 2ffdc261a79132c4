namespace Engine;

/// <summary>Tweens that follow each other or run together. Give each its delay and loops before it is added.</summary>
public readonly struct Sequence
{
    private readonly TweenRun _run;

    internal Sequence(TweenRun run) => _run = run;

    /// <summary>To give it loops, callbacks or a delay, to stop it, or to add it to another one.</summary>
    public Tween Tween => new(_run);

    public static implicit operator Tween(Sequence sequence) => sequence.Tween;

    /// <summary>After everything that is in it so far.</summary>
    public Sequence Append(Tween tween) => Insert((float)_run.Length, tween);

    /// <summary>Together with the one that was added last.</summary>
    public Sequence Join(Tween tween) => Insert(_run.Parts.Count == 0 ? 0 : (float)_run.Parts[^1].At, tween);

    public Sequence Insert(float at, Tween tween)
    {
        if (tween.Run is not { Sequence: null } part || part == _run) throw new InvalidOperationException("Only a new tween can become a part of a sequence.");
        part.Sequence = _run;
        part.At = at;
        _run.Parts.Add(part);
        _run.Length = Math.Max(_run.Length, at + part.Delay + part.Total);
        return this;
    }

    public Sequence Call(Action call) => Append(_run.Home.Call(0, call));

    public Sequence Call<T>(T subject, Action<T> call) where T : class => Append(_run.Home.Call(0, subject, call));

    public Sequence Pause(float seconds)
    {
        _run.Length += seconds;
        return this;
    }
}
