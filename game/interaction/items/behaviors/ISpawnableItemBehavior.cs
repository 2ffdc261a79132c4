/*
 * Lets an item play its appearance, with an optional callback at the end.
 */
namespace GameModules.InteractableSystem.Stacking;

public interface ISpawnableItemBehavior : IItemBehavior
{
    void Spawn(Action? onComplete = null);
}
