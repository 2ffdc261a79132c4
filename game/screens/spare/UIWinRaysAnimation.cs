/*
 * Scales one object in an endless loop. Stop also sets the scale back to one, and StartAnimation
 * calls it first, so each run begins at the same size.
 */
namespace NewUI;

/// <summary>The more stars, the further the rays swell, again and again.</summary>
public sealed class UIWinRaysAnimation(SceneObject target)
{
    private Tween _currentAnimation;

    public float AnimationDuration { get; init; } = 3;
    public float ScaleMultiplyPerStar { get; init; } = 1.15f;
    public Curve ScaleCurve { get; init; } = Curve.Line();

    public void StartAnimation(int starsCount)
    {
        Stop();
        // With 1.15 for each star, 3 stars swell to about 1.52, and 0 stars give 1, which is no
        // swelling.
        _currentAnimation = target.ScaleTo(MathF.Pow(ScaleMultiplyPerStar, starsCount), AnimationDuration).With(ScaleCurve).Loop(Tween.Endless);
    }

    public void Stop()
    {
        _currentAnimation.Stop();
        target.LocalScale = Vector3.One;
    }
}
