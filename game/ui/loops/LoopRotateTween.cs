namespace KestrumTemplates.RvPlacements;

/// <summary>Turns again and again, with a rest after each turn if wanted.</summary>
public sealed class LoopRotateTween : LoopAnimation
{
    private readonly Action _endLoop;
    private Quaternion _startRotation;
    private Tween _rotateTween;
    private bool _stopAfterLoop;

    public LoopRotateTween() => _endLoop = EndLoop;

    /// <summary>In degrees, full turns too.</summary>
    public Vector3 Rotation { get; init; } = new(0, 0, 360);

    public float LoopDelay { get; init; }
    public float Duration { get; init; } = 1;
    public Easing Ease { get; init; } = Engine.Ease.Linear;

    public override void PlayAnimation(Action? onComplete)
    {
        if (_stopAfterLoop && _rotateTween.IsRunning && onComplete == null)
        {
            _stopAfterLoop = false; // begun anew in the middle of a turn, it would end there too, and jump back
            return;
        }
        _rotateTween.Stop();
        DelayTween.Stop();
        _stopAfterLoop = false;
        _rotateTween = World.Tweens.Sequence().Append(Target.TurnBy(Rotation, Duration).With(Ease)).Pause(LoopDelay).Call(_endLoop)
            .Tween.Loop(LoopCount, LoopType).After(Delay).TiedTo(Object);
        if (onComplete != null) _rotateTween.OnComplete(onComplete);
    }

    public void StopAfterCurrentLoop() => _stopAfterLoop = true;

    public override void PauseAnimation() => _rotateTween.Stop();

    public override void StopAnimation()
    {
        _rotateTween.Stop();
        _stopAfterLoop = false;
        Target.LocalRotation = _startRotation;
    }

    protected override void OnCreated() => _startRotation = Target.LocalRotation;

    private void EndLoop()
    {
        if (_stopAfterLoop) StopAnimation();
    }
}
