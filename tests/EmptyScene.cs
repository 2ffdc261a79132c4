/// <summary>A place to be in, and nothing else.</summary>
internal sealed class EmptyScene(string name) : ScenePlan(name)
{
    public override void Build(Container container, SceneObject root) { }
}
