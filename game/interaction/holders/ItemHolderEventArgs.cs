namespace GameModules.InteractableSystem.Stacking;

public sealed record ItemHolderEventArgs(IReadOnlyList<IItemSlot> Slots, IItem Item);
