namespace KestrumTemplates.RvPlacements;

/// <param name="Background">Without one the zone keeps its picture.</param>
public sealed record ZoneStylePreset(string Name, Color Tint, Sprite? Background = null);

/// <summary>The backgrounds of one kind of zone, by name.</summary>
public sealed record ZoneStylesLibrary(IReadOnlyList<ZoneStylePreset> Presets)
{
    public ZoneStylePreset? GetPreset(string name) => Presets.FirstOrDefault(preset => preset.Name == name);
}
