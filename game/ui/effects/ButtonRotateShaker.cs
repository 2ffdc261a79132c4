/// <summary>
/// Shakes its target about the Z axis by Amplitude degrees, in the rhythm that ShakerBase sets.
/// </summary>
public sealed class ButtonRotateShaker : ShakerBase
{
    private Quaternion _baseRotation;

    /// <summary>In degrees.</summary>
    public float Amplitude { get; init; } = 12;

    protected override void RecordPose() => _baseRotation = Target.LocalRotation;

    protected override void RestorePose() => Target.LocalRotation = _baseRotation;

    /// <summary>
    /// The recorded rotation is set after each shake, so that no remainder is carried into the next
    /// one.
    /// </summary>
    protected override Sequence Shake(Sequence sequence) =>
        sequence.Append(Target.ShakeTurn(new(0, 0, Amplitude), Duration, Vibrato)).Call(RestorePose);
}
