namespace Pooling;

/// <summary>
/// Hands out copies of templates and takes them back, so that things which come and go cost nothing. Pools and all their
/// copies live in the scene and end with it.
/// </summary>
public interface IPoolService
{
    /// <summary>Makes the pools that are set up beforehand, as far as they are missing.</summary>
    void Initialize();

    SceneObject Spawn(Template template, SceneObject? parent = null);

    /// <summary>Place and rotation are those in the world.</summary>
    SceneObject Spawn(Template template, Vector3 position, Quaternion rotation, SceneObject? parent = null);

    /// <summary>Gives the copy's component of that kind.</summary>
    T Spawn<T>(Template template, SceneObject? parent = null) where T : class => Spawn(template, parent).Get<T>();

    T Spawn<T>(Template template, Vector3 position, Quaternion rotation, SceneObject? parent = null) where T : class =>
        Spawn(template, position, rotation, parent).Get<T>();

    SceneObject SpawnAndDespawnInTime(Template template, float timeToDespawn, Vector3 position, Quaternion rotation, SceneObject? parent = null)
    {
        var copy = Spawn(template, position, rotation, parent);
        Despawn(copy, timeToDespawn);
        return copy;
    }

    T SpawnAndDespawnInTime<T>(Template template, float timeToDespawn, Vector3 position, Quaternion rotation, SceneObject? parent = null) where T : class =>
        SpawnAndDespawnInTime(template, timeToDespawn, position, rotation, parent).Get<T>();

    /// <summary>Takes a copy back, at once or after some seconds of game time.</summary>
    void Despawn(SceneObject copy, float delay = 0);

    void Despawn(Component copy, float delay = 0) => Despawn(copy.Object, delay);

    bool HasItemsToSpawn(Template template);
}
