/*
 * Shakes the scale, rotation or position of a target, with the base class finding the target and
 * holding the tween.
 */
namespace GameCore.Feel;

internal sealed class ShakeFeelModule : TargetFeelModule
{
    /// <summary>
    /// Left unset this is Scale, the first value of the enum.
    /// </summary>
    public ShakeType ShakeType { get; init; }
    public Vector3 Strength { get; init; } = new(0.1f);
    public float Duration { get; init; } = 0.5f;
    public int Vibrato { get; init; } = 10;
    public float Randomness { get; init; } = 90;
    public bool Loop { get; init; } = true;

    /// <summary>
    /// Loop decides two things here: the last argument of the shake is its opposite, and the loop
    /// count is -1 or 1.
    /// </summary>
    protected override Tween Play(SceneObject target) => (ShakeType switch
    {
        ShakeType.Scale => target.ShakeScale(Strength, Duration, Vibrato, Randomness, !Loop),
        ShakeType.Rotation => target.ShakeTurn(Strength, Duration, Vibrato, Randomness, !Loop),
        _ => target.ShakePosition(Strength, Duration, Vibrato, Randomness, !Loop),
    }).Loop(Loop ? -1 : 1);
}
