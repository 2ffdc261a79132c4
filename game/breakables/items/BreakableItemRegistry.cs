namespace GameModules.BreakableSystem;

/// <summary>What each level lets the player break. Its pictures take a while, so a level is looked up when it is asked for.</summary>
public sealed class BreakableItemRegistry(Func<int, IReadOnlyList<BreakableItemData>> find)
{
    public IReadOnlyList<BreakableItemData> this[int level] => find(level);
}
