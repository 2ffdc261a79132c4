namespace GameCore.Gameplay.AI.Visual.Core;

/// <param name="Scale">The size of the whole horse.</param>
public readonly record struct StageProperties(Vector3 Scale);
