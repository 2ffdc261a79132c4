/*
 * Turns the rows of the mission table into the objectives that the task service plays. The plan of
 * each scene is read at construction, and the objectives are built once, on first use. For each
 * mission, Tell has ObjectiveOf choose the type by kind and then lays over it what all kinds
 * share: scene, sentence, picture, camera and lessons. SpotOf links a mission to its mark in the
 * plan, from which come the ids of places, the wares and most pictures. ProgressFloor uses the
 * same lookups to find the records of a mission.
 */
using Content.Art;
using Content.Films;
using Content.Horses;
using Content.Interface;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Missions;

/// <summary>
/// The story: every line of the table as a mission that can be played. What a mission concerns bears the name of its place in
/// the plan of the scene; what it pays for and what it clears away bear the name of the mission itself.
/// </summary>
public sealed class Story(World world, Studio studio, Prices prices, GameResourcesConfig currencies)
{
    /// <summary>The id of what is left to be wished for after all missions of the table.</summary>
    public const string Last = "farewell";

    private const float Look = 1.1f; // seconds: less than the way there and back, and one has only seen what lies between

    /// <summary>
    /// Many missions share a scene, and ToDictionary throws on a repeated key, hence Distinct. Each
    /// scene of the table has its entry here, so lookups by mission.Scene need no check.
    /// </summary>
    private readonly Dictionary<LevelEnum, Scenery> _sceneries =
        MissionTable.All.Select(mission => mission.Scene).Distinct().ToDictionary(scene => scene, scene => SceneryFile.Read(SceneryFile.NameOf(scene)));

    /// <summary>
    /// Built on first access and then kept, in the order of the table, so Missions and the indexer
    /// hand out the same objects. A bad row throws at that first access.
    /// </summary>
    private TaskObjective[] All => field ??= [.. MissionTable.All.Select(Tell)];

    /// <summary>
    /// Farewell has a sequence of its own after the table's. The group and Farewell are made anew
    /// on each call, the other objectives are not.
    /// </summary>
    public TaskSequenceGroup Missions => new() { Sequences = [new() { Objectives = [.. All] }, new() { Objectives = [Farewell] }] };

    /// <summary>
    /// Searches only the missions of the table: the id in Last is not among them and throws.
    /// </summary>
    public TaskObjective this[string id] => Array.Find(All, mission => mission.UniqueID == id) ?? throw new KeyNotFoundException($"There is no mission {id}.");

    /// <summary>Stays in the panel while the game goes on, which then rests.</summary>
    private TaskObjective Farewell => new FoalsOfEachRarityObjective
    {
        UniqueID = Last,
        Scene = $"{LevelEnum.Ranch}",
        BreedInteractableAreaID = PlaceOf(Array.Find(MissionTable.All, static mission => mission.Kind == MissionKind.BreedHorse)!),
        Config = new()
        {
            Icon = Icon.Heart.Sprite,
            Description = "Stay on! Raise a foal of each rarity in the ranch's foal pen.",
            IsNumbered = false,
            HasRarityMarks = true,
        },
        UseCameraFocus = false,
        UseTutorial = true,
        Tutorials = Lessons.Find(PartyComic.Name)!,
    };

    /// <summary>
    /// The copy made by "with" keeps the type that ObjectiveOf chose, and ProgressFloor relies on
    /// that when it looks for a HorseJumpOrderObjective. The icon is a function, so no picture is
    /// taken until somebody asks for it. Lessons are strung together in the row's order: one with
    /// two steps, such as tut_map_travel, adds two tutorials.
    /// </summary>
    private TaskObjective Tell(Mission mission) => ObjectiveOf(mission) with
    {
        Scene = mission.Scene.ToString(),
        Config = new() { MakeIcon = () => PictureOf(mission), Description = mission.Sentence },
        UseCameraFocus = mission.HasCameraHint,
        CameraFocusDuration = Look,
        UseTutorial = mission.Lessons.Length > 0,
        Tutorials = [.. mission.Lessons.SelectMany(name => Lessons.Named(name, mission.Line))],
    };

    private TaskObjective ObjectiveOf(Mission mission)
    {
        var id = mission.Id;
        var amount = mission.Amount;
        // Without a mark in the plan the mission's own name serves as the place, and nothing is
        // thrown. Where a mark is a must, PlaceOf is used instead.
        var place = SpotOf(mission)?.Place.Name ?? mission.Name;
        // A new kind needs a case here and, unless its look or its mark gives a picture, one in
        // PictureOf too. Interact and Repair share a type but not an id: a repair waits for the
        // breakdown at the place, not for the place itself.
        return mission.Kind switch
        {
            MissionKind.BreakItems => new BreakItemsObjective { UniqueID = id, BreakableGroupData = new(id), Amount = amount },
            MissionKind.SpendArea => new SpendAreaObjective { UniqueID = id, SpendAreaDatas = [prices[mission]] },
            MissionKind.TakeItems => Carry(mission, TransferType.Output),
            MissionKind.BringItems => Carry(mission, TransferType.Input),
            MissionKind.Interact => new InteractObjective { UniqueID = id, InteractAreaID = place, Amount = amount },
            MissionKind.Repair => new InteractObjective { UniqueID = id, InteractAreaID = Breakdown.IdOf(place), Amount = amount },
            MissionKind.InteractableArea => new InteractableAreaObjective { UniqueID = id, InteractableAreaID = place, Amount = amount },
            MissionKind.DiscoverZone => new DiscoverZoneObjective { UniqueID = id, DiscoveryZoneID = place, Amount = amount },
            MissionKind.LoadLevel => new LoadLevelObjective { UniqueID = id, LoadScene = $"{mission.Target<LevelEnum>()}" },
            MissionKind.PurchaseHorse => new PurchaseHorseObjective { UniqueID = id, PurchaseSpotID = place, Amount = amount },
            MissionKind.BarnWaterPump => new BarnWaterPompObjective { UniqueID = id, TrackedKeys = [place], Amount = amount },
            MissionKind.WaterTheHorse => new ToWaterTheHorseObjective { UniqueID = id, TrackedKeys = [place], Amount = amount },
            MissionKind.HorseJumpOrder => new HorseJumpOrderObjective
            {
                UniqueID = id,
                Obstacles = [.. HorseYard.Fences(_sceneries[mission.Scene])],
                StarVFX = HorseEffects.Star,
                CollectStarVFX = HorseEffects.Caught,
            },
            MissionKind.WaterPump => new WaterPumpObjective { UniqueID = id, WaterPumpID = place, Amount = amount },
            MissionKind.BreedHorse => new BreedHorseObjective { UniqueID = id, BreedInteractableAreaID = place, Amount = amount },
            MissionKind.GrowHorse => new GrowHorseObjective { UniqueID = id, GrowInteractableAreaID = place, Amount = amount },
            MissionKind.FeedHorse => new FeedHorseObjective { UniqueID = id, FeedInteractableAreaID = place, Amount = amount },
            MissionKind.CollectResource => new CollectResourceObjective { UniqueID = id, Currency = CurrencyOf(mission), Amount = amount },
            MissionKind.ConvertResource => new ConvertResourceObjective
            {
                UniqueID = id,
                ConverterID = place,
                Currency = CurrencyOf(mission),
                Amount = amount,
            },
            MissionKind.TakeUpResource => new TakeUpResourcePlacementObjective
            {
                UniqueID = id,
                Currency = CurrencyOf(mission),
                Amount = amount,
                BuildPlacementID = BuilderThatEnds(mission),
            },
            MissionKind.SearchResource => new SearchResourcePlacementObjective
            {
                UniqueID = id,
                ResourcePlacementID = place,
                ResourceType = mission.Target<CurrencyType>(),
                RequiredAmount = amount,
                BuildPlacementID = BuilderThatEnds(mission),
            },
            var other => throw mission.Line.Wrong($"the story does not know how to tell a {other}"),
        };
    }

    /// <summary>What the player sees on the spot, or holds in his hand there.</summary>
    private Sprite PictureOf(Mission mission) => SpotOf(mission) switch
    {
        _ when mission.Look != "" => LookOf(mission),
        { Kind: MarkKind.Pay } spot => Emblem.Of(mission.Scene, spot),
        { Kind: MarkKind.Take or MarkKind.Drop } spot when WareRow.Find(spot.What) is { } ware => ware.Icon.Sprite,
        _ => PictureOf(mission.Kind),
    };

    /// <summary>Only things that look like this one count.</summary>
    private Sprite LookOf(Mission mission)
    {
        // Opened for this one picture and disposed when the method returns, after the photograph
        // is taken.
        using var empty = world.OpenStudio();
        return Photograph.Of(mission.Look, studio.Kit.Pieces[mission.Look], empty);
    }

    /// <summary>
    /// The last resort, for a mission with neither a look of its own nor a mark that offers a
    /// picture. A kind missing here throws only when its icon is asked for, later than one missing
    /// in ObjectiveOf.
    /// </summary>
    private static Sprite PictureOf(MissionKind kind) => kind switch
    {
        MissionKind.BreakItems => Axes.Of(0),
        MissionKind.SpendArea or MissionKind.CollectResource => Icon.Pay.Sprite,
        MissionKind.TakeItems or MissionKind.BringItems or MissionKind.ConvertResource => Icon.Carry.Sprite,
        MissionKind.Interact => Icon.Serve.Sprite,
        MissionKind.Repair => Icon.Tools.Sprite,
        MissionKind.InteractableArea or MissionKind.DiscoverZone or MissionKind.LoadLevel => Icon.Find.Sprite,
        MissionKind.TakeUpResource or MissionKind.SearchResource => Icon.Find.Sprite,
        MissionKind.PurchaseHorse => Icon.Horse.Sprite,
        MissionKind.HorseJumpOrder => Icon.Ride.Sprite,
        MissionKind.WaterPump or MissionKind.BarnWaterPump or MissionKind.WaterTheHorse => Icon.Water.Sprite,
        MissionKind.BreedHorse or MissionKind.GrowHorse => Icon.Heart.Sprite,
        MissionKind.FeedHorse => Icon.Feed.Sprite,
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, "It has no picture."),
    };

    /// <summary>
    /// Output is for taking and Input for bringing. Only bringing can count as liquid: water that
    /// is taken is still an item. RepairID is set only if the very next mission is a repair, which
    /// then must have a mark, or PlaceOf throws. TransferID stays null if the row names no target.
    /// </summary>
    private TransferItemObjective Carry(Mission mission, TransferType type) => new()
    {
        UniqueID = mission.Id,
        TransferType = type,
        Filter = new(new ItemData { UniqueID = SpotOf(mission)?.What ?? mission.Name }),
        Amount = mission.Amount,
        TransferItemType = type == TransferType.Input && IsPoured(mission) ? TransferItemType.Liquid : TransferItemType.Item,
        RepairID = type == TransferType.Output && MissionTable.After(mission) is { Kind: MissionKind.Repair } repair ? Breakdown.IdOf(PlaceOf(repair)) : null,
        TransferID = mission.Line.Has("target") ? Handover.IdOf(mission.Line["target"], type) : null,
        CompleteConditions = mission.AlsoEndsWith != ""
            ? [new HorsePurchaseSpotActivatedObjectiveCondition { PurchaseSpotID = mission.AlsoEndsWith, Amount = 1 }]
            : [],
    };

    /// <summary>
    /// False also without a mark or with an unknown ware, so Carry then counts items.
    /// </summary>
    private bool IsPoured(Mission mission) => SpotOf(mission) is { } spot && WareRow.Find(spot.What)?.Form == WareForm.Water;

    /// <summary>
    /// The row's target must be a currency that the config knows.
    /// </summary>
    private CurrencyData CurrencyOf(Mission mission) => currencies.GetResourceData(mission.Target<CurrencyType>())!;

    /// <summary>
    /// AlsoEndsWith names a place here, but a horse purchase spot in Carry. The key takes the scene
    /// of the place found, not that of the mission. No such place gives an empty id.
    /// </summary>
    private static string BuilderThatEnds(Mission mission) =>
        Array.Find(PlaceRow.All, place => place.Name == mission.AlsoEndsWith) is { } place ? RecordKeys.Builder(place.Scene, place.Name) : "";

    /// <summary>
    /// Strict, because ProgressFloor loads and saves records under this name, and a made-up one
    /// would miss them.
    /// </summary>
    internal string PlaceOf(Mission mission) => SpotOf(mission)?.Place.Name ?? throw mission.Line.Wrong("it has no spot in the plan");

    /// <summary>The area in which it happens, if the plan has one.</summary>
    internal Mark? SpotOf(Mission mission) => _sceneries[mission.Scene].Marks.Find(mark => mark.Missions.Contains(mission));
}
