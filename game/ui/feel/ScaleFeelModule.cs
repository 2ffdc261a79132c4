/*
 * Scales a target as a punch, as a loop back and forth, or once; the last two aim at the scale
 * found at the call plus Strength, such as 1 + 0.1 = 1.1.
 */
namespace GameCore.Feel;

public sealed class ScaleFeelModule : TargetFeelModule
{
    public Vector3 Strength { get; init; } = new(0.1f);
    public float Duration { get; init; } = 0.5f;
    public Easing Ease { get; init; } = Engine.Ease.OutElastic;
    public ScaleMode Mode { get; init; }

    protected override Tween Play(SceneObject target) => Mode switch
    {
        ScaleMode.Punch => target.PunchScale(Strength, Duration).With(Ease),
        ScaleMode.Loop => target.ScaleTo(target.LocalScale + Strength, Duration).With(Ease).Loop(-1, LoopType.Yoyo),
        _ => target.ScaleTo(target.LocalScale + Strength, Duration).With(Ease),
    };
}
