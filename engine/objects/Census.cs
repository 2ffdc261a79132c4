namespace Engine;

/// <summary>Remembers where the components of a kind are, so that asking in every frame does not walk the whole tree each time.</summary>
internal sealed class Census(World world)
{
    private readonly Dictionary<Type, object> _kinds = [];

    /// <summary>A whole tree has come back, or a scene has ended that nobody should keep in memory.</summary>
    public void Forget() => _kinds.Clear();

    /// <summary>Whatever kind the new one is of has to be searched again.</summary>
    public void Welcome(Component component)
    {
        foreach (var kind in _kinds.Keys)
            if (kind.IsInstanceOfType(component)) _kinds.Remove(kind);
    }

    public T? Find<T>(Predicate<T>? where) where T : class
    {
        if (!_kinds.TryGetValue(typeof(T), out var known)) _kinds[typeof(T)] = known = world.Root.All<T>();
        foreach (var one in (List<T>)known)
            if (one is Component component && IsInUse(component.Object) && where?.Invoke(one) != false) return one;
        return null;
    }

    private bool IsInUse(SceneObject? one)
    {
        if (one is { IsActive: true }) return true; // what lies in a pool never is
        for (; one is { IsStored: false }; one = one.Parent)
            if (one == world.Root) return true;
        return false;
    }
}
