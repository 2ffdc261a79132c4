/*
 * Gives access to the liquid holder of whatever contains one.
 */
namespace GameModules.InteractableSystem.Stacking;

public interface ILiquidHolderOwner
{
    ILiquidHolder LiquidHolder { get; }
}
