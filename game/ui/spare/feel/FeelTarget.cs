namespace GameCore.Feel;

public sealed record FeelTarget(string Key, SceneObject Transform);
