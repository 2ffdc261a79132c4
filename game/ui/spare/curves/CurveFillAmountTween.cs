/*
 * Glides the fill of an image from where it is now to FillAmount, and lets Restore put back what
 * Record kept.
 */
namespace KestrumTemplates.RvPlacements;

internal sealed class CurveFillAmountTween : CurveValueTween
{
    private float _startValue;

    public Image? TargetImage { get; init; }
    public float? CustomStartValue { get; init; }
    public float FillAmount { get; init; } = 1;

    private Image Image => TargetImage ?? Object.Get<Image>();

    protected override void Record() => _startValue = CustomStartValue ?? Image.Fill;

    protected override void Restore() => Image.Fill = _startValue;

    /// <summary>
    /// Starts from the current fill; CustomStartValue shows only once Restore has written it.
    /// </summary>
    protected override Tween Change() => Shaped(Image.FillTo(FillAmount, Duration).From(Image.Fill));
}
