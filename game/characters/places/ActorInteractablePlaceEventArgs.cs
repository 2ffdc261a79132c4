/*
 * Tells a place's listeners which queue and slot an event concerns, and which actor, if any.
 */
namespace GameCore.Gameplay.Interactable;

public readonly record struct ActorInteractablePlaceEventArgs(IActorHolder Holder, IActorSlot Slot, IActor? Actor);
