/*
 * Turns a config and the shared libraries into the look of one window. Construct applies the
 * config, builds the area at the bottom, colours the zones, fills the standard zones, then the
 * custom ones, and lets the strategy finish. The libraries have to be set before that, since a
 * window that is already built is not dressed again.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Dresses a new window as its config says. Later steps win over earlier ones, and a piece that is missing leaves out only its own.</summary>
internal sealed class PopupConstructor(DownAreaBuilder downAreaBuilder, Log log)
{
    /// <summary>
    /// Starts with the defaults of the config. SetLibraries replaces the whole, so styles from an
    /// earlier SetStylesLibrary are lost; the other way round, only the styles change.
    /// </summary>
    private RvOfferWindowsConfig _libraries = new();

    /// <summary>For all windows that are built from now on.</summary>
    public void SetLibraries(RvOfferWindowsConfig windowsConfig) => _libraries = windowsConfig;

    /// <summary>The colours of the windows alone.</summary>
    public void SetStylesLibrary(BackgroundStylesLibrary library) => _libraries = _libraries with { BackgroundStylesLibrary = library };

    public void Construct(RvOfferPopupConfig config, RvOfferWindow window)
    {
        window.ApplyConfig(config);
        // A window without such an area skips this step and still gets all the others.
        if (window.DownArea is { } area) downAreaBuilder.Build(area, config.DownAreaConfig, _libraries.DownAreaPresets, config.DownAreaProductData, window);
        ApplyZoneStyles(config.PopupStyle, window, _libraries.BackgroundStylesLibrary);
        ApplyStandardZones(config, window, _libraries);
        // Comes after the standard zones so that an override has the last word in its slot. A slot
        // without a configurable zone is passed over silently.
        foreach (var custom in config.CustomZones) window.GetZone<IConfigurableZone>(custom.Slot)?.ApplyOverride(custom);
        // Last, so that the strategy finds the zones styled and filled.
        config.HandlerStrategy.OnZonesBuilt(window);
    }

    private static void ApplyStandardZones(RvOfferPopupConfig config, RvOfferWindow window, RvOfferWindowsConfig libraries)
    {
        // The main zone is only switched on or off here; it takes no further config.
        Enable<MainPopupZone>(PopupZoneSlot.Main, config.BackgroundZone);
        Enable<HeaderZone>(PopupZoneSlot.Header, config.HeaderZone)?.ApplyStandardConfig(config.HeaderZone);
        Enable<TextZone>(PopupZoneSlot.Text, config.TextZone)?.ApplyStandardConfig(config.TextZone, libraries.TextZoneStylesLibrary);
        Enable<DiscountZone>(PopupZoneSlot.Discount, config.DiscountZone)?.ApplyStandardConfig(config.DiscountZone, libraries.DiscountZoneStylesLibrary);
        Enable<DownAreaHeaderZone>(PopupZoneSlot.DownAreaHeader, config.DownAreaHeaderZone)?.SetText(config.DownAreaHeaderZone.Text);

        // Gives the zone only if it is on.
        T? Enable<T>(PopupZoneSlot slot, StandardZoneConfig zoneConfig) where T : PopupZoneBase
        {
            // Null if the window has no such zone in this slot, and then nothing is switched.
            var zone = window.GetZone<T>(slot);
            zone?.Object.Active = zoneConfig.IsEnabled;
            // Null for a zone that is off makes the caller's ?. skip its config. A disabled
            // header, for example, is hidden and its title is not written.
            return zoneConfig.IsEnabled ? zone : null;
        }
    }

    private void ApplyZoneStyles(PopupStylePreset preset, RvOfferWindow window, BackgroundStylesLibrary library)
    {
        // Default keeps the colours that the window came with.
        if (preset == PopupStylePreset.Default) return;
        if (library.GetStyle(preset) is not { } style)
        {
            log.Warning($"[BackgroundStylesLibrary] Пресет ''{preset}'' не знайдено.");
            return;
        }
        // Goes through all slots there are, as a window need not have each of them; those without
        // a zone are skipped.
        foreach (var slot in Enum.GetValues<PopupZoneSlot>()) window.GetZone<IPopupZone>(slot)?.ApplyStyle(style);
    }
}
