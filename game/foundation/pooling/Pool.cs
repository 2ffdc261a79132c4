namespace Pooling;

/// <summary>All copies of one template in one scene. Those at hand lie in a store that is switched off, the oldest first.</summary>
internal sealed class Pool
{
    private readonly PoolConfiguration _configuration;
    private readonly SceneObject _home, _store;
    private readonly List<PooledCopy> _out = []; // the one that has been out longest comes first

    public Pool(PoolConfiguration configuration, SceneObject home)
    {
        _configuration = configuration;
        _home = home;
        _store = home.Add(new SceneObject($"{configuration.Prefab.Name} Pool") { Active = false, IsStored = true });
        for (var i = 0; i < configuration.Preload; i++) Create();
    }

    /// <summary>It ends with its scene.</summary>
    public bool IsAlive => _store.IsAlive();

    public bool HasItems => _store.Children.Count > 0;

    private int Count => _out.Count + _store.Children.Count;

    private bool IsAtCapacity => _configuration.Capacity > 0 && Count >= _configuration.Capacity;

    public SceneObject Spawn()
    {
        if (!HasItems)
        {
            if (_configuration.Recycle && _out.Count > 0) Take(_out[0]);
            else Grow();
        }
        var copy = _store.Children[0];
        var mark = copy.Get<PooledCopy>();
        mark.Later.Stop();
        mark.IsGivenBack = false;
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
        copy.LocalRotation = Quaternion.Identity;
        copy.LocalScale = Vector3.One;
        if (copy.Find<Rectangle>() is { } rectangle) rectangle.Position = default; // its layout goes on from the place it gave
        else copy.LocalPosition = default;
    }

    public void Forget(PooledCopy mark) => _out.Remove(mark);

    /// <summary>By a third, so that the busiest moment so far makes enough for a busier one.</summary>
    private void Grow()
    {
        Create();
        for (var more = _out.Count / 3; more > 0 && !IsAtCapacity; more--) Create();
    }

    private void Create()
    {
        if (IsAtCapacity) throw new InvalidOperationException("Capacity exceeded");
        var copy = _configuration.Prefab.Build();
        copy.Add(new PooledCopy(this));
        _store.Add(copy);
        _store.MakeRoomFor(Count);
        _out.EnsureCapacity(Count);
    }
}
