using Content.Horses;
using Content.Places;
using Content.Scenes;
using Content.Screens;
using Content.Tables;

namespace Content.Missions;

/// <summary>
/// The story: every line of the table as a mission that can be played. What a mission concerns bears the name of its place in
/// the plan of the scene; what it pays for and what it clears away bear the name of the mission itself.
/// </summary>
public sealed class Story(Prices prices, GameResourcesConfig currencies)
{
    private const string BarnDoor = "ranch_barn_big_door_builder", BarnKey = "barnKey", HorseCorner = "horse_start_horse";

    private readonly Scenery[] _sceneries = [.. PlayedScene.All.Select(static scene => SceneryFile.Read(scene.File))];

    private (Mission Line, TaskObjective Mission)[] All => field ??=
        [.. MissionTable.All.Select(mission => (mission, Tell(mission)))];

    /// <summary>What can be played by now. After it the panel says that more is on its way.</summary>
    public TaskSequenceGroup Missions => field ??= new()
    {
        Sequences =
        [
            new() { Objectives = [.. All.TakeWhile(static one => !ToCome.All.Any(part => part.Includes(one.Line))).Select(static one => one.Mission)] },
            new() { Objectives = ToCome.All.Length > 0 ? [MoreToCome] : [] },
        ],
    };

    /// <summary>Also those that are still to come, for whatever opens with them.</summary>
    public TaskObjective this[string id] => Array.Find(All, one => one.Line.Id == id).Mission ?? throw new KeyNotFoundException($"There is no mission {id}.");

    private static TaskObjective MoreToCome => new BlockerTaskObjective
    {
        UniqueID = "more_to_come",
        Config = new() { Icon = Icon.Heart.Sprite, Description = "You have done so much! More is on its way." },
        UseCameraFocus = false,
        UseTaskHint = false,
    };

    private TaskObjective Tell(Mission mission)
    {
        var (objective, icon) = Plan(mission);
        return objective with
        {
            Scene = mission.Scene,
            Config = new() { Icon = PictureOf(mission) ?? icon.Sprite, Description = mission.Sentence },
            UseCameraFocus = mission.HasCameraHint,
            UseTutorial = mission.Lessons.Length > 0,
            Tutorials = [.. mission.Lessons.SelectMany(Lessons.Find)],
        };
    }

    private (TaskObjective, Icon) Plan(Mission mission)
    {
        var (id, amount, place) = (mission.Id, mission.Amount, SpotOf(mission)?.Place.Name ?? mission.Name);
        return mission.Kind switch
        {
            "BreakItems" => (new BreakItemsObjective { UniqueID = id, BreakableGroupData = new(id), Amount = amount }, Icon.Break),
            "SpendArea" => (new SpendAreaObjective { UniqueID = id, SpendAreaDatas = [prices[mission]] }, Icon.Pay),
            "TransferItem out" => (Carry(mission, TransferType.Output), Icon.Carry),
            "TransferItem in" => (Carry(mission, TransferType.Input), Icon.Carry),
            "Interact" => (new InteractObjective { UniqueID = id, InteractAreaID = place, Amount = amount }, Icon.Serve),
            "InteractableArea" => (new InteractableAreaObjective { UniqueID = id, InteractableAreaID = place, Amount = amount }, Icon.Find),
            "DiscoverZone" => (new DiscoverZoneObjective { UniqueID = id, DiscoveryZoneID = place, Amount = amount }, Icon.Find),
            "LoadLevel" => (new LoadLevelObjective { UniqueID = id, LoadScene = mission.Target }, Icon.Find),
            "PurchaseHorse" => (new PurchaseHorseObjective { UniqueID = id, PurchaseSpotID = place, Amount = amount }, Icon.Ride),
            "BarnWaterPump" => (new BarnWaterPompObjective { UniqueID = id, TrackedKeys = [place], Amount = amount }, Icon.Water),
            "WaterTheHorse" => (new ToWaterTheHorseObjective { UniqueID = id, TrackedKeys = [place], Amount = amount }, Icon.Water),
            "HorseJumpOrder" => (new HorseJumpOrderObjective
            {
                UniqueID = id,
                Obstacles = [.. HorseYard.Fences(_sceneries.First(scenery => scenery.Name.Equals(mission.Scene, StringComparison.OrdinalIgnoreCase)))],
                StarVFX = HorseEffects.Star, CollectStarVFX = HorseEffects.Caught,
            }, Icon.Ride),
            "WaterPump" => (new WaterPumpObjective { UniqueID = id, WaterPumpID = place, Amount = amount }, Icon.Water),
            "BreedHorse" => (new BreedHorseObjective { UniqueID = id, BreedInteractableAreaID = place, Amount = amount }, Icon.Heart),
            "GrowHorse" => (new GrowHorseObjective { UniqueID = id, GrowInteractableAreaID = place, Amount = amount }, Icon.Heart),
            "FeedHorse" => (new FeedHorseObjective { UniqueID = id, FeedInteractableAreaID = place, Amount = amount }, Icon.Feed),
            "CollectResource" => (new CollectResourceObjective { UniqueID = id, Currency = Find(CurrencyType.Money), Amount = amount }, Icon.Pay),
            "ConvertResource" => (new ConvertResourceObjective
            {
                UniqueID = id,
                ConverterID = place,
                Currency = Find(CurrencyType.Wood),
                Amount = amount,
            }, Icon.Carry),
            "TakeUpResource" when id.Contains(BarnKey) => (new TakeUpResourcePlacementObjective
            {
                UniqueID = id, Currency = Find(CurrencyType.KeyBarn), Amount = amount, BuildPlacementID = BarnDoor,
            }, Icon.Find),
            "TakeUpResource" => (new TakeUpResourcePlacementObjective { UniqueID = id, Currency = Find(CurrencyType.Plank), Amount = amount }, Icon.Find),
            "SearchResource" => (new SearchResourcePlacementObjective
            {
                UniqueID = id, ResourcePlacementID = place, ResourceType = CurrencyType.KeyBarn, RequiredAmount = amount, BuildPlacementID = BarnDoor,
            }, Icon.Find),
            var other => throw new FormatException($"missions.tsv, {id}: there is no mission of the kind {other}."),
        };
    }

    /// <summary>What the player sees on the spot, or holds in his hand there.</summary>
    private Sprite? PictureOf(Mission mission) => SpotOf(mission) switch
    {
        _ when mission.Kind == "BreakItems" => Axes.Of(0),
        _ when mission.Kind == "PurchaseHorse" => Icon.Horse.Sprite,
        { Kind: "pay" } spot => Emblem.Of(spot.Place),
        { Kind: "take" or "drop" } spot => Wares.PictureOf(spot.What),
        _ => null,
    };

    private TransferItemObjective Carry(Mission mission, TransferType type) => new()
    {
        UniqueID = mission.Id, TransferType = type, Filter = new(new ItemData { UniqueID = SpotOf(mission)?.What ?? mission.Name }), Amount = mission.Amount,
        CompleteConditions = mission.Target.Contains("done, too")
            ? [new HorsePurchaseSpotActivatedObjectiveCondition { PurchaseSpotID = HorseCorner, Amount = 1 }]
            : [],
    };

    private CurrencyData Find(CurrencyType currency) => currencies.GetResourceData(currency)!;

    /// <summary>The area in which it happens, if the plan has one.</summary>
    private Mark? SpotOf(Mission mission) => _sceneries.SelectMany(scenery => scenery.Marks).FirstOrDefault(mark => mark.Missions.Contains(mission));
}
