/*
 * An item tied to one hand, the right unless set otherwise.
 */
namespace GameModules.InteractableSystem.Stacking;

public sealed class Tool : Item, ITool
{
    public Limb Hand { get; init; } = Limb.RightHand;
}
