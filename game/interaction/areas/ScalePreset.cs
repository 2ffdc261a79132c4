namespace GameModules.InteractableSystem;

/// <summary>A change of scale: to <paramref name="Value"/>, or by it.</summary>
public readonly record struct ScalePreset(Vector3 Value, float Duration, Easing Ease = default, bool IsRelative = false)
{
    public Tween Play(SceneObject one)
    {
        var tween = one.ScaleTo(Value, Duration).With(Ease);
        return IsRelative ? tween.Relative() : tween;
    }
}
