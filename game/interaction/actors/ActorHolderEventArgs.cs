namespace GameModules.InteractableSystem;

public sealed record ActorHolderEventArgs(IActorSlot Slot, IActor? Actor);
