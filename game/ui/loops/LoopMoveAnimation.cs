namespace KestrumTemplates.RvPlacements;

/// <summary>Bobs, or moves to and fro.</summary>
public sealed class LoopMoveAnimation : Component
{
    private Vector3 _startPosition;
    private Tween _moveTween, _delayTween;

    public SceneObject? TargetTransform { get; init; }
    public Vector3 Offset { get; init; } = Vector3.UnitY;
    public Vector2 RandomDelay { get; init; }
    public float Delay { get; init; }
    public float Duration { get; init; } = 1;
    public Ease Ease { get; init; } = Ease.InOutSine;
    public LoopType LoopType { get; init; } = LoopType.Yoyo;
    public bool ManualStart { get; init; }
    public int LoopCount { get; init; } = -1;

    private SceneObject Target => TargetTransform ?? Object;

    public void PlayAnimation() => PlayAnimation(null);

    public void PlayAnimation(Action? onComplete)
    {
        _moveTween.Stop();
        _moveTween = Target.MoveLocalTo(Object.LocalPosition + Offset, Duration).With(Ease).Loop(LoopCount, LoopType == LoopType.Yoyo).After(Delay);
        if (onComplete != null) _moveTween.OnComplete(onComplete);
    }

    public void StopAnimation()
    {
        _moveTween.Stop();
        Target.LocalPosition = _startPosition;
    }

    protected override void OnCreated() => _startPosition = Target.LocalPosition;

    protected override void OnEnabled()
    {
        if (!ManualStart) _delayTween = World.Tweens.Call(RandomDelay.GetRandom(World.Chance), PlayAnimation).InRealTime().TiedTo(Object);
    }

    protected override void OnDisabled()
    {
        _delayTween.Stop();
        StopAnimation();
    }
}
