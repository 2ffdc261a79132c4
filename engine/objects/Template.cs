using System.Numerics;

namespace Engine;

/// <summary>A recipe that builds an object with its components and children. Copies are made through a container.</summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    public string Name => name;

    /// <summary>A copy that still sleeps, below an object or on its own.</summary>
    public SceneObject Build(SceneObject? under = null)
    {
        var copy = new SceneObject(name);
        build(copy);
        copy.HangAsleep(under);
        return copy;
    }

    /// <summary>A copy that is injected and awake.</summary>
    public SceneObject Copy(Container container, SceneObject under, Vector3 position = default, Quaternion? rotation = null)
    {
        var copy = Build(under);
        copy.LocalPosition = position;
        copy.LocalRotation = rotation ?? Quaternion.Identity;
        copy.Enter(container);
        return copy;
    }

    public override string ToString() => name;
}
