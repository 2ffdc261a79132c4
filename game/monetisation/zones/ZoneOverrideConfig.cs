namespace KestrumTemplates.RvPlacements;

/// <summary>What one window has in a zone, whatever its style says.</summary>
public abstract record ZoneOverrideConfig(PopupZoneSlot Slot);

public sealed record BackgroundZoneOverrideConfig(PopupZoneSlot Slot, Sprite BackgroundSprite) : ZoneOverrideConfig(Slot);

public sealed record HeaderZoneOverrideConfig(string Title = "", Sprite? Icon = null) : ZoneOverrideConfig(PopupZoneSlot.Header);

/// <param name="ContentPrefab">An object with an <see cref="IPopupContentView"/>.</param>
internal sealed record CustomZoneOverrideConfig(PopupZoneSlot Slot, Template ContentPrefab) : ZoneOverrideConfig(Slot);
