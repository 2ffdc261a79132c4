namespace KestrumTemplates.RvPlacements;

public enum DecorationMode { Off = 0, Sprite = 1, Prefab = 2 }

public enum DecorationLayer { Foreground = 0, Background = 1 }

/// <summary>The ornament that an author has chosen for a zone. It is only kept: no window shows one.</summary>
public sealed record ZoneDecorationConfig(string PresetName = "", DecorationMode Mode = DecorationMode.Off, DecorationLayer Layer = DecorationLayer.Foreground)
{
    public bool IsActive => Mode != DecorationMode.Off;
}

public sealed record DecorationPreset(string Name, DecorationMode Mode = DecorationMode.Sprite, DecorationLayer Layer = DecorationLayer.Foreground)
{
    public Sprite? Sprite { get; init; }
    public Template? Prefab { get; init; }
}

/// <summary>The ornaments of one kind of zone, by name.</summary>
public sealed record ZoneDecorationsLibrary(IReadOnlyList<DecorationPreset> Presets)
{
    public DecorationPreset? GetPreset(string name) => name == "" ? null : Presets.FirstOrDefault(preset => preset.Name == name);
}
