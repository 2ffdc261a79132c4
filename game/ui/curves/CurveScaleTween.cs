/*
 * Scales an object to Scale along the base's curve, and puts back the recorded scale when it is
 * stopped or disabled.
 */
namespace KestrumTemplates.RvPlacements;

public sealed class CurveScaleTween : CurveValueTween
{
    private Vector3 _startScale;

    public SceneObject? TargetTransform { get; init; }
    public Vector3? CustomStartScale { get; init; }
    public Vector3 Scale { get; init; } = Vector3.One;

    private SceneObject Target => TargetTransform ?? Object;

    /// <summary>
    /// A custom start is only remembered here; the object takes it when Restore runs, not when a
    /// play begins.
    /// </summary>
    protected override void Record() => _startScale = CustomStartScale ?? Target.LocalScale;

    protected override void Restore() => Target.LocalScale = _startScale;

    protected override Tween Change() => Shaped(Target.ScaleTo(Scale, Duration));
}
