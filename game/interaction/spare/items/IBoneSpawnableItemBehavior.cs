namespace GameModules.InteractableSystem.Stacking;

public interface IBoneSpawnableItemBehavior : IItemBehavior
{
    void Spawn(string bone, Action? onComplete = null);
}
