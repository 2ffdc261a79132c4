namespace GameCore.UI.Shop;

/// <summary>What the shop lists, from top to bottom.</summary>
public sealed class ShopSpawnConfig
{
    public required ShopUnitCatalog ShopUnitCatalog { get; init; }

    /// <summary>An object with a <see cref="UIShopGroup"/>.</summary>
    public required Template GroupPrefab { get; init; }

    /// <summary>For groups that name no header of their own.</summary>
    public string DefaultHeaderPrefabKey { get; init; } = "";

    public IReadOnlyList<GroupConfig> Groups { get; init; } = [];

    public IEnumerable<string> UnitKeys => ShopUnitCatalog.Keys;
}

public sealed record GroupConfig(params IReadOnlyList<UnitConfig> Units)
{
    public bool HasHeader { get; init; } = true;
    public string HeaderPrefabKey { get; init; } = "";

    /// <summary>With one, the shop can be opened at the header.</summary>
    public string HeaderUnitId { get; init; } = "";

    public string HeaderText { get; init; } = "";
}

/// <param name="UnitKey">Its key in the catalogue, and its id.</param>
/// <param name="NeedSpawn">Whether it may be shown at all.</param>
public sealed record UnitConfig(string UnitKey, bool NeedSpawn = true);
