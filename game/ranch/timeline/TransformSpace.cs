/*
 * Chooses world or local coordinates for a movement; World is the default.
 */
namespace GameCore.Gameplay.Interactable;

public enum TransformSpace { World = 0, Local = 1 }
