namespace GameModules.InteractableSystem.Stacking;

internal static class ItemEffects
{
    private const float Lifetime = 5;

    /// <summary>Plays an effect at a place, and takes it back by itself.</summary>
    public static void PlayOnce(this IPoolService pool, Template? effect, SceneObject place)
    {
        if (effect != null) pool.SpawnAndDespawnInTime<ParticleEmitter>(effect, Lifetime, place.Position, place.Rotation).Play();
    }
}
