using Content.Art.Pieces;
using Content.Tables;

namespace Content.Scenes;

/// <summary>
/// All of them: whoever shows one takes it from here, and the check looks at each from wherever the player may come, on foot and on horseback.
/// </summary>
public static class CloseUps
{
    /// <summary>Above a horse's hooves, and a person's feet.</summary>
    public static readonly Vector3 Breast = new(0, 1.3f, 0);

    /// <summary>As seen from the watchtower, and from the middle of the foal pen.</summary>
    public static readonly Vector3 BeforeLadder = new(0, 0, 2.5f), FoalPen = new(0.35f, 1.15f, -0.2f);

    /// <summary>Between a rider and the horse at his left, as seen from his feet.</summary>
    public static readonly Vector3 BesideRider = new(-0.9f, 1.1f, 0);

    private const string Leading = "interactableArea_motherHorse_2";

    /// <summary>Before the window, since what stands before the middle of the picture fades, and so would the stable.</summary>
    private static readonly Vector3 Outside = new(0, 0, -1.75f);

    /// <summary>A horse lays its head against the rider whose own it has become.</summary>
    public static readonly CloseUp Friendship = new(static (_, rider) => rider + BesideRider,
        "purchase_horse_start_horse", "breakItems_horse", "breakItems_clear_horse_podium", "breakItems_clear_stable_2")
    {
        Eye = new(0.5f, 1.5f, -5.7f), HalfWidth = 1.4f, HalfHeight = 0.9f, IsWithRider = true, SeenWithin = 35,
    };

    public static readonly CloseUp CloversWindow = new(static (plan, _) => HorseAt(plan, "clear_special_stable") + Outside, "interactableArea_motherHorse")
    {
        Offset = -Outside, Words = "Clover dreams of a warmer stall.",
    };

    public static readonly CloseUp Biscuit = new(static (plan, _) => HorseAt(plan, "pony_manager"), "interactableArea_take_pony_manager")
    {
        Words = "Biscuit fetches your coins!",
    };

    /// <summary>Clover has led him to the coach house, and waits beyond the spot, where he has room on his horse.</summary>
    public static readonly Vector3 Beyond = new(-1.2f, 0, 2.8f);
    public static readonly CloseUp LostRoad = new(static (plan, _) => SpotOf(plan, Leading) + Beyond + Breast, Leading)
    {
        Words = "She knows where the old coaches went!",
    };

    /// <summary>She walks in from the meadow to her old spot, on the first visit to the stables.</summary>
    public static readonly CloseUp Homecoming = new(static (plan, _) => plan.Place("spot_vip").Position + Breast, "collectResource_money_100")
    {
        Eye = new(0, 1.5f, -6.8f), Words = "Grandma's mare is back!", WordsDown = 0.13f, // there are names below
    };

    /// <summary>The rider climbs for the barn's key. The camera goes up with him.</summary>
    public static readonly CloseUp Tower = new(static (plan, _) => plan.Place("rescue_tower").ToScene(BeforeLadder) + Breast, "collectResource_barnKey")
    {
        Eye = new(2.6f, 0.9f, -6.4f), HalfHeight = 0.7f, IsWithRider = true,
    };

    /// <summary>Over the heads of guests who ride past the barn.</summary>
    public static readonly CloseUp KeyInLock =
        new(static (plan, _) => ThingAt(plan, "barn_big_door", "barn_door") + PieceArt.Keyholes["barn_door"], "spendArea_barn_big_door")
        {
            Eye = new(2.4f, 1.9f, -5.8f), HalfWidth = 0.2f, HalfHeight = 0.15f,
        };

    /// <summary>Water bursts up, and he stands beside it in the picture.</summary>
    public static readonly CloseUp Spring = new(static (plan, _) => plan.Place("barn_pump").Position + new Vector3(0, 1.5f, 0), "breakItems_barn_pump")
    {
        Eye = new(-3.8f, 2.6f, -7), HalfWidth = 0.7f, HalfHeight = 0.7f,
    };

    /// <summary>Horses move into their new boxes.</summary>
    public static readonly CloseUp NewBoxes = new(static (plan, _) => plan.Place("spot_2").Position + Breast, "spendArea_spot_2")
    {
        Eye = new(0, 5.6f, -8.2f), Offset = new(2.2f, 0, 0), IsFixed = true,
    };

    /// <summary>Low past a parent at first, and from before the whole family when the foal is stroked and grows.</summary>
    public static readonly CloseUp
        Birth = new(Cradle, "breedHorse_breed_01") { Eye = new(-3.9f, 2.3f, -4.7f), IsFixed = true, Stage = 3.2f },
        FirstHello = new(Cradle, "interactableArea_take_baby_breeding_spot_01") { Eye = new(-0.4f, 1.8f, -5.1f), IsFixed = true, Stage = 3.2f };

    /// <summary>Whichever stand here.</summary>
    public static IEnumerable<CloseUp> All => typeof(CloseUps).GetFields().Select(static known => known.GetValue(null)).OfType<CloseUp>();

    private static Vector3 Cradle(Scenery plan, Vector3 rider) => plan.Place("breeding_spot_01").ToScene(FoalPen);

    private static Vector3 HorseAt(Scenery plan, string place) => plan.HorsesAt(plan.Place(place)).First().Position + Breast;

    private static Vector3 ThingAt(Scenery plan, string place, string piece) =>
        plan.Things.First(thing => thing.Place?.Name == place && thing.Piece == piece).Position;

    private static Vector3 SpotOf(Scenery plan, string mission) => plan.Marks.First(mark => mark.Missions.Contains(MissionTable.Named(mission))).Position;
}
