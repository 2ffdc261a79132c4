namespace GameCore.Gameplay.Interactable;

internal static class ItemRemoval
{
    /// <summary>
    /// Takes an item out of its holder at once, so that nobody else can take it, and gives it back to the pool when it has
    /// vanished from sight.
    /// </summary>
    public static void Consume(this IPoolService poolService, IItem item, IItemHolder holder, bool withAnimation = true)
    {
        holder.Remove(item);
        if (withAnimation && item.TryGetItemBehavior<IDespawnableItemBehavior>(out var behavior)) behavior.Despawn(() => poolService.Despawn(item.Object));
        else poolService.Despawn(item.Object);
    }
}
