/*
 * Offers a thing's scene object and whether it can be used now.
 */
namespace GameModules.BreakableSystem;

public interface IInteractableItem
{
    SceneObject Transform { get; }

    bool IsInteractable { get; }
}
