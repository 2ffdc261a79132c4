/// <summary>Pulses for as long as it is switched on.</summary>
public sealed class SimpleLoopScale : Component
{
    private Tween _tween;
    private Vector3 _startScale;

    public SceneObject? Content { get; init; }
    public Vector3 TargetScale { get; init; } = new(1.1f);
    public float Duration { get; init; } = 0.25f;
    public Ease Ease { get; init; } = Ease.InOutSine;
    public LoopType LoopType { get; init; } = LoopType.Yoyo;

    private SceneObject Target => Content ?? Object;

    protected override void OnEnabled()
    {
        // Read before the tween starts, while the scale is still the resting one.
        _startScale = Target.LocalScale;
        _tween = Target.ScaleTo(TargetScale, Duration).With(Ease).Loop(Tween.Endless, LoopType).InRealTime();
    }

    protected override void OnDisabled()
    {
        // The tween stops first, so that it cannot write over the restored size. Without the
        // restoring, the next enabling would take a size from mid-pulse as the resting one.
        _tween.Stop();
        Target.LocalScale = _startScale;
    }
}
