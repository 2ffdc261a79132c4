namespace GameModules.BreakableSystem;

/// <summary>Knows everything within reach that can be worked on.</summary>
public sealed class GrabItemDetector : StoredTriggerTBase<IInteractableItem>;
