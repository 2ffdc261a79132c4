namespace Engine;

/// <summary>How a scene comes into being.</summary>
public abstract class ScenePlan(string name)
{
    public string Name => name;

    /// <summary>The slow part, on another thread: reads files and makes meshes, ground and ways. Touches nothing of the running game.</summary>
    public virtual void Prepare() { }

    /// <summary>Binds the services of the scene and hangs its sleeping objects below the root, on the main thread.</summary>
    public abstract void Build(Container container, SceneObject root);
}
