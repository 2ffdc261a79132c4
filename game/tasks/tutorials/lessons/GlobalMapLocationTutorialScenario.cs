namespace GameCore.Gameplay.Tasks;

/// <summary>Choose a place on the map.</summary>
public sealed class GlobalMapLocationTutorialScenario : HighlightTutorialScenario<GlobalMapLocationTutorialDecision>
{
    public required LevelEnum Level { get; init; }
}
