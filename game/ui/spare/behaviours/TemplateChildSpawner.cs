/// <summary>Puts a copy of the same thing at each of its object's children, to fill a place quickly.</summary>
internal sealed class TemplateChildSpawner(Template template) : Component
{
    private readonly List<SceneObject> _spawned = [];

    public void SpawnAtChildren()
    {
        ClearSpawned();
        foreach (var child in Object.Children) _spawned.Add(template.Copy(Object.Container, child));
    }

    public void ClearSpawned()
    {
        foreach (var one in _spawned) one.Destroy();
        _spawned.Clear();
    }
}
