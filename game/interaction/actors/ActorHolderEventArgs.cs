namespace GameModules.InteractableSystem;

public sealed record ActorHolderEventArgs(IActorSlot Slot, IActor? Actor);

public delegate void ActorHolderEventHandler(IActorHolder sender, ActorHolderEventArgs args);
