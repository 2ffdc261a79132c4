namespace GameCore.UI.Shop;

/// <summary>The list as it was built: one group for each of the configuration's, in their order.</summary>
internal sealed record ShopRuntimeTree(IReadOnlyList<GroupRuntime> Groups);

internal sealed record GroupRuntime(UIShopGroup Group, UIShopUnit? Header, OrderedDictionary<string, UIShopUnit> UnitsByKey);
