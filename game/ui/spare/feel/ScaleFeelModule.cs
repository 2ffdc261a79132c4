/*
 * Scales a target in one of three ways: a punch that dies away, an endless swing or a single
 * change of size. The base class finds and registers the target, then keeps the tween that Play
 * returns so that it can stop it. Strength is added to the scale that the target has at that
 * moment; it is not a factor.
 */
namespace GameCore.Feel;

internal sealed class ScaleFeelModule : TargetFeelModule
{
    private const int StrokesASecond = 10;

    public Vector3 Strength { get; init; } = new(0.1f);
    public float Duration { get; init; } = 0.5f;
    public Easing Ease { get; init; } = Engine.Ease.OutElastic;
    public ScaleMode Mode { get; init; }

    protected override Tween Play(SceneObject target) => Mode switch
    {
        ScaleMode.Punch => Punch(target),
        ScaleMode.Loop => target.ScaleTo(target.LocalScale + Strength, Duration).With(Ease).Loop(Tween.Endless, LoopType.Yoyo),
        _ => target.ScaleTo(target.LocalScale + Strength, Duration).With(Ease),
    };

    /// <summary>The ease shapes each stroke. Laid over the whole punch, a steep one would rush through it in a frame or two.</summary>
    private Tween Punch(SceneObject target)
    {
        var rest = target.LocalScale;
        // Half a second gives 5 strokes. The floor of 2 keeps strokes - 1 below from being zero.
        var strokes = Math.Max((int)(StrokesASecond * Duration), 2);
        var punch = target.World.Tweens.Sequence();
        for (var i = 0; i < strokes; i++)
        {
            // The sign alternates while the reach shrinks: 5 strokes give 1, -0.75, 0.5, -0.25 and
            // 0, so the last one ends at rest.
            var reach = (i % 2 == 0 ? 1 : -1) * (1 - i / (strokes - 1f));
            punch.Append(target.ScaleTo(rest + Strength * reach, Duration / strokes).With(Ease));
        }
        return punch.Tween.TiedTo(target);
    }
}
