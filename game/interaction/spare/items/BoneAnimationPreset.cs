namespace GameModules.InteractableSystem.Stacking;

/// <summary>How one part of an item comes or goes.</summary>
internal sealed record BoneAnimationPreset<T>(string Bone, T AnimationPreset, SceneObject? VFXSpawnPoint = null);
