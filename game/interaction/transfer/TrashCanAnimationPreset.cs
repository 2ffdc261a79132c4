/*
 * Holds the settings for how a trash can opens, closes and shakes, each with a default that an
 * initializer can replace.
 */
namespace GameModules.InteractableSystem;

public sealed record TrashCanAnimationPreset
{
    public float OpenDuration { get; init; } = 0.3f;
    /// <summary>
    /// A single number fills the three axes, so this is 12 percent larger in each direction than
    /// the closed scale of one.
    /// </summary>
    public Vector3 OpenScale { get; init; } = new(1.12f);

    /// <summary>Degrees.</summary>
    public Vector3 OpenLidRotation { get; init; } = new(-100, 0, 0);

    public Easing OpenRotationEase { get; init; } = Ease.OutBack;
    public Easing OpenScaleEase { get; init; } = Ease.OutBack;
    public float CloseDuration { get; init; } = 0.8f;
    public Vector3 CloseScale { get; init; } = Vector3.One;
    public Easing CloseRotationEase { get; init; } = Ease.OutBounce;
    public Easing CloseScaleEase { get; init; } = Ease.OutCubic;
    public float ShakeDuration { get; init; } = 0.25f;
    public Vector3 ShakeRotation { get; init; } = new(6, 0, 6);
    public Vector3 ShakeScale { get; init; } = new(0.1f);
}
