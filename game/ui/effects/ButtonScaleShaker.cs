/// <summary>
/// Swings its target's scale away from the recorded one and back, Vibrato times for each shake that
/// ShakerBase asks for.
/// </summary>
public sealed class ButtonScaleShaker : ShakerBase
{
    private const float Smallest = 0.0001f;

    private Vector3 _baseScale;

    public float Amplitude { get; init; } = 0.1f;
    public ShakeAxis Axes { get; init; } = ShakeAxis.X | ShakeAxis.Y | ShakeAxis.Z;
    public ScaleBias Bias { get; init; } = ScaleBias.Symmetric;
    public Ease Ease { get; init; } = Ease.InOutSine;

    protected override void RecordPose() => _baseScale = Target.LocalScale;

    protected override void RestorePose() => Target.LocalScale = _baseScale;

    protected override Sequence Shake(Sequence sequence)
    {
        // Each swing takes two steps, out and back: 0.45 seconds and 8 swings give steps of about
        // 0.028 seconds. A Vibrato of 0 must not divide by zero.
        var step = Math.Max(Duration / (2 * Math.Max(Vibrato, 1)), Smallest);
        var axes = new Vector3(Axes.HasFlag(ShakeAxis.X) ? 1 : 0, Axes.HasFlag(ShakeAxis.Y) ? 1 : 0, Axes.HasFlag(ShakeAxis.Z) ? 1 : 0);
        for (var i = 0; i < Vibrato; i++)
        {
            // Symmetric starts with the larger side: from scale 1 with amplitude 0.1 it goes to
            // 1.1, then to 0.9.
            var sign = Bias == ScaleBias.Outward || Bias == ScaleBias.Symmetric && i % 2 == 0 ? 1 : -1;
            // An inward swing wider than the scale itself stops just above zero instead of turning
            // the object inside out.
            var swung = Vector3.Max(_baseScale + axes * Amplitude * sign, new(Smallest));
            sequence.Append(Target.ScaleTo(swung, step).With(Ease)).Append(Target.ScaleTo(_baseScale, step).With(Ease));
        }
        return sequence;
    }
}
