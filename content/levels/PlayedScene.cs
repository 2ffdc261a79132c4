using Content.Films;
using Content.Garden;
using Content.Missions;
using Content.Scenes;
using Content.Stables;

namespace Content.Levels;

/// <summary>The scenes that are played in, each as the list of its parts. The game, the story and the checks all take them from here.</summary>
internal sealed record PlayedScene(LevelEnum Level, params IReadOnlyList<IScenePart> Parts)
{
    /// <summary>What every scene begins with.</summary>
    private static readonly IScenePart[] Common =
    [
        new LandPart(),
        new ServicesPart(),
        new ScreensPart(),
        new BreakablesPart(),
        new HeapDwellersPart(),
        new PlacesPart(),
        new MissionsPart(),
        new BandPart(),
    ];

    public static readonly PlayedScene[] All =
    [
        new(LevelEnum.Ranch,
        [
            .. Common,
            Surroundings.Meadow,
            new HorsesPart { IsHome = true },
            new NeighboursPart(),
            new CloverOutdoorsPart(),
            new MarigoldPart(from: "way_in", "rounds_gate", "rounds_stands", "rounds_east", "rounds_wash", "rounds_barn", "rounds_spring"),
            new WalkingGuestsPart(),
            new RidingGuestsPart(),
            new BiscuitPart(),
            new MicePart("mice"),
            new PickupsPart(),
            FilmPart.Given("Ranch", static scene => new RanchFilm(scene.Kit, scene.Sounds)),
            new FilmPart(Story.Last, static scene => new FamilyFilm(scene)),
            new RiderPart(static scene => new RanchBootstrapper { AutoActorSpawns = scene.Entrances }),
        ]),
        new(LevelEnum.Forest,
        [
            .. Common,
            Surroundings.Forest,
            new CottagePart(),
            new HorsesPart(),
            new PickupsPart(),
            new RiderPart(static _ => new ForestBootstrapper()),
        ]),
        new(LevelEnum.Stables,
        [
            .. Common,
            Surroundings.Stables,
            new StablesPart(),
            new RiderPart(static _ => new StablesBootstrapper()),
        ]),
        new(LevelEnum.Garden,
        [
            .. Common,
            Surroundings.Garden,
            new HorsesPart(),
            new WalkingGuestsPart(),
            new RidingGuestsPart(),
            FilmPart.Given("Orchard", static scene => new OrchardFilm(scene.Kit, scene.Root.FindBelow<SceneryStage>()!)),
            new GardenFriendsPart(),
            new GardenParty(Surroundings.Garden.Light!),
            new RiderPart(static scene => new RanchBootstrapper { AutoActorSpawns = scene.Entrances }),
        ]),
    ];

    public string Name => Level.ToString();

    public string File => SceneryFile.NameOf(Level);
}
