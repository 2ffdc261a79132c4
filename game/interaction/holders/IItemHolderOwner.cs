/*
 * Gives access to the item holder that an object has.
 */
namespace GameModules.InteractableSystem.Stacking;

public interface IItemHolderOwner
{
    IItemHolder ItemHolder { get; }
}
