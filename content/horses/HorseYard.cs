using Content.Art;
using Content.Art.Pieces;
using Content.Interface;
using Content.Scenes;
using Content.Sounds;

namespace Content.Horses;

/// <summary>Where the player's horse is at home, where the first one is chosen, and the fences to ride over.</summary>
internal static class HorseYard
{
    /// <summary>The place at which the first horse is chosen.</summary>
    public const string FirstHorse = "horse_start_horse";

    private const float OneAfterTheOther = 0.35f;
    private static readonly Vector3 BesideArrival = new(3, 0, 1), BesideCorner = new(-4.6f, 0, -1.4f);

    /// <summary>Side by side behind the rail, with their heads over it.</summary>
    private static readonly Vector3[] Stands = [new(-1.45f, 0.06f, -0.05f), new(0, 0.06f, -0.05f), new(1.45f, 0.06f, -0.05f)];

    /// <param name="root">What all of it hangs below.</param>
    /// <param name="container">The scene's.</param>
    /// <param name="scenery">The plan of the scene.</param>
    /// <param name="openers">What has to happen before the first horse can be chosen.</param>
    public static SceneObject Build(SceneObject root, Container container, Scenery scenery, params IReadOnlyList<ICondition> openers)
    {
        var templates = container.Get<HorseTemplates>();
        var home = root.AddChild("Home", scenery.StartPosition + BesideArrival);
        var hub = root.Add(new MountHub
        {
            RidingHorseActorTemplate = templates.Riding,
            WorldHolder = home,
            Feel = root.Add(new HorseVfxFeel { Entries = [new(HorseEffects.Cheer, new(0, 1, 0))] }),
        });
        root.Add(new LastRide(hub));
        root.Add(new BackInSaddle(hub));
        if (scenery.Places.Find(place => place.Name == FirstHorse) is { } corner)
        {
            home.LocalPosition = corner.Position + BesideCorner;
            home.Yaw = 110;
            var spot = BuildSpot(root, corner, scenery.Mark(FirstHorse, MarkKind.Stand), container, openers);
            root.Add(new HorseWelcome(spot, hub, container.Get<Studio>().Kit.Effects));
            root.Add(new HorsePurchaseSpotInitializer());
        }
        foreach (var fence in FencesOf(scenery)) BuildFence(root, fence);
        return root;
    }

    /// <summary>The ids of all fences to ride over, in the order of the plan.</summary>
    public static IEnumerable<string> Fences(Scenery scenery) => FencesOf(scenery).Select(IdOf);

    private static HorsePurchaseSpot BuildSpot(SceneObject root, Place corner, Mark stand, Container container, IReadOnlyList<ICondition> openers)
    {
        var spot = root.AddChild(corner.Name, stand.Position); // guides lead to where one has to stand
        var seat = spot.AddChild("Stands", corner.Position - stand.Position).Off();
        var kit = container.Get<Studio>().Kit;
        var templates = container.Get<HorseTemplates>();
        var horses = container.Get<NamedHorses>().First;
        foreach (var (turn, (place, horse)) in Stands.Zip(horses).Index())
        {
            var room = seat.AddChild(horse.Name, place);
            room.Add(new Obstacle { Shape = Shape.Box(0.9f, 1.5f, 1.9f) });
            var arrival = room.AddChild("Arrival").With(new Heard("nicker"));
            kit.Effects["poof"].Build(arrival);
            arrival.Active = false;
            var shown = arrival.AddChild("Horse");
            shown.Yaw = 180 + place.X * 7;
            templates.AddFigure(shown);
            shown.Add(new ShownHorse(horse.StyleData));
            room.Add(new PoppingUp(arrival, shown, turn * OneAfterTheOther));
        }
        return spot.Add(new HorsePurchaseSpot
        {
            UniqueID = corner.Name,
            Horses = horses,
            ConditionExecutor = spot.Add(new ConditionExecutor { Conditions = openers }),
            InteractableAreaPurchase = Area.Add(spot, default, InteractionEntityType.Player, GroundSign.Stand, corner.Name, emblem: Icon.Horse.Sprite),
            InteractableAreaHolder = Area.Add(spot, default, InteractionEntityType.None),
            Seat = seat,
        });
    }

    /// <summary>A rider who heads across the fence within a few steps of it jumps.</summary>
    private static void BuildFence(SceneObject root, Thing fence)
    {
        var one = fence.AddTo(root, IdOf(fence));
        one.Add(new Trigger { Shape = Shape.Box(3.6f, 2, 5.4f) });
        one.Add(new PointerClearance(2)); // above its star
        one.Add(new RunUp(3.6f));
        one.Add(new JumpObstacle
        {
            UniqueID = one.Name,
            Height = 1.5f,
            HalfWidth = 1.4f,
            SafeLandingOffset = 2.3f,
            ForwardLeftMin = 1.2f,
            ForwardRightMin = 1.2f,
            BackwardLeftMin = 1.2f,
            BackwardRightMin = 1.2f,
            InteractableArea = one.Add(new InteractableArea
            {
                InteractionType = InteractionType.InteractWhenTriggered,
                InteractionEntityType = InteractionEntityType.RidingHorse,
            }),
        });
    }

    private static IEnumerable<Thing> FencesOf(Scenery scenery) => scenery.Things.Where(thing => PieceArt.Jumps.Contains(thing.Piece));

    private static string IdOf(Thing fence) => $"{fence.Place?.Name}_{fence.Piece}";
}
