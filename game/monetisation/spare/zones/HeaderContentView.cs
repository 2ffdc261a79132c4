/*
 * Fills the title and icon of a zone from a HeaderZoneOverrideConfig; any other config only logs a
 * warning and changes nothing.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>A title and its icon, as the content of a zone.</summary>
public sealed class HeaderContentView : Component, IPopupContentView
{
    public required HeaderZonePrefabLinks Links { get; init; }

    public void Initialize(ZoneOverrideConfig config)
    {
        if (config is HeaderZoneOverrideConfig header) Links.ApplyFromConfig(header.Title, header.Icon);
        else World.Log.Warning($"[HeaderContentView] Очікує HeaderZoneOverrideConfig, отримано '{config.GetType().Name}'. Пропускаємо.");
    }

    /// <summary>
    /// CustomPopupZone calls this before it destroys the content. The icon image may be missing,
    /// the title text may not.
    /// </summary>
    public void Clear()
    {
        Links.TitleText.Value = "";
        Links.IconImage?.Sprite = null;
    }
}
