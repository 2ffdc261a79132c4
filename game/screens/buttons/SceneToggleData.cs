namespace GameCore.UI;

/// <summary>A scene, and what its side of the button shows.</summary>
public readonly record struct SceneToggleData(string SceneName, SceneObject? LinkedObject);
