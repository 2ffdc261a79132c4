using static Content.Screens.HighlightScreen;

namespace Content.Missions;

/// <summary>What the player is taught, by the names that the table of missions uses.</summary>
internal static class Lessons
{
    public static IEnumerable<TutorialScenario> Find(string name) => name switch
    {
        "tut_dismount" => [new DismountHorseTutorialScenario { UniqueID = name, UnmaskSettings = OnHud }],
        "tut_task_button" => [new TaskButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud }],
        "tut_forest_button" => [new ForestButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud }],
        "tut_global_map" =>
        [
            new GlobalMapButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnHud },
            new GlobalMapLocationTutorialScenario { UniqueID = $"{name}_location", Level = LevelEnum.Garden, UnmaskSettings = OnScreen },
            new GlobalMapTravelButtonTutorialScenario { UniqueID = $"{name}_travel", UnmaskSettings = OnScreen },
        ],
        // The first one is ridden.
        "tut_breed_cell_1" => [new HorseStableCellButtonTutorialScenario { UniqueID = name, CellIndex = 1, UnmaskSettings = OnScreen }],
        "tut_breed_cell_2" => [new HorseStableCellButtonTutorialScenario { UniqueID = name, CellIndex = 2, UnmaskSettings = OnScreen }],
        "tut_breed_button" => [new BreedHorseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen }],
        "tut_feed" => [new FeedHorseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen }],
        "tut_stables_close" => [new StablesCloseButtonTutorialScenario { UniqueID = name, UnmaskSettings = OnScreen }],
        _ => [],
    };
}
