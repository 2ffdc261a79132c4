using Content.Films;
using static Content.Screens.HighlightScreen;

namespace Content.Missions;

/// <summary>What the player is taught, by the names that the table of missions uses.</summary>
internal static class Lessons
{
    public static IEnumerable<TutorialScenario> Find(string name) => name switch
    {
        "tut_dismount" => [new DismountHorseTutorialScenario { UniqueID = name, UnmaskSettings = OnHud.Saying("Work is done on foot. Hop off!") }],
        "tut_task_button" => [new TaskButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud.Saying("Lost? Press here to see the way.") }],
        "tut_forest_button" => [new ForestButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud.Saying("This takes you straight to the forest.") }],
        "tut_global_map" =>
        [
            new GlobalMapButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud.Saying("The map takes you anywhere.") },
            new GlobalMapLocationTutorialScenario { UniqueID = $"{name}_location", Level = LevelEnum.Garden, UnmaskSettings = OnScreen },
            new GlobalMapTravelButtonTutorialScenario { UniqueID = $"{name}_travel", UnmaskSettings = OnScreen },
        ],
        // The first one is ridden. The screen forgets who was chosen, so both come again until there is a foal.
        "tut_breed_cell_1" => [new HorseStableCellButtonTutorialScenario
        {
            UniqueID = name,
            CellIndex = 1,
            IsPlayOnce = false,
            UnmaskSettings = OnScreen.Saying("Choose the mother."),
        }],
        "tut_breed_cell_2" => [new HorseStableCellButtonTutorialScenario
        {
            UniqueID = name,
            CellIndex = 2,
            IsPlayOnce = false,
            UnmaskSettings = OnScreen.Saying("And the father."),
        }],
        "tut_breed_button" => [new BreedHorseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen.Saying("Now meet their foal!") }],
        "tut_skip_wait" => [new BreedingSpotWUISkipButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud.Saying("No need to wait!") }],
        "tut_stables_button" => [new StablesCollectionButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud.Saying("All your horses are here.") }],
        "tut_ride" => [new EquipHorseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen.Saying("Take this one for a ride!") }],
        "tut_feed" => [new FeedHorseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen.Saying("Good feed makes a horse grow.") }],
        "tut_stables_close" => [new StablesCloseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen.Saying("Back to the stables.") }],
        GardenComic.Name => [new PlayComicTutorialScenario { UniqueID = name, Comic = GardenComic.Comic }],
        PartyComic.Name => [new PlayComicTutorialScenario { UniqueID = name, Comic = PartyComic.Comic }],
        BarnComic.Name => [new PlayComicTutorialScenario { UniqueID = name, Comic = BarnComic.Comic }],
        "tut_shop_button" => [new ShopButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud.Saying("A gem waits here every day.") }],
        "tut_shop_gifts" =>
        [
            new ShopHighlightUnitTutorialScenario
            {
                UniqueID = name,
                UnitID = "chain_main",
                UnmaskSettings = OnScreen.Saying("Gifts for the ranch!") with { HandOffsetFromTarget = new(560, -60) },
            },
            new ChainOfferClaimRewardTutorialScenario
            {
                UniqueID = $"{name}_claim",
                UnmaskSettings = OnScreen.Saying("This one is free.") with { HandOffsetFromTarget = new(280, -45) },
            },
        ],
        _ => [],
    };
}
