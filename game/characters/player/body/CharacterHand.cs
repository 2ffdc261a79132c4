namespace GameCore.Gameplay;

/// <summary>Where a hand holds things.</summary>
public sealed record CharacterHand(Limb Hand, SceneObject Bone);
