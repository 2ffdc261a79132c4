/*
 * Grows an item from a start to an end scale and plays an effect. SpawnInto calls it after the
 * item was added to its holder, and only if it is still there.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>The item pops up.</summary>
public sealed class SpawnableItemBehavior : Component, ISpawnableItemBehavior
{
    private IPoolService _poolService = null!;

    public SpawnableItemBehaviorAnimationPreset AnimationPreset { get; init; } = new();

    /// <summary>Where its effect plays; at the item unless given.</summary>
    public SceneObject? SpawnPoint { get; init; }

    public void Initialize() { }

    public void Spawn(Action? onComplete = null)
    {
        // Ends earlier tweens, such as a shrinking left from the last use, before a new one drives
        // the scale.
        Object.StopTweens();
        _poolService.PlayOnce(AnimationPreset.Vfx, SpawnPoint ?? Object);
        var growth = Object.ScaleTo(AnimationPreset.EndScale, AnimationPreset.ScaleDuration).With(AnimationPreset.ScaleEase).From(AnimationPreset.StartScale);
        if (onComplete != null) growth.OnComplete(onComplete);
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
