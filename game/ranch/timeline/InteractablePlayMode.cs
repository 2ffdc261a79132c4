/*
 * Chooses whether a timeline entry restarts a loop or pauses it.
 */
namespace GameCore.Gameplay.Interactable;

public enum InteractablePlayMode { Play = 0, Stop = 1 }
