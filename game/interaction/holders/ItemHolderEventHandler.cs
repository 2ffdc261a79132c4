/*
 * Signature for events of a holder, carrying the holder itself and the slots and item concerned.
 */
namespace GameModules.InteractableSystem.Stacking;

public delegate void ItemHolderEventHandler(IItemHolder sender, ItemHolderEventArgs args);
