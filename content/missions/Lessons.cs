using static Content.Screens.HighlightScreen;

namespace Content.Missions;

/// <summary>What the player is taught, by the names that the table of missions uses. Lessons for screens that are still to come are left out.</summary>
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
        _ => [],
    };
}
