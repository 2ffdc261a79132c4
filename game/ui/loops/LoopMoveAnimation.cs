namespace KestrumTemplates.RvPlacements;

/// <summary>Bobs, or moves to and fro.</summary>
public sealed class LoopMoveAnimation : LoopAnimation
{
    private Vector3 _startPosition;
    private Tween _moveTween;

    public LoopMoveAnimation() => LoopType = LoopType.Yoyo;

    public Vector3 Offset { get; init; } = Vector3.UnitY;
    public float Duration { get; init; } = 1;
    public Ease Ease { get; init; } = Ease.InOutSine;

    public override void PlayAnimation(Action? onComplete)
    {
        _moveTween.Stop();
        _moveTween = Target.MoveOwnTo(Target.OwnPosition + Offset, Duration).With(Ease).Loop(LoopCount, LoopType).After(Delay);
        if (onComplete != null) _moveTween.OnComplete(onComplete);
    }

    public override void PauseAnimation() => _moveTween.Stop();

    public override void StopAnimation()
    {
        _moveTween.Stop();
        Target.OwnPosition = _startPosition;
    }

    protected override void OnCreated() => _startPosition = Target.OwnPosition;
}
