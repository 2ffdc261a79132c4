namespace KestrumTemplates.RvPlacements;

/// <summary>The templates from which lower areas are built, one preset for each mode.</summary>
public sealed record DownAreaPresetsConfig(params IReadOnlyList<DownAreaPreset> Presets)
{
    public DownAreaPresetsConfig() : this([]) { }

    public T? GetPreset<T>() where T : DownAreaPreset => Presets.OfType<T>().FirstOrDefault();
}

public abstract record DownAreaPreset;

/// <param name="Prefab">An object with a <see cref="UIBaseResourceCell"/>.</param>
/// <param name="SpacingMultiplier">How much room it takes among its neighbours.</param>
public sealed record DownAreaCellSizeEntry(PurchasableItemContainerSize Size, Template Prefab, float SpacingMultiplier = 1);

public sealed record ShowResourcesPreset(IReadOnlyList<DownAreaCellSizeEntry> CellPrefabsBySize, Template? ResourcesContainerPrefab = null) : DownAreaPreset
{
    /// <summary>A size without a cell of its own gets the normal one, or else the first.</summary>
    public Template GetCellPrefab(PurchasableItemContainerSize size) =>
        (Find(size) ?? Find(PurchasableItemContainerSize.Normal) ?? CellPrefabsBySize[0]).Prefab;

    public float GetMultiplier(PurchasableItemContainerSize size) => Find(size)?.SpacingMultiplier ?? 1;

    private DownAreaCellSizeEntry? Find(PurchasableItemContainerSize size) => CellPrefabsBySize.FirstOrDefault(entry => entry.Size == size);
}

public sealed record StatEntry(string StatId, string StatName, Sprite? Icon);

/// <param name="CellPrefab">An object with a <see cref="StatBonusCellView"/>.</param>
public sealed record StatBonusPreset(IReadOnlyList<StatEntry> Stats, Template CellPrefab, Template? ContainerPrefab = null) : DownAreaPreset
{
    public StatEntry? GetStat(string statId) => Stats.FirstOrDefault(stat => stat.StatId == statId);

    public IEnumerable<string> GetStatIds() => Stats.Select(static stat => stat.StatId).Where(static id => id != "");
}

/// <param name="ContainerPrefab">An object with a <see cref="HorseInfoDownAreaZone"/>.</param>
public sealed record HorseInfoPreset(Template ContainerPrefab) : DownAreaPreset;

/// <param name="ContainerPrefab">An object with a <see cref="SimpleTextDownAreaZone"/>.</param>
public sealed record SimpleTextPreset(Template ContainerPrefab) : DownAreaPreset;
