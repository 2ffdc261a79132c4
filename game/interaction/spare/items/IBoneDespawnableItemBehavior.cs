/*
 * Lets one named part of an item vanish, with optional callback.
 */
namespace GameModules.InteractableSystem.Stacking;

internal interface IBoneDespawnableItemBehavior : IItemBehavior
{
    void Despawn(string bone, Action? onComplete = null);
}
