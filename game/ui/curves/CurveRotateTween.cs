/*
 * Turns an object by Rotation, in the way RotateMode says, and sets the rotation recorded at
 * creation when it is stopped or disabled.
 */
namespace KestrumTemplates.RvPlacements;

public sealed class CurveRotateTween : CurveValueTween
{
    private Quaternion _startRotation;

    public SceneObject? TargetTransform { get; init; }

    /// <summary>In degrees, full turns too.</summary>
    public Vector3 Rotation { get; init; } = new(0, 0, 360);
    public RotateMode RotateMode { get; init; } = RotateMode.BeyondFullTurn;

    /// <summary>Replaces the duration, if given.</summary>
    public Vector2? RandomDuration { get; init; }

    private SceneObject Target => TargetTransform ?? Object;

    /// <summary>
    /// OnPlay reads the delay as it begins, so a new value counts from the next play on.
    /// </summary>
    public void SetDelay(float seconds) => Delay = seconds;

    protected override void Record() => _startRotation = Target.LocalRotation;

    protected override void Restore() => Target.LocalRotation = _startRotation;

    /// <summary>
    /// Change runs at each play, so a random duration is drawn anew every time.
    /// </summary>
    protected override Tween Change() => Shaped(new Turning(Rotation, RotateMode).Play(Target, RandomDuration?.GetRandom(World.LookChance) ?? Duration));
}
