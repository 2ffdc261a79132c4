/*
 * Carries a piece and its collector's kind, or None on arrival.
 */
namespace GameModules.GameResources;

public delegate void ItemHolderEventHandler(IResourceItem sender, InteractionEntityType args);
