/*
 * Pairs the name of a spawn point with its object, which may be null.
 */
namespace GameCore.Gameplay.SpawnPoints;

public sealed record PointEntry(string Id, SceneObject? Point);
