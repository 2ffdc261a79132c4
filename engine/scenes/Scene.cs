namespace Engine;

/// <summary>A loaded scene: its objects and the container with the services that live as long as they do.</summary>
public sealed class Scene(string name, int id, SceneObject root, Container container)
{
    public string Name => name;

    /// <summary>Each load has an identity of its own, even when the same scene comes again.</summary>
    public int Id => id;

    public SceneObject Root => root;
    public Container Container => container;
}
