namespace Pooling;

public sealed class PoolService(World world, PoolConfiguration[] configurations) : IPoolService
{
    private readonly Dictionary<Template, Pool> _pools = [];

    public void Initialize()
    {
        if (world.Scenes.Current == null) return; // there is no scene yet in which a copy could stand
        foreach (var configuration in configurations) PoolOf(configuration.Prefab);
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

    public void Despawn(SceneObject copy, float delay = 0)
    {
        if (copy.Find<PooledCopy>() is not { IsGivenBack: false } mark)
            throw new InvalidOperationException($"{copy.Path} is not out of any pool.");
        mark.IsGivenBack = true;
        if (delay > 0) world.Routines.Start(TakeLater(mark, delay));
        else Take(mark);
    }

    public bool HasItemsToSpawn(Template template) => PoolOf(template).HasItems;

    private static IEnumerator<Wait> TakeLater(PooledCopy mark, float delay)
    {
        var handOut = mark.HandOut;
        yield return Wait.Seconds(delay);
        if (mark.IsAlive() && mark.HandOut == handOut) Take(mark);
    }

    private static void Take(PooledCopy mark)
    {
        if (mark.Pool.IsAlive) mark.Pool.Take(mark);
        else mark.Object.Destroy(); // it hung on something that has outlived its scene
    }

    private Pool PoolOf(Template template)
    {
        if (_pools.TryGetValue(template, out var pool) && pool.IsAlive) return pool;
        var configuration = Array.Find(configurations, one => one.Prefab == template) ?? new PoolConfiguration { Prefab = template };
        return _pools[template] = new Pool(configuration, world.Scenes.Current?.Root ?? world.Lasting);
    }
}
