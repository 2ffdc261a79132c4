namespace Pooling;

internal sealed class PoolService : IPoolService, IDisposable
{
    private readonly World _world;
    private readonly PoolConfiguration[] _configurations;
    private readonly Dictionary<Template, Pool> _pools = [];

    public PoolService(World world, PoolConfiguration[] configurations)
    {
        _world = world;
        _configurations = configurations;
        _world.Scenes.Unloaded += DropEndedPools;
    }

    public void Initialize()
    {
        if (_world.Scenes.Current == null) return; // there is no scene yet in which a copy could stand
        foreach (var configuration in _configurations) PoolOf(configuration.Prefab);
    }

    public SceneObject Spawn(Template template, SceneObject? parent = null)
    {
        var copy = PoolOf(template).Spawn();
        if (parent != null) parent.Add(copy);
        return copy;
    }

    public SceneObject Spawn(Template template, Vector3 position, Quaternion rotation, SceneObject? parent = null)
    {
        var copy = PoolOf(template).Spawn();
        if (parent != null) copy.SetParent(parent);
        copy.Place(position, rotation);
        return copy;
    }

    public void Despawn(SceneObject copy, float delay = 0) => PooledCopy.Of(copy).GiveBack(delay);

    public bool HasItemsToSpawn(Template template) => PoolOf(template).HasItems;

    public void Dispose() => _world.Scenes.Unloaded -= DropEndedPools;

    /// <summary>Scenes make some templates anew, so nobody would ask for their old pools again, and each would keep its whole scene.</summary>
    private void DropEndedPools(Scene scene)
    {
        foreach (var (template, pool) in _pools)
            if (!pool.IsAlive) _pools.Remove(template);
    }

    private Pool PoolOf(Template template)
    {
        if (_pools.TryGetValue(template, out var pool) && pool.IsAlive) return pool;
        return _pools[template] = new Pool(ConfigurationOf(template), _world.Scenes.Current?.Root ?? _world.Lasting);
    }

    private PoolConfiguration ConfigurationOf(Template template) =>
        Array.Find(_configurations, one => one.Prefab == template) ?? new PoolConfiguration { Prefab = template };
}
