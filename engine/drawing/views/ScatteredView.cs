namespace Engine;

/// <summary>Thousands of the same that never move, such as the trees of a wood: they need no objects of their own.</summary>
public sealed class ScatteredView(Mesh mesh, Instance[] instances) : Component
{
    internal Instance[] Instances => instances;

    protected override void OnEnabled() => Group.Add(this);

    protected override void OnDisabled() => Group.Remove(this);

    private ViewGroup Group => World.Views.Group(mesh, ViewKind.Still);
}
