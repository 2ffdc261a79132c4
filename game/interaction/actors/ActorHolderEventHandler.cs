/*
 * Shape of the IActorHolder events: the holder, then slot and actor.
 */
namespace GameModules.InteractableSystem;

public delegate void ActorHolderEventHandler(IActorHolder sender, ActorHolderEventArgs args);
