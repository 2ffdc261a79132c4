namespace GameModules.BreakableSystem;

/// <summary>What each level lets the player break.</summary>
public sealed class BreakableItemRegistry(IReadOnlyDictionary<int, IReadOnlyList<BreakableItemData>> items)
{
    public IReadOnlyList<BreakableItemData>? this[int level] => items.GetValueOrDefault(level);
}
