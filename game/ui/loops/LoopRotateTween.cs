namespace KestrumTemplates.RvPlacements;

/// <summary>Turns again and again, with a rest after each turn if wanted.</summary>
public sealed class LoopRotateTween : Component
{
    private readonly Action _endLoop;
    private Quaternion _startRotation;
    private Tween _rotateTween, _delayTween;
    private bool _stopAfterLoop;

    public LoopRotateTween() => _endLoop = EndLoop;

    public SceneObject? TargetTransform { get; init; }

    /// <summary>In degrees, full turns too.</summary>
    public Vector3 Rotation { get; init; } = new(0, 0, 360);

    public Vector2 RandomDelay { get; init; }
    public float Delay { get; init; }
    public float LoopDelay { get; init; }
    public float Duration { get; init; } = 1;
    public Easing Ease { get; init; } = Engine.Ease.Linear;
    public LoopType LoopType { get; init; } = LoopType.Restart;
    public bool ManualStart { get; init; }
    public int LoopCount { get; init; } = -1;

    private SceneObject Target => TargetTransform ?? Object;

    public void PlayAnimation() => PlayAnimation(null);

    public void PlayAnimation(Action? onComplete)
    {
        _rotateTween.Stop();
        _delayTween.Stop();
        _stopAfterLoop = false;
        _rotateTween = World.Tweens.Sequence().Append(Target.TurnBy(Rotation, Duration).With(Ease)).Pause(LoopDelay).Call(_endLoop)
            .Tween.Loop(LoopCount, LoopType == LoopType.Yoyo).After(Delay).TiedTo(Object);
        if (onComplete != null) _rotateTween.OnComplete(onComplete);
    }

    public void StopAfterCurrentLoop() => _stopAfterLoop = true;

    public void StopAnimation()
    {
        _rotateTween.Stop();
        _stopAfterLoop = false;
        Target.LocalRotation = _startRotation;
    }

    protected override void OnCreated() => _startRotation = Target.LocalRotation;

    protected override void OnEnabled()
    {
        if (!ManualStart) _delayTween = World.Tweens.Call(RandomDelay.GetRandom(World.Chance), PlayAnimation).InRealTime().TiedTo(Object);
    }

    protected override void OnDisabled()
    {
        _delayTween.Stop();
        StopAnimation();
    }

    private void EndLoop()
    {
        if (_stopAfterLoop) StopAnimation();
    }
}
