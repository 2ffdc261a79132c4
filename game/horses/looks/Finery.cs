namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Something pretty on a horse. Angles are degrees.</summary>
public readonly record struct Finery(Template Template, string Bone, Vector3 Position, Vector3 Rotation);
