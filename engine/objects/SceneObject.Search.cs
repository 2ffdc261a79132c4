using System.Diagnostics.CodeAnalysis;

namespace Engine;

// Searches find inactive things too, in the order of the tree: the object itself first, then each child with all below it.
public sealed partial class SceneObject
{
    /// <summary>The first component of a kind on this object.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found) return found;
        return null;
    }

    public bool Has<T>([NotNullWhen(true)] out T? found) where T : class => (found = Find<T>()) != null;

    /// <summary>The first component of a kind here or below. That there is one is taken for granted.</summary>
    public T Get<T>() where T : class => FindBelow<T>() ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}.");

    public T? FindBelow<T>() where T : class
    {
        if (Find<T>() is { } own) return own;
        foreach (var child in _children)
            if (child.FindBelow<T>() is { } found) return found;
        return null;
    }

    public T? FindAbove<T>() where T : class => Find<T>() ?? Parent?.FindAbove<T>();

    /// <summary>Whether it is that object, or hangs below it.</summary>
    public bool IsPartOf(SceneObject whole)
    {
        var one = this;
        while (one != null && one != whole) one = one.Parent;
        return one != null;
    }

    public void FindAll<T>(List<T> found) where T : class
    {
        foreach (var component in _components)
            if (component is T one) found.Add(one);
        foreach (var child in _children) child.FindAll(found);
    }

    public List<T> All<T>() where T : class
    {
        List<T> found = [];
        FindAll(found);
        return found;
    }

    /// <summary>The first object below with this name.</summary>
    public SceneObject? Child(string name)
    {
        foreach (var child in _children)
        {
            if (child.Name == name) return child;
            if (child.Child(name) is { } found) return found;
        }
        return null;
    }

    internal object? Find(Type type)
    {
        foreach (var component in _components)
            if (type.IsInstanceOfType(component)) return component;
        foreach (var child in _children)
            if (child.Find(type) is { } found) return found;
        return null;
    }

    internal void FindAllInUse<T>(List<T> found) where T : class
    {
        if (IsStored) return;
        foreach (var component in _components)
            if (component is T one) found.Add(one);
        foreach (var child in _children) child.FindAllInUse(found);
    }
}
