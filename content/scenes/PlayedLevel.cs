/*
 * Puts up a playable level in two steps: Prepare makes the Countryside, and Build fills a
 * container and a root object from it. Build keeps a fixed order, since later parts take what
 * earlier ones leave: first the scenery, then the breakables, the places, the horses and the
 * people. The GameplayInstaller comes last, because it gathers the rider, the arrivals and a
 * bootstrapper that, on the ranch, needs the breakables and the used places.
 */
using Content.Art;
using Content.Missions;
using Content.Horses;
using Content.Places;
using Content.Screens;
using Content.Sounds;
using Content.Tables;
using Content.Templates;

namespace Content.Scenes;

/// <summary>A scene with its ground, its woods and its things, what can be cleared away there, and the rider.</summary>
public sealed class PlayedLevel(LevelEnum level, Studio studio) : ScenePlan(level.ToString())
{
    private Countryside? _country; // stays the same however often the scene is entered

    /// <summary>
    /// Has to run before Build, which takes the country as given. A second call keeps the first
    /// one. The name is lowered, so that Ranch asks for ranch.
    /// </summary>
    public override void Prepare() => _country ??= new(Name.ToLowerInvariant(), studio.Kit.Pieces);

    public override void Build(Container container, SceneObject root)
    {
        var (scenery, sounds) = (_country!.Scenery, container.Get<GameSounds>());
        var arrivals = Arrivals.Build(root, scenery);
        // Set at each Build, because the country is kept between entries while the sounds and the
        // currencies come from the container passed in.
        _country.Furnish = new Furnishings(studio.Kit.Pieces, container.Get<GameResourcesConfig>(), sounds).Furnish;
        container.BindExisting(_country);
        container.Get<World>().Views.Prepare(studio.Kit.Horses.Pictures);
        // BreakableStands and PaidPlaces put up their own things further down, so the stage leaves
        // those out.
        var stage = _country.Build(root, static thing => BreakableStands.IsBreakable(thing) || PaidPlaces.Include(thing));
        stage.Object.Add(new SceneryProgress(stage));
        new CameraControllerInstaller(CameraRig.At(new(scenery.Start.X, 0, scenery.Start.Y), studio.Kit.Effects["seeds"])).Install(container);
        foreach (var module in Modules.OfLevel) module.Install(container);
        new LevelScreensInstaller(root, isForest: level == LevelEnum.Forest).Install(container);

        var zone = root.AddChild("Breakables");
        // Has to come before RanchPeople, which looks in this zone for the boulder by its name.
        new BreakableStands(studio.Kit, sounds, container.Get<GameResourcesConfig>()).Build(scenery, zone);
        zone.Add(new AreaBlockerInitializer());
        container.BindExisting(zone.Add(new BreakableGroupInitializer { InitializerData = new($"{Name}:breakables") }).InitializerData);
        var places = root.AddChild("Places");
        // One object for both PaidPlaces and, on the ranch, the guests, who are served at these
        // places.
        var used = new UsedPlaces(
            places.AddChild("Used"),
            scenery,
            new(studio.Kit.Pieces),
            container.Get<GameResourcesConfig>().GetResourceData(CurrencyType.Money)!);
        Passages.Build(root.AddChild("Passages"), scenery, Name);
        new PaidPlaces(_country, container.Get<Prices>(), sounds, used, new(used, studio.Kit.People)).Build(places);
        container.Bind<HelperChoice>().Starting();
        root.Add(new TaskLoader { UniqueID = "story", SequenceGroup = container.Get<Story>().Missions });
        Surroundings.Build(root, level, scenery, sounds);
        var horses = HorseYard.Build(root.AddChild("Horses"), container, scenery, level == LevelEnum.Ranch ? [HorseYard.Hay(places)] : []);
        FoundHorses.Build(horses, container, scenery, zone);
        // The garden shares the ranch's bootstrapper but sets no spawns on it. A level without a
        // case of its own gets the forest's.
        new GameplayInstaller
        {
            Player = Rider.Template(studio.Kit, sounds),
            DemolitionTool = Axe.Template,
            SpawnPoints = arrivals,
            Bootstrapper = root.Add<Bootstrapper>(level switch
            {
                LevelEnum.Ranch => new RanchBootstrapper
                {
                    AutoActorSpawns = RanchPeople.Build(
                    root.AddChild("People"),
                    scenery,
                    used,
                    zone,
                    studio.Kit,
                    sounds)
                },
                LevelEnum.Garden => new RanchBootstrapper(),
                LevelEnum.Stables => new StablesBootstrapper(),
                _ => new ForestBootstrapper(),
            }),
        }.Install(container);
    }
}
