/*
 * Scales one named part of the item to its preset's scale and plays the preset's effect alongside.
 * The preset comes from Bones, which throws for a part it does not list.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>Parts of the item vanish one by one, as a bale that is eaten.</summary>
internal sealed class ItemBoneDespawnableItemBehavior : Component, IBoneDespawnableItemBehavior
{
    private IPoolService _poolService = null!;

    public required ItemBehaviorBoneSelector<DespawnableItemBehaviorAnimationPreset> Bones { get; init; }

    public void Initialize() { }

    public void Despawn(string bone, Action? onComplete = null)
    {
        var preset = Bones.GetAnimationPreset(bone);
        var target = Object.Get<IItem>().GetBoneTransform(bone)!;
        // An earlier tween on this part would otherwise go on pulling at the same scale.
        target.StopTweens();
        // Without a spawn point of its own, the effect plays at the part.
        _poolService.PlayOnce(preset.AnimationPreset.Vfx, preset.VFXSpawnPoint ?? target);
        var end = target.ScaleTo(preset.AnimationPreset.Scale, preset.AnimationPreset.ScaleDuration).With(preset.AnimationPreset.ScaleEase);
        if (onComplete != null) end.OnComplete(onComplete);
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
