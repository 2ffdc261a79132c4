/*
 * Builds the inside of the stables: the hall with its roof, the free and paid boxes, Clover's box,
 * the income pile and the back door. Build hands the box containers to one spot manager, and the
 * income calculator works from that manager. Only when the task service contains the mission that
 * gives the door to this scene does it also add the welcome gift and the offer at Clover's box; a
 * horse joining there starts the homecoming.
 */
using Content.Horses;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Stables;

/// <summary>The life in the stables: the boxes with their horses, what they earn, and Clover's coming home.</summary>
internal sealed class StablesPart : IScenePart
{
    private const string Hall = "stable_hall", FreeBoxes = "spot_1", PaidBoxes = "spot_2", CloversBox = "spot_vip", Income = "income";
    private const int WelcomeGift = 150;

    /// <summary>Of what all horses earn. What they earn in a longer absence is lost.</summary>
    public const int HoursInPile = 4;

    public static string PileKey => RecordKeys.Pile(RecordKeys.Place(LevelEnum.Stables, Income));

    public void Build(SceneInMaking scene)
    {
        var root = scene.Root.AddChild("Stables");
        var hall = scene.At(Hall, root);
        hall.With(OpeningRoof.Over(hall, scene.Kit.Pieces), new Indoors(), new RidesOut());
        // The virtual cameras are reached through the concrete class, so another implementation of
        // the interface would fail at this cast.
        LookAtBoxes((CameraController)scene.Container.Get<ICameraController>());

        var boxes = new Boxes(scene, root);
        var free = boxes.FreePair(FreeBoxes);
        var paid = boxes.PaidPair(PaidBoxes);
        var clovers = boxes.Clovers(CloversBox);
        var spots = root.Add(new StablesHorseSpotManager
        {
            FirstPlaceBuilder = free.PlaceBuilder,
            VipContainer = clovers,
            StableHorseCollectionContainers = [free, paid],
        });
        var income = AddIncome(scene, root, spots);
        // Needs the roof that was added to the hall above. The door is hung on each visit, even
        // when nobody is going to come through it.
        var homecoming = CloversHomecoming.Through(hall, clovers.StablePlaces[0], scene.Kit.Pieces);

        // Whoever is here before the door was opened is no guest of honour yet.
        if (!scene.Container.Get<ITaskService>().ContainsTask(MissionTable.Giving(GiftKind.Door, $"{scene.Level}").Id)) return;
        root.Add(new HorseIncomeFirstDonate { IncomeCalculator = income, Amount = WelcomeGift });
        var welcome = root.Add(new OpenOfferInteractionBehavior
        {
            InteractableArea = clovers.StablePlaces[0].InteractableArea,
            HorseData = scene.Container.Get<NamedHorses>().Clover,
        });
        welcome.OnHorseJoined += homecoming.Begin;
        root.Add(new InteractionBehaviorPlace { InteractableArea = welcome.InteractableArea, InteractionChain = new(welcome) });
    }

    private static HorseIncomeCalculator AddIncome(SceneInMaking scene, SceneObject root, StablesHorseSpotManager spots)
    {
        // At 0.16 seconds a unit, a flight of 5 units or less takes the minimum of 0.8 seconds,
        // and one of 8.75 or more the maximum of 1.4.
        var flights = root.Add(new HorseIncomeFlyAnimator
        {
            ArcHeight = 3,
            SecondsPerUnit = 0.16f,
            MinDuration = 0.8f,
            MaxDuration = 1.4f,
            FromOffsetMin = new(-0.3f, 2.2f, -0.8f),
            FromOffsetMax = new(0.3f, 2.5f, -0.5f),
            IncomeParticleTemplate = StableEffects.Earned,
        });
        return root.Add(new HorseIncomeCalculator
        {
            SpotManager = spots,
            FlyAnimator = flights,
            Amount = 3,
            HoursInPile = HoursInPile,
            IncomeHolders = [new(CurrencyType.Money, Pile.Add(scene.At(Income, root), PileKey, new(0, 0.03f, 0)))],
        });
    }

    /// <summary>Lower than outdoors and further ahead: the horses' faces are what there is to see.</summary>
    private static void LookAtBoxes(CameraController cameras)
    {
        foreach (var camera in (VirtualCamera[])[cameras.FollowVirtualCamera, cameras.FocusVirtualCamera])
        {
            camera.FollowOffset = new(0, 7.2f, -10.4f);
            // Both cameras share the offset, but the following one aims 1.9 ahead and the focusing
            // one only 0.6.
            camera.Aim = new(0, 0.5f, camera == cameras.FollowVirtualCamera ? 1.9f : 0.6f);
        }
    }
}
