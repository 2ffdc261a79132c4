namespace Engine;

/// <summary>What settings give as an ease: a named one or an authored curve.</summary>
public readonly struct Easing
{
    private readonly Ease _ease;
    private readonly Curve? _curve;

    private Easing(Ease ease, Curve? curve)
    {
        _ease = ease;
        _curve = curve;
    }

    public static implicit operator Easing(Ease ease) => new(ease, null);

    public static implicit operator Easing(Curve curve) => new(default, curve);

    public float At(float t) => _curve?.AtShare(t) ?? _ease.At(t);

    internal void Give(TweenRun run)
    {
        run.Ease = _ease;
        run.Curve = _curve;
    }
}
