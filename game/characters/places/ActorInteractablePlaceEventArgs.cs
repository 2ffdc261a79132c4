namespace GameCore.Gameplay.Interactable;

public sealed record ActorInteractablePlaceEventArgs(IActorHolder Holder, IActorSlot Slot, IActor? Actor);
