/*
 * Tells whether a LoadLevelInteractionBehavior loads its scene or merely completes.
 */
namespace GameCore.Gameplay.Tasks;

public enum ActivityState { Active = 0, Inactive = 1 }
