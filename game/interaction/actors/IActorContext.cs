namespace GameModules.InteractableSystem;

/// <summary>What the factory of an actor tells it about its scene; each kind has its own.</summary>
public interface IActorContext;
