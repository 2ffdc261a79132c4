/*
 * Says whether the rider is interacting; a field left unset reads Default.
 */
namespace GameCore.Gameplay;

public enum PlayerInteractionState { Default = 0, Interacting = 1 }
