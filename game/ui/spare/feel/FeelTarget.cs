/*
 * Pairs a key with the scene object that it stands for.
 */
namespace GameCore.Feel;

internal sealed record FeelTarget(string Key, SceneObject Transform);
