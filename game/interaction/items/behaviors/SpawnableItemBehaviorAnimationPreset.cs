/*
 * Settings for the appearance: by default from zero to full size in 0.2 seconds, with OutBack
 * overshooting slightly before it settles.
 */
namespace GameModules.InteractableSystem.Stacking;

public sealed record SpawnableItemBehaviorAnimationPreset
{
    public Vector3 StartScale { get; init; }
    public Vector3 EndScale { get; init; } = Vector3.One;
    public float ScaleDuration { get; init; } = 0.2f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;
    public Template? Vfx { get; init; }
}
