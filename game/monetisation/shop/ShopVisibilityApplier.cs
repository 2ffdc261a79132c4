/*
 * Goes through the configuration and the built tree side by side, switches each unit by its own
 * NeedSpawn answer, and then shows or hides the group and its header to match.
 */
namespace GameCore.UI.Shop;

/// <summary>Shows the units that are on sale now, and of the groups those that have one.</summary>
internal static class ShopVisibilityApplier
{
    public static void Apply(ShopSpawnConfig? config, ShopRuntimeTree? tree)
    {
        if (config == null) throw new InvalidOperationException("ShopSpawnConfig is null.");
        if (tree == null) throw new InvalidOperationException("ShopRuntimeTree is null.");
        // Pairs by position, so the tree must have been built from this configuration.
        foreach (var (groupConfig, group) in config.Groups.Zip(tree.Groups)) Apply(groupConfig, group);
    }

    private static void Apply(GroupConfig config, GroupRuntime group)
    {
        foreach (var unitConfig in config.Units)
            if (group.UnitsByKey.TryGetValue(unitConfig.UnitKey, out var unit)) unit.SetShown(unit.NeedSpawn(unitConfig));
        // Asked after the loop, because it reads the state that the loop has just set.
        var isShown = group.Group.HasActiveUnit;
        group.Group.Object.Active = isShown;
        group.Header?.Object.Active = isShown;
    }
}
