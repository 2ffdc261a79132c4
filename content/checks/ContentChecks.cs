using Content.Yard;

namespace Content.Checks;

/// <summary>Everything that is checked about the content. Each area adds what the compiler cannot see in its own.</summary>
public static class ContentChecks
{
    public static ContentCheck[] All { get; } =
    [
        new("test yard", SceneCheck.Of(studio => new YardScene(studio))),
        new("places and helpers", PlaceChecks.Run),
        new("prices and earnings", EconomyChecks.Run),
        new("presets", PresetsCheck.Run),
        new("products", ProductChecks.Run),
        new("scenery", SceneryCheck.Run),
        new("played scenes", PlayedScenesCheck.Run),
        new("foals", FoalChecks.Run),
        new("icons", IconChecks.Run),
        new("cues", CueChecks.Run),
        new("missions", MissionChecks.Run),
    ];
}
