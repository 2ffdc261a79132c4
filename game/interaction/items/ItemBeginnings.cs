namespace GameModules.InteractableSystem.Stacking;

public static class ItemBeginnings
{
    /// <summary>Puts a new item straight into a holder, if that has room.</summary>
    public static IItem? SpawnInto(this IPoolService pool, IItemHolder holder, Template template)
    {
        if (holder.GetFirstOrDefaultFreeSlot() is not { } slot) return null;
        var item = pool.Spawn<IItem>(template, slot.Transform.Position, slot.Transform.Rotation, slot.Transform);
        item.Initialize();
        holder.Add(item);
        var isStillThere = slot.Item == item; // a machine may use it up at once
        if (isStillThere && item.TryGetItemBehavior<ISpawnableItemBehavior>(out var behavior)) behavior.Spawn();
        return item;
    }
}
