/*
 * Turns the configuration into objects: for each group it copies the group template, then the
 * header, then the units, and has the group initialise them. The resulting tree keeps the
 * configuration's order, on which ShopVisibilityApplier relies when it pairs the two.
 */
namespace GameCore.UI.Shop;

/// <summary>Builds the shop's list, once for a scene. Afterwards its parts are only switched on and off.</summary>
internal sealed class UIShopSpawnFactory(Container container, SceneObject content, ShopUnitCatalog catalog)
{
    public ShopRuntimeTree Build(ShopSpawnConfig config) => new([.. config.Groups.Select(group => SpawnGroup(config, group))]);

    private GroupRuntime SpawnGroup(ShopSpawnConfig config, GroupConfig groupConfig)
    {
        var group = config.GroupPrefab.Copy(container, content).Get<UIShopGroup>();
        var header = groupConfig.HasHeader ? SpawnHeader(config, groupConfig, group.Object) : null;
        OrderedDictionary<string, UIShopUnit> units = [];
        // Empty and repeated keys are passed over, so the keys "a", "", "a" give one unit.
        // NeedSpawn plays no part here: a unit that has it false is built too, and hidden later.
        foreach (var unit in groupConfig.Units)
            if (unit.UnitKey != "" && !units.ContainsKey(unit.UnitKey)) units.Add(unit.UnitKey, SpawnUnit(unit, group.UnitsParent));
        group.BindUnits([.. units.Values]);
        // A header of another type becomes null here, so the group does not animate or hide it; it
        // stays in the tree for ShopVisibilityApplier.
        group.BindHeader(header as UIShopHeader);
        // Runs over the bound units to initialise them and listen to them, so it must follow
        // BindUnits.
        group.Initialize();
        return new(group, header, units);
    }

    private UIShopUnit? SpawnHeader(ShopSpawnConfig config, GroupConfig groupConfig, SceneObject parent)
    {
        // The group's own key beats the default. If both are empty the group gets no header, even
        // with HasHeader set.
        var key = groupConfig.HeaderPrefabKey != "" ? groupConfig.HeaderPrefabKey : config.DefaultHeaderPrefabKey;
        if (key == "") return null;
        var header = catalog.Get(key).Copy(container, parent).Get<UIShopUnit>();
        // Puts the header ahead of whatever the copied group already contains.
        header.Object.SiblingIndex = 0;
        (header as IShopHeaderView)?.SetText(groupConfig.HeaderText);
        if (groupConfig.HeaderUnitId != "") header.Setup(groupConfig.HeaderUnitId);
        return header;
    }

    private UIShopUnit SpawnUnit(UnitConfig unitConfig, SceneObject parent)
    {
        var unit = catalog.Get(unitConfig.UnitKey).Copy(container, parent).Get<UIShopUnit>();
        unit.Setup(unitConfig.UnitKey);
        return unit;
    }
}
