namespace GameCore.UI;

/// <summary>Shows its object larger in a wide window, or in wide room of its own, and smaller in a narrow one.</summary>
internal sealed class AspectUniformScaler : Component, ILateStep
{
    private float _applied = float.NaN;

    public SceneObject? Target { get; init; }

    /// <summary>The shape of its own room counts, not that of the window.</summary>
    public bool UseRectTransform { get; init; }

    public float MinAspect { get; init; } = 9f / 21;
    public float MaxAspect { get; init; } = 9f / 13;
    public float ScaleAtMinAspect { get; init; } = 0.9f;
    public float ScaleAtMaxAspect { get; init; } = 1.1f;
    public Curve Response { get; init; } = new((0, 0), (1, 1));

    private SceneObject Scaled => Target ?? Object;

    private float Aspect
    {
        get
        {
            var size = UseRectTransform ? Scaled.Rectangle.MeasureNow() : World.Input.Size;
            return size.X / Math.Max(size.Y, 1);
        }
    }

    public void Apply()
    {
        _applied = Aspect;
        var narrowest = Math.Min(MinAspect, MaxAspect);
        var span = Math.Abs(MaxAspect - MinAspect);
        var share = span < 1e-6f ? 0 : Math.Clamp((_applied - narrowest) / span, 0, 1);
        Scaled.LocalScale = new(float.Lerp(ScaleAtMinAspect, ScaleAtMaxAspect, Math.Clamp(Response.At(share), 0, 1)));
    }

    void ILateStep.LateStep(float seconds)
    {
        if (_applied != Aspect) Apply();
    }
}
