using Content.Art;
using Content.Guests;
using Content.Sounds;

namespace Content.Scenes;

/// <summary>A scene while its parts are put up: what all of them need, and what the earlier ones leave for the later.</summary>
internal sealed record SceneInMaking(LevelEnum Level, Container Container, SceneObject Root, Countryside Country)
{
    public Scenery Scenery => Country.Scenery;

    public Kit Kit => Container.Get<Studio>().Kit;

    public GameSounds Sounds => Container.Get<GameSounds>();

    public GameResourcesConfig Currencies => Container.Get<GameResourcesConfig>();

    /// <summary>The groups that are cleared away hang below it, by the names of their missions.</summary>
    public SceneObject Breakables { get => field ?? throw TooEarly(nameof(Breakables)); set; }

    /// <summary>What places do to reach each other. It is done once all of them stand, with their builders.</summary>
    public List<Action> Links { get; } = [];

    /// <summary>One for all guests, on foot or on horseback, so that they share a pool.</summary>
    public Template Guest => field ??= GuestTemplate.Make(Kit, Sounds);

    /// <summary>Where guests come from. They wait for the scene to start.</summary>
    public List<AutoActorSpawn> Entrances { get; } = [];

    /// <summary>An object that stands and is turned as the plan says of a place.</summary>
    public SceneObject At(string place, SceneObject under) => Scenery.Place(place).AddTo(under);

    /// <summary>For a spot at which a mission may point: what stands there is meant.</summary>
    public Landmark Landmark(Place place) => new(() => Root.Get<SceneryStage>().Standing(place));

    private InvalidOperationException TooEarly(string what) => new($"{Level}: a part asks for {what} before the part that builds them.");
}
