/*
 * Shrinks an item and plays an effect, then reports through the callback. It does not return the
 * item to the pool; ItemEnds passes a callback that does.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>The item shrinks away.</summary>
public sealed class DespawnableItemBehavior : Component, IDespawnableItemBehavior
{
    private IPoolService _poolService = null!;

    public DespawnableItemBehaviorAnimationPreset AnimationPreset { get; init; } = new();

    /// <summary>Where its effect plays; at the item unless given.</summary>
    public SceneObject? DespawnPoint { get; init; }

    public void Initialize() { }

    public void Despawn(Action? onComplete = null)
    {
        // Tweens still running, such as the growth from a spawn, would otherwise compete for the
        // scale.
        Object.StopTweens();
        _poolService.PlayOnce(AnimationPreset.Vfx, DespawnPoint ?? Object);
        var end = Object.ScaleTo(AnimationPreset.Scale, AnimationPreset.ScaleDuration).With(AnimationPreset.ScaleEase);
        if (onComplete != null) end.OnComplete(onComplete);
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
