/// <summary>Moves a button again and again, so that it is not overlooked, whatever the speed of the game.</summary>
public abstract class ShakerBase : Component
{
    private readonly Action _startLoop;
    private SceneObject? _target;
    private Tween _startDelaySeq, _loopSeq;

    protected ShakerBase() => _startLoop = StartLoop;

    public SceneObject Target
    {
        // Without a given target it is the object this sits on, kept from the first read on.
        get => _target ??= Object;
        init => _target = value;
    }

    public float Duration { get; init; } = 0.45f;

    /// <summary>The rest between two shakes.</summary>
    public float Interval { get; init; } = 1;

    public int Vibrato { get; init; } = 8;
    public bool ManualStart { get; init; }
    public Vector2 RandomStartDelay { get; init; }
    public float StartDelay { get; init; }

    public void PlayNow()
    {
        // Ends an earlier loop and restores the pose, so that two loops never run at once and the
        // new one starts from rest.
        StopNow();
        // A random range of zero means that none is given, and the fixed delay counts.
        var delay = RandomStartDelay == Vector2.Zero ? StartDelay : RandomStartDelay.GetRandom(World.LookChance);
        if (delay > 0) _startDelaySeq = World.Tweens.Call(delay, _startLoop).InRealTime().TiedTo(Object);
        else StartLoop();
    }

    public void StopNow()
    {
        _startDelaySeq.Stop();
        _loopSeq.Stop();
        // A shake can be cut off halfway, so the pose is put back here and not only at its end.
        RestorePose();
    }

    /// <summary>
    /// Called once, at creation and before any shake, so that the resting pose is recorded. Every
    /// stop returns to it, even if the target was posed otherwise since.
    /// </summary>
    protected abstract void RecordPose();

    protected abstract void RestorePose();

    /// <summary>One shake, without the rest after it.</summary>
    protected abstract Sequence Shake(Sequence sequence);

    protected override void OnCreated() => RecordPose();

    protected override void OnEnabled()
    {
        if (!ManualStart) PlayNow();
    }

    protected override void OnDisabled() => StopNow();

    private void StartLoop()
    {
        _loopSeq.Stop();
        // The rest belongs to the loop and follows the shake, so the first shake comes at once.
        // With the defaults a round lasts 0.45 + 1 = 1.45 seconds.
        _loopSeq = Shake(World.Tweens.Sequence()).Pause(Math.Max(Interval, 0)).Tween.Loop(Tween.Endless).InRealTime().TiedTo(Object);
    }
}
