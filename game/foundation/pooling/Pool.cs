namespace Pooling;

/// <summary>All copies of one template in one scene. Those at hand lie in a store that is switched off, the oldest first.</summary>
internal sealed class Pool
{
    private readonly PoolConfiguration _configuration;
    private readonly SceneObject _home, _store;
    private readonly List<PooledCopy> _out = []; // the one that has been out longest comes first

    public Pool(PoolConfiguration configuration, SceneObject home)
    {
        (_configuration, _home) = (configuration, home);
        _store = home.Add(new SceneObject($"{configuration.Prefab.Name} Pool") { Active = false, IsStored = true });
        for (var i = 0; i < configuration.Preload; i++) Create();
    }

    /// <summary>It ends with its scene.</summary>
    public bool IsAlive => _store.IsAlive();

    public bool HasItems => _store.Children.Count > 0;

    public SceneObject Spawn()
    {
        if (!HasItems)
        {
            if (_configuration.Recycle && _out.Count > 0) Take(_out[0]);
            else Create();
        }
        var copy = _store.Children[0];
        var mark = copy.Get<PooledCopy>();
        (mark.HandOut, mark.IsGivenBack) = (mark.HandOut + 1, false);
        _out.Add(mark);
        copy.SetParent(_home);
        copy.Active = true;
        copy.Find<IPoolable>()?.OnSpawn();
        return copy;
    }

    public void Take(PooledCopy mark)
    {
        var copy = mark.Object;
        copy.Find<IPoolable>()?.OnDespawn();
        _out.Remove(mark);
        copy.SetParent(_store);
        (copy.LocalRotation, copy.LocalScale) = (Quaternion.Identity, Vector3.One);
        if (copy.Find<Rectangle>() is { } rectangle) rectangle.Position = default; // its layout goes on from the place it gave
        else copy.LocalPosition = default;
    }

    public void Forget(PooledCopy mark) => _out.Remove(mark);

    private void Create()
    {
        if (_configuration.Capacity > 0 && _out.Count + _store.Children.Count >= _configuration.Capacity)
            throw new InvalidOperationException("Capacity exceeded");
        var copy = _configuration.Prefab.Build();
        copy.Add(new PooledCopy(this));
        _store.Add(copy);
    }
}
