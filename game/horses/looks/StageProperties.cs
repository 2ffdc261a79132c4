namespace GameCore.Gameplay.AI.Visual.Core;

/// <param name="Scale">The size of the whole horse.</param>
/// <param name="Youth">How much of a foal's build it has: the big head, the long legs, the short body.</param>
public readonly record struct StageProperties(Vector3 Scale, float Youth);
