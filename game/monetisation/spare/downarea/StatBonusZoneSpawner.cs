namespace KestrumTemplates.RvPlacements;

/// <summary>Builds what the lower area of a window would show, on any other screen.</summary>
public sealed class StatBonusZoneSpawner : Component
{
    public required DownAreaPresetsConfig Presets { get; init; }
    public required SceneObject Area { get; init; }
    public required DownAreaConfig Config { get; init; }

    protected override void OnStarted() => Object.Container.Make<DownAreaBuilder>().Build(Area, Config, Presets);
}
