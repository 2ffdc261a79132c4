namespace GameModules.BreakableSystem;

/// <summary>Knows everything within reach that can be worked on.</summary>
internal sealed class GrabItemDetector : StoredTriggerTBase<IInteractableItem>;
