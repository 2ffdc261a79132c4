/*
 * Scales one named part of the item to its preset's end scale, with an effect from the pool. Bones
 * throws for an unlisted part, before anything has been touched.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>Parts of the item grow back one by one.</summary>
internal sealed class ItemBoneSpawnableItemBehavior : Component, IBoneSpawnableItemBehavior
{
    private IPoolService _poolService = null!;

    public required ItemBehaviorBoneSelector<SpawnableItemBehaviorAnimationPreset> Bones { get; init; }

    public void Initialize() { }

    public void Spawn(string bone, Action? onComplete = null)
    {
        var preset = Bones.GetAnimationPreset(bone);
        var target = Object.Get<IItem>().GetBoneTransform(bone)!;
        // Ends a tween still running on the part, so that two do not work on one scale.
        target.StopTweens();
        _poolService.PlayOnce(preset.AnimationPreset.Vfx, preset.VFXSpawnPoint ?? target);
        // Growth begins from whatever scale the part has now.
        var growth = target.ScaleTo(preset.AnimationPreset.EndScale, preset.AnimationPreset.ScaleDuration).With(preset.AnimationPreset.ScaleEase);
        if (onComplete != null) growth.OnComplete(onComplete);
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
