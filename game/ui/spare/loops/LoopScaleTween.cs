/// <summary>Pulses between two sizes, after a while of its own so that many do not pulse together.</summary>
internal sealed class LoopScaleTween : Component
{
    private Tween _tween, _delayTween;

    public SceneObject? Target { get; init; }
    public Vector3 FromScale { get; init; } = Vector3.One;
    public Vector3 ToScale { get; init; } = new(1.1f);
    public Vector2 RandomDelay { get; init; }
    public float Duration { get; init; } = 0.4f;
    public bool PlayOnEnable { get; init; } = true;
    public Curve Curve { get; init; } = Curve.Line();

    public void Play()
    {
        _tween.Stop();
        var target = Target ?? Object;
        // Set before the tween starts, so that the pulse runs between FromScale and ToScale
        // whatever size the object had.
        target.LocalScale = FromScale;
        _tween = target.ScaleTo(ToScale, Duration).With(Curve).Loop(Tween.Endless, LoopType.Yoyo).InRealTime();
    }

    public void Stop() => _tween.Stop();

    protected override void OnEnabled()
    {
        if (!PlayOnEnable) return;
        // Negative parts are raised to zero: (-1, 2) becomes (0, 2) and waits, while (-1, -3)
        // becomes (0, 0) and pulses at once.
        var delay = Vector2.Max(RandomDelay, Vector2.Zero);
        if (delay == Vector2.Zero) Play();
        else _delayTween = World.Tweens.Call(delay.GetRandom(World.LookChance), Play).InRealTime().TiedTo(Object);
    }

    protected override void OnDisabled()
    {
        // Stop ends only the pulse, so a start that is still waiting is called off here. Otherwise
        // Play would run later on a disabled component.
        _delayTween.Stop();
        Stop();
    }
}
