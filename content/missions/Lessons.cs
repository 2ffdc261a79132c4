/*
 * Turns a lesson's name into the tutorial steps that teach it, each with its words and a highlight
 * from Highlights. Story asks through Named while it builds a mission, and UnaskedLessons and
 * SinceLesson ask Find directly. Each call makes new step objects, so UnaskedLessons can change
 * the settings of its own without touching those of a mission. The first step bears the lesson's
 * name as its id and a second one adds a suffix. The order matters, since callers also pick steps
 * by index.
 */
using Content.Films;
using Content.Tables;
using static Content.Missions.Highlights;

namespace Content.Missions;

/// <summary>What the player is taught, by the names that the table of missions uses.</summary>
internal static class Lessons
{
    /// <summary>
    /// Used by both lessons about parents: tut_breed_cell_1 has this sentence alone,
    /// tut_breed_cell_2 has it followed by "And the other one."
    /// </summary>
    private const string One = "Choose one parent.";

    /// <summary>
    /// Takes the table line only to blame it: an unknown name throws with that line. Story calls
    /// this while it builds its missions, so a misspelt lesson shows up then and not when it is
    /// due.
    /// </summary>
    public static TutorialScenario[] Named(string name, TableLine where) => Find(name) ?? throw where.Wrong($"there is no lesson \"{name}\"");

    /// <summary>Its steps in their order; nothing if there is no such lesson.</summary>
    public static TutorialScenario[]? Find(string name) => name switch
    {
        "tut_dismount" => [new DismountHorseTutorialScenario { UniqueID = name, UnmaskSettings = Aside("To hop off, and to call your horse back:") }],
        "tut_task_button" => [new TaskButtonTutorialScenario { UniqueID = name, IsHint = true, UnmaskSettings = Hint("If you ever feel lost, press here.") }],
        "tut_forest_button" =>
        [
            new ForestButtonTutorialScenario { UniqueID = name, IsHint = true, UnmaskSettings = Hint("A short cut to the forest and back.") },
        ],
        "tut_global_map" => [new GlobalMapButtonTutorialScenario { UniqueID = name, IsHint = true, UnmaskSettings = Hint("The map takes you anywhere.") }],
        "tut_map_travel" =>
        [
            new GlobalMapLocationTutorialScenario
            {
                // UnaskedLessons offers this first step by index 0 while the player is away from
                // the ranch, and the next by index 1 once the go button is active, so the two must
                // keep their order.
                UniqueID = name, Level = LevelEnum.Ranch, UnmaskSettings = OnScreen("Pick a place.") with { WithBackground = false },
            },
            new GlobalMapTravelButtonTutorialScenario { UniqueID = $"{name}_go", UnmaskSettings = OnScreen("Off we go!") },
        ],
        "tut_breed_cell_1" => [Parent(name, cell: 1, One)], // the horse in cell 0 is ridden
        "tut_breed_cell_2" => [Parent(name, cell: 2, One, "And the other one.")],
        "tut_breed_button" => [new BreedHorseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen("Now meet their foal!") }],
        "tut_skip_wait" => [new BreedingSpotWUISkipButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud("No need to wait!") }],
        "tut_stables_button" =>
        [
            new StablesCollectionButtonTutorialScenario
            {
                // IsHint decides what happens when the player leaves the lesson: UnaskedLessons
                // only skips a hint, but gives up any other lesson and marks it as learned.
                UniqueID = name, IsHint = true, UnmaskSettings = Hint("Who comes when you call? Choose here."),
            },
        ],
        "tut_ride" => [new EquipHorseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen("Take this one for a ride!") }],
        // Whoever would rather feed another horse, or go on with this one, is not held.
        "tut_feed" =>
        [
            new FeedHorseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen("Good feed makes a horse grow.") with { WithBackground = false } },
        ],
        "tut_stables_close" =>
        [
            new StablesCloseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen("Back to the stables.") with { WithBackground = false } },
        ],
        GardenComic.Name => [new PlayComicTutorialScenario { UniqueID = name, Comic = GardenComic.Comic }],
        PartyComic.Name => [new PlayComicTutorialScenario { UniqueID = name, Comic = PartyComic.Comic }],
        BarnComic.Name => [new PlayComicTutorialScenario { UniqueID = name, Comic = BarnComic.Comic }],
        "tut_shop_button" => [new ShopButtonTutorialScenario { UniqueID = name, IsHint = true, UnmaskSettings = Hint("A gem waits here every day.") }],
        "tut_shop_gifts" =>
        [
            new ShopHighlightUnitTutorialScenario { UniqueID = name, UnitID = "chain_main", UnmaskSettings = OnScreen("Gifts for the ranch!") },
            new ChainOfferClaimRewardTutorialScenario { UniqueID = $"{name}_claim", UnmaskSettings = OnScreen("This one is free.") },
        ],
        _ => null,
    };

    /// <summary>The screen forgets who was chosen, so it comes again until there is a foal.</summary>
    private static HorseStableCellButtonTutorialScenario Parent(string name, int cell, params string[] words) => new()
    {
        UniqueID = name,
        CellIndex = cell,
        Words = words,
        IsPlayOnce = false,
        UnmaskSettings = OnScreen(""),
    };
}
