/*
 * Replaces the content of a window's lower area by what the mode of its config asks for. Build
 * clears the area, hands over to one method for each mode, and then switches the area on and
 * reports its zone to the window. Those methods copy templates from the presets into the area and
 * return the object that holds the content. They return null through Skip, which logs the reason,
 * and Build then stops.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Fills the lower area of a window. What is missing is warned of and left out; the window is built all the same.</summary>
internal sealed class DownAreaBuilder(Container container, IUIResourceCellsContainersExtractor containersExtractor, Log log)
{
    /// <param name="window">Gets to know the zone that comes with the content.</param>
    public void Build(
        SceneObject area,
        DownAreaConfig config,
        DownAreaPresetsConfig presets,
        BriskoPurchasableProductData? productData = null,
        RvOfferWindow? window = null)
    {
        // Null leaves the area as it is, with its old content and its visibility.
        if (config.Mode == DownAreaMode.Null) return;
        // Children that carry a popup zone stay.
        foreach (var child in area.Children)
            if (child.Find<IPopupZone>() == null) child.Destroy();
        var content = config.Mode switch
        {
            DownAreaMode.Custom => config.CustomPrefab?.Copy(container, area) ?? Skip("Custom mode: CustomPrefab = null. Пропускаю."),
            DownAreaMode.ShowResources => BuildShowResources(area, config, presets.GetPreset<ShowResourcesPreset>(), productData),
            DownAreaMode.ShowStatBonus => BuildShowStatBonus(area, config, presets.GetPreset<StatBonusPreset>()),
            DownAreaMode.ShowHorseInfo => BuildShowHorseInfo(area, presets.GetPreset<HorseInfoPreset>()),
            DownAreaMode.ShowSimpleText => BuildShowSimpleText(area, config, presets.GetPreset<SimpleTextPreset>()),
            _ => throw new ArgumentOutOfRangeException(nameof(config), config.Mode, "There is no such lower area."),
        };
        // The old content is gone by now, but the area is not switched on.
        if (content == null) return;
        area.Active = true;
        if (content.Find<DownAreaZone>() is { } zone) window?.RegisterZone(zone);
    }

    /// <summary>
    /// All checks come before the first copy, so a skipped area holds nothing half built.
    /// </summary>
    private SceneObject? BuildShowResources(SceneObject area, DownAreaConfig config, ShowResourcesPreset? preset, PurchasableProductData? product)
    {
        if (preset == null) return Skip("ShowResources mode: ShowResourcesPreset = null. Пропускаю.");
        if (product == null) return Skip("ShowResources mode: ProductData = null. Задайте його в RvOfferPopupConfig.");
        // GetCellPrefab falls back to the first entry, so the list must not be empty.
        if (preset.CellPrefabsBySize.Count == 0) return Skip("ShowResources mode: жоден префаб ячейки не налаштований. Пропускаю.");
        // Without a container the cells go straight into the area, which is then itself the
        // content.
        var ground = preset.ResourcesContainerPrefab?.Copy(container, area) ?? area;
        var cells = ground.Add(Tree.Box().Named("Cells"));
        var items = containersExtractor.CollectAllContainers(product);
        foreach (var item in items) preset.GetCellPrefab(item.Size).Copy(container, cells).Get<UIBaseResourceCell>().Setup(item);
        // The multipliers are in the order of the cells, as the gaps are worked out from
        // neighbours.
        DownAreaLayout.Apply(cells, config.LayoutConfig, [.. items.Select(item => preset.GetMultiplier(item.Size))]);
        return ground;
    }

    private SceneObject? BuildShowStatBonus(SceneObject area, DownAreaConfig config, StatBonusPreset? preset)
    {
        if (preset == null) return Skip("ShowStatBonus mode: StatBonusPreset не знайдено в DownAreaPresetsConfig. Пропускаю.");
        if (config.StatBonuses.Count == 0) return Skip("ShowStatBonus mode: StatBonuses порожній. Пропускаю.");
        var ground = (config.ShowBackground ? preset.ContainerPrefab?.Copy(container, area) : null) ?? area;
        var cells = ground.Add(Tree.Box().Named("Cells"));
        foreach (var (statId, bonusText) in config.StatBonuses)
        {
            // An unknown stat costs only its own cell. If none is known, the empty box still
            // counts as content.
            if (preset.GetStat(statId) is not { } stat)
            {
                log.Warning($"[StatBonusPreset] Стат з id='{statId}' не знайдено.");
                continue;
            }
            var cell = preset.CellPrefab.Copy(container, cells);
            cell.LocalScale = config.CellScale;
            cell.Get<StatBonusCellView>().Setup(stat.Icon, stat.StatName, bonusText);
        }
        // Without multipliers there are no custom gaps, and the plain spacing holds even if
        // UseCustomSpacing is set.
        DownAreaLayout.Apply(cells, config.LayoutConfig, []);
        return ground;
    }

    /// <summary>
    /// Only copies the template; the texts are set through the Setup of its zone.
    /// </summary>
    private SceneObject? BuildShowHorseInfo(SceneObject area, HorseInfoPreset? preset) =>
        preset?.ContainerPrefab.Copy(container, area) ?? Skip("ShowHorseInfo mode: HorseInfoPreset не знайдено в DownAreaPresetsConfig. Пропускаю.");

    private SceneObject? BuildShowSimpleText(SceneObject area, DownAreaConfig config, SimpleTextPreset? preset)
    {
        if (preset == null) return Skip("ShowSimpleText mode: SimpleTextPreset не знайдено в DownAreaPresetsConfig. Пропускаю.");
        var zone = preset.ContainerPrefab.Copy(container, area).Get<SimpleTextDownAreaZone>();
        // A static text is set now and passes through the format that the template's zone has.
        // Otherwise only the format is set, and the text appears with a later SetText.
        if (config.TextMode == SimpleTextMode.Static) zone.SetText(config.StaticText);
        else zone.Format = config.Format;
        return zone.Object;
    }

    /// <summary>
    /// Returns a SceneObject that is always null, so that it can stand in for content in an
    /// expression.
    /// </summary>
    private SceneObject? Skip(string why)
    {
        log.Warning($"[DownAreaBuilder] {why}");
        return null;
    }
}
