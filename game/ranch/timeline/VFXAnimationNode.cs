namespace GameCore.Gameplay.Interactable;

/// <summary>An effect in a timeline. It goes back to its pool after so many seconds.</summary>
public sealed record VFXAnimationNode(SceneObject SpawnPoint, Template VFX, float Lifetime = 5);
