/*
 * Scales an object from its present size to Scale, each axis following its own curve over the same
 * time. Restore returns to the custom start if there is one, else to the size that Record found.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Changes its size with a curve for each axis.</summary>
internal sealed class CurveScaleTween3D : CurveValueTween
{
    private Vector3 _startScale;

    public SceneObject? TargetTransform { get; init; }
    public Vector3? CustomStartScale { get; init; }
    public Vector3 Scale { get; init; } = Vector3.One;
    public Curve CurveX { get; init; } = Curve.Line();
    public Curve CurveY { get; init; } = Curve.Line();
    public Curve CurveZ { get; init; } = Curve.Line();

    private SceneObject Target => TargetTransform ?? Object;

    protected override void Record() => _startScale = CustomStartScale ?? Target.LocalScale;

    protected override void Restore() => Target.LocalScale = _startScale;

    protected override Tween Change()
    {
        // Target and start are fixed once, so each step counts from the same size and not from the
        // last one.
        var target = Target;
        var start = Target.LocalScale;
        // With a start of 1, a Scale of 3 and a curve value of 0.5, an axis stands at 1 + 2 * 0.5
        // = 2.
        return World.Tweens.Number(0, 1, Duration, share =>
            target.LocalScale = start + (Scale - start) * new Vector3(CurveX.At(share), CurveY.At(share), CurveZ.At(share)));
    }
}
