namespace GameModules.InteractableSystem.Stacking;

/// <summary>The list of slots holds for as long as the event is told.</summary>
public readonly record struct ItemHolderEventArgs(IReadOnlyList<IItemSlot> Slots, IItem Item);
