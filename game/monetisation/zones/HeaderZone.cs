/*
 * The header takes its colours from the window style, and its title and icon from the config, an
 * override or plain text. The last three share ApplyFromConfig, so an override with only a title
 * leaves the configured icon alone.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>A title and its icon. An empty title and a missing icon keep what is there.</summary>
public sealed record HeaderZonePrefabLinks(Text TitleText, Image? IconImage = null)
{
    public void ApplyFromConfig(string title, Sprite? icon)
    {
        if (title != "") TitleText.Value = title;
        if (icon != null && IconImage != null)
        {
            IconImage.Sprite = icon;
            // The template may have the icon switched off, so a given sprite also makes it
            // visible.
            IconImage.Object.Active = true;
        }
    }
}

public sealed class HeaderZone : BackgroundZoneBase, IConfigurableZone, ITextZone
{
    public required HeaderZonePrefabLinks PrefabLinks { get; init; }

    public override PopupZoneSlot Slot => PopupZoneSlot.Header;

    public void ApplyStandardConfig(HeaderZoneConfig config) => PrefabLinks.ApplyFromConfig(config.Title, config.Icon);

    public void ApplyOverride(ZoneOverrideConfig config)
    {
        if (config is HeaderZoneOverrideConfig header) PrefabLinks.ApplyFromConfig(header.Title, header.Icon);
        else WarnOfKind<HeaderZoneOverrideConfig>(config);
    }

    public void SetText(string text) => PrefabLinks.ApplyFromConfig(text, null);
}
