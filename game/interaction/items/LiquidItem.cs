/*
 * Adds to an item the liquid holder that pouring and filling work on.
 */
namespace GameModules.InteractableSystem.Stacking;

public sealed class LiquidItem : Item, ILiquidItem
{
    public required ILiquidHolder LiquidHolder { get; init; }
}
