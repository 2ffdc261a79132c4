namespace KestrumTemplates.RvPlacements;

/// <summary>Lets a mesh take one of its other shapes.</summary>
public sealed class CurveBlendShapeTween : CurveValueTween
{
    private const float Whole = 100; // weights are given in hundredths

    private float _startWeight;

    public View? Renderer { get; init; }
    public int BlendShapeIndex { get; init; }
    public float EndValue { get; init; } = Whole;

    /// <summary>Each play begins with the first weight.</summary>
    public bool ResetOnPlay { get; init; }

    private View View => Renderer ?? Object.Get<View>();

    private float Weight
    {
        get => View.Shapes[BlendShapeIndex] * Whole;
        set
        {
            var shapes = View.Shapes;
            shapes[BlendShapeIndex] = value / Whole;
            View.Shapes = shapes;
        }
    }

    protected override void Record() => _startWeight = Weight;

    protected override void Restore() => Weight = _startWeight;

    protected override void Prepare()
    {
        if (ResetOnPlay) Restore();
    }

    protected override Tween Change() => Drive(() => Weight, value => Weight = value, EndValue);
}
