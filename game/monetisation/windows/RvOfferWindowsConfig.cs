/*
 * Entries describe the windows, one per type in effect, while the presets and style libraries are
 * shared by all of them. The client walks GetDefinedTypes and looks each type up with Find.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>All windows that are built from data, and what they share.</summary>
public sealed record RvOfferWindowsConfig
{
    public IReadOnlyList<RvOfferPopupConfig> Entries { get; init; } = [];
    public DownAreaPresetsConfig DownAreaPresets { get; init; } = new();
    public BackgroundStylesLibrary BackgroundStylesLibrary { get; init; } = new([]);
    public ZoneStylesLibrary TextZoneStylesLibrary { get; init; } = new([]);
    public ZoneStylesLibrary DiscountZoneStylesLibrary { get; init; } = new([]);
    public ZoneDecorationsLibrary HeaderDecorationsLibrary { get; init; } = new([]);
    public ZoneDecorationsLibrary TextDecorationsLibrary { get; init; } = new([]);
    public ZoneDecorationsLibrary DiscountDecorationsLibrary { get; init; } = new([]);

    /// <summary>
    /// Except also drops duplicates: entries of types Green, Green and Unknown would give Green
    /// once, so a window is not built twice at the start.
    /// </summary>
    public IEnumerable<RvOfferWindowType> GetDefinedTypes() => Entries.Select(static entry => entry.WindowType).Except([RvOfferWindowType.Unknown]);

    /// <summary>Of several the last one counts.</summary>
    public RvOfferPopupConfig? Find(RvOfferWindowType windowType) => Entries.LastOrDefault(entry => entry.WindowType == windowType);
}
