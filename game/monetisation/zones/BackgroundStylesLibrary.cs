namespace KestrumTemplates.RvPlacements;

/// <summary>The colours of a whole window. The default is what its template has.</summary>
public enum PopupStylePreset { Default = 0, Yellow = 1, Violet = 2, Purple = 3, LightBlue = 4, Green = 5 }

/// <param name="Sprite">Without one the zone keeps its picture.</param>
public sealed record PopupZoneAppearance(PopupZoneSlot Slot, Color Tint, Sprite? Sprite = null);

public sealed record PopupStyleDefinition(PopupStylePreset Preset, IReadOnlyList<PopupZoneAppearance> Zones)
{
    public PopupZoneAppearance? GetAppearance(PopupZoneSlot slot) => Zones.FirstOrDefault(zone => zone.Slot == slot);
}

public sealed record BackgroundStylesLibrary(IReadOnlyList<PopupStyleDefinition> Styles)
{
    public PopupStyleDefinition? GetStyle(PopupStylePreset preset) => Styles.FirstOrDefault(style => style.Preset == preset);
}
