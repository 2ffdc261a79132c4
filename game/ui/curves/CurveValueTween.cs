namespace KestrumTemplates.RvPlacements;

/// <summary>Brings one value of an object to a target along a curve, by itself when it is switched on.</summary>
public abstract class CurveValueTween : CurveTweenBase
{
    private Tween _valueTween, _delayTween;

    /// <summary>Seconds of real time before it starts by itself, at least and at most.</summary>
    public Vector2 RandomDelay { get; init; }

    public float Delay { get; set; }
    public float Duration { get; init; } = 1;
    public Curve Curve { get; init; } = Curve.Line();
    public bool ManualStart { get; init; }

    protected override void OnPlay(Action? onComplete)
    {
        _valueTween.Stop();
        _delayTween.Stop();
        Prepare();
        _valueTween = Change().After(Delay).TiedTo(Object);
        if (onComplete != null) _valueTween.OnComplete(onComplete);
    }

    protected override void OnStop()
    {
        _valueTween.Stop();
        Restore();
    }

    protected override void OnCreated() => Record();

    protected override void OnEnabled()
    {
        if (!ManualStart) _delayTween = World.Tweens.Call(RandomDelay.GetRandom(World.LookChance), PlayAnimation).InRealTime().TiedTo(Object);
    }

    protected override void OnDisabled()
    {
        _delayTween.Stop();
        OnStop();
    }

    /// <summary>Remembers the value at the start.</summary>
    protected abstract void Record();

    protected abstract void Restore();

    /// <summary>Before each play.</summary>
    protected virtual void Prepare() { }

    protected abstract Tween Change();

    private protected Tween Shaped(Tween tween) => tween.With(Curve);

    /// <summary>Brings one number to its target, from whatever it is after the delay.</summary>
    private protected Tween Drive(Func<float> read, Action<float> write, float to) =>
        Shaped(World.Tweens.Number(this, _ => read(), (_, value) => write(value), to, Duration));
}
