/*
 * Pairs a slot with the actor concerned, which may be null.
 */
namespace GameModules.InteractableSystem;

public readonly record struct ActorHolderEventArgs(IActorSlot Slot, IActor? Actor);
