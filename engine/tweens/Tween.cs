using System.Numerics;

namespace Engine;

/// <summary>
/// A change over time, as its starter knows it. Unless asked otherwise it eases out, runs in game time, starts from the value
/// that it finds after its delay, and ends with the object that it moves. An old handle never stands for a new tween.
/// </summary>
public readonly struct Tween
{
    /// <summary>As a number of loops.</summary>
    public const int Endless = -1;

    private readonly TweenRun? _run;
    private readonly int _turn;

    internal Tween(TweenRun run)
    {
        _run = run;
        _turn = run.Turn;
    }

    internal TweenRun? Run => _run != null && _run.Turn == _turn ? _run : null;

    public bool IsRunning => Run is { HasEnded: false };

    /// <summary>Seconds with all its loops and without its delay; without end for an endless one.</summary>
    public float Length => (float)(Run?.Total ?? 0);

    public float Delay => (float)(Run?.Delay ?? 0);

    public Tween After(float seconds)
    {
        if (Run is { } run) run.Delay = seconds;
        return this;
    }

    public Tween With(Ease ease)
    {
        if (Run is { } run)
        {
            run.Ease = ease;
            run.Curve = null;
        }
        return this;
    }

    public Tween With(Curve curve)
    {
        if (Run is { } run) run.Curve = curve;
        return this;
    }

    public Tween With(Easing easing)
    {
        if (Run is { } run) easing.Give(run);
        return this;
    }

    /// <summary>Plays it so many times, or <see cref="Endless"/>.</summary>
    public Tween Loop(int times, LoopType type = LoopType.Restart)
    {
        if (Run is { } run)
        {
            run.Loops = times;
            run.LoopType = type;
        }
        return this;
    }

    /// <summary>Starts from here, and puts the value there at once.</summary>
    public Tween From(Vector4 value)
    {
        if (Run is { } run) run.StartFrom(value);
        return this;
    }

    public Tween From(Vector3 value) => From(new Vector4(value, 0));

    public Tween From(float value) => From(new Vector4(value, 0, 0, 0));

    /// <summary>The end is added to the value that it starts from.</summary>
    public Tween Relative()
    {
        if (Run is { } run) run.IsRelative = true;
        return this;
    }

    /// <summary>Goes on whatever the speed of the game.</summary>
    public Tween InRealTime()
    {
        if (Run is { } run) run.IsRealTime = true;
        return this;
    }

    /// <summary>Advances in the physics steps.</summary>
    public Tween InPhysics()
    {
        if (Run is { } run) run.IsFixed = true;
        return this;
    }

    /// <summary>Ends when this object does.</summary>
    public Tween TiedTo(SceneObject owner)
    {
        if (Run is { } run) run.Owner = owner;
        return this;
    }

    /// <summary>After its delay, before its first value.</summary>
    public Tween OnStart(Action call)
    {
        if (Run is { } run) run.Started += call;
        return this;
    }

    /// <summary>After each new value.</summary>
    public Tween OnStep(Action call)
    {
        if (Run is { } run) run.Stepped += call;
        return this;
    }

    /// <summary>Only at a normal end, or when it is finished.</summary>
    public Tween OnComplete(Action? call)
    {
        if (call != null) Run?.Completed.Add(Callback.Of(call));
        return this;
    }

    /// <summary>Calls a static function at a normal end, or when it is finished. That makes no garbage.</summary>
    public Tween OnComplete<T>(T subject, Action<T> call) where T : class
    {
        Run?.Completed.Add(Callback.Of(subject, call));
        return this;
    }

    /// <summary>At every end, whatever the reason.</summary>
    public Tween OnStop(Action call)
    {
        if (Run is { } run) run.Stopped += call;
        return this;
    }

    /// <summary>Leaves everything as it is.</summary>
    public void Stop()
    {
        if (Run is { } run) run.Home.Stop(run);
    }

    /// <summary>Jumps to its end. An endless one goes back to its start.</summary>
    public void Finish()
    {
        if (Run is { } run) run.Home.Finish(run);
    }

    public Wait UntilEnd() => Wait.UntilEnd(this);
}
