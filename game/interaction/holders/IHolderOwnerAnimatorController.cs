/*
 * Switches a carrying animation on or off by a flag.
 */
namespace GameModules.InteractableSystem.Stacking;

public interface IHolderOwnerAnimatorController
{
    void PlayCarryingAnimation(bool isCarrying);
}
