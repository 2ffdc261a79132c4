/*
 * Saves the object's scale on creation, then on each enabling jumps to StartScale and tweens back
 * to the saved one.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Grows whenever it is switched on.</summary>
public sealed class OnEnableScaleAnimation : Component
{
    private Vector3 _defaultScale;
    private Tween _scaleTween;

    public Vector3 StartScale { get; init; }
    public float Duration { get; init; } = 0.3f;
    public float Delay { get; init; }
    public Easing Ease { get; init; } = Engine.Ease.Linear;
    public bool UseUnscaledTime { get; init; }

    public void SaveDefaultScale() => _defaultScale = Object.LocalScale;

    protected override void OnCreated() => SaveDefaultScale();

    protected override void OnEnabled()
    {
        Object.LocalScale = StartScale;
        // The goal is the saved scale, not the present one, because a tween stopped by disabling
        // can leave the object half grown.
        _scaleTween = Object.ScaleTo(_defaultScale, Duration).With(Ease).After(Delay);
        if (UseUnscaledTime) _scaleTween.InRealTime();
    }

    protected override void OnDisabled() => _scaleTween.Stop();
}
