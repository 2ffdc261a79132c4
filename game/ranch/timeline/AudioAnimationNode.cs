namespace GameCore.Gameplay.Interactable;

/// <summary>One of some sounds in a timeline, heard from the step itself unless a point is given.</summary>
public sealed record AudioAnimationNode(AudioDataList Audio, SceneObject? SpawnPoint = null);
