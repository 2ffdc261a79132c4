namespace GameModules.InteractableSystem.Stacking;

internal static class ItemEffects
{
    private const float Lifetime = 5;

    /// <summary>Brings an effect to a place, where it plays, and takes it back by itself.</summary>
    public static void PlayOnce(this IPoolService pool, Template? effect, SceneObject place)
    {
        if (effect != null) pool.SpawnAndDespawnInTime(effect, Lifetime, place.Position, place.Rotation);
    }
}
