/*
 * Lets one named part of an item appear, with optional callback.
 */
namespace GameModules.InteractableSystem.Stacking;

internal interface IBoneSpawnableItemBehavior : IItemBehavior
{
    void Spawn(string bone, Action? onComplete = null);
}
