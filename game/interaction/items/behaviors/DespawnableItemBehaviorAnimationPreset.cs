/*
 * Settings for the vanishing animation; Scale is left at its default of zero, so the item shrinks
 * to nothing.
 */
namespace GameModules.InteractableSystem.Stacking;

public sealed record DespawnableItemBehaviorAnimationPreset
{
    public Vector3 Scale { get; init; }
    public float ScaleDuration { get; init; } = 0.15f;
    public Easing ScaleEase { get; init; } = Ease.InBack;
    public Template? Vfx { get; init; }
}
