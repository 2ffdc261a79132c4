namespace KestrumTemplates.RvPlacements;

public sealed class LoopScaleAnimation : Component
{
    private Tween _scaleTween;

    public SceneObject? TargetTransform { get; init; }
    public Vector3 DefaultScale { get; init; } = Vector3.One;
    public Vector3 TargetScale { get; init; }
    public float Duration { get; init; }
    public float Delay { get; init; }
    public Ease Ease { get; init; } = Ease.InOutSine;
    public LoopType LoopType { get; init; } = LoopType.Yoyo;
    public bool ManualStart { get; init; }

    private SceneObject Target => TargetTransform ?? Object;

    public void PlayAnimation()
    {
        _scaleTween.Stop();
        _scaleTween = Target.ScaleTo(TargetScale, Duration).With(Ease).Loop(Tween.Endless, LoopType);
    }

    public void StopAnimation()
    {
        _scaleTween.Stop();
        Target.LocalScale = DefaultScale;
    }

    protected override void OnEnabled()
    {
        if (!ManualStart) Run(PlayLater());
    }

    protected override void OnDisabled() => StopAnimation();

    private IEnumerator<Wait> PlayLater()
    {
        yield return Wait.Seconds(Delay);
        PlayAnimation();
    }
}
