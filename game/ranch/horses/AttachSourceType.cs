/*
 * Selects which property of an AttachEntry supplies the template; ItemData is the default.
 */
namespace GameCore.Gameplay.Interactable;

public enum AttachSourceType { ItemData = 0, Prefab = 1 }
