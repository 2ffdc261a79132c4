namespace GameModules.InteractableSystem.Stacking;

internal static class ItemEnds
{
    /// <summary>Lets an item that belongs to no holder any more vanish, and gives it back.</summary>
    public static void Consume(this IPoolService pool, IItem item)
    {
        if (TryVanish(item)) return;
        item.Object.World.Log.Error("The item is missing a DespawnableItemBehavior.");
        pool.Despawn(item.Object);
    }

    /// <summary>
    /// Takes an item out of its holder at once, so that nobody else can take it, and gives it back when it has vanished from
    /// sight.
    /// </summary>
    public static void Consume(this IPoolService pool, IItem item, IItemHolder holder, bool withAnimation = true)
    {
        holder.Remove(item);
        if (!withAnimation || !TryVanish(item)) pool.Despawn(item.Object);
    }

    private static bool TryVanish(IItem item)
    {
        if (!item.TryGetItemBehavior<IDespawnableItemBehavior>(out var behavior)) return false;
        behavior.Despawn(PooledCopy.Of(item.Object).GiveBackNow);
        return true;
    }
}
