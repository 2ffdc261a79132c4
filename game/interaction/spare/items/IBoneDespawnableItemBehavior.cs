namespace GameModules.InteractableSystem.Stacking;

public interface IBoneDespawnableItemBehavior : IItemBehavior
{
    void Despawn(string bone, Action? onComplete = null);
}
