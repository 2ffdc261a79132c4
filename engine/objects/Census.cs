namespace Engine;

/// <summary>Remembers where the components of a kind are, so that asking in every frame does not walk the whole tree each time.</summary>
internal sealed class Census(World world)
{
    private readonly Dictionary<Type, object> _kinds = [];

    /// <summary>Something new has come into the world.</summary>
    public void Forget() => _kinds.Clear();

    public T? Find<T>(Predicate<T>? where) where T : class
    {
        if (!_kinds.TryGetValue(typeof(T), out var known)) _kinds[typeof(T)] = known = world.Root.All<T>();
        foreach (var one in (List<T>)known)
            if (one is Component component && IsInUse(component.Object) && where?.Invoke(one) != false) return one;
        return null;
    }

    private bool IsInUse(SceneObject? one)
    {
        for (; one is { IsStored: false }; one = one.Parent)
            if (one == world.Root) return true;
        return false;
    }
}
