namespace GameCore.Gameplay.Tasks;

/// <summary>Choose a place on the map.</summary>
public sealed class GlobalMapLocationTutorialScenario : HighlightTutorialScenario
{
    public required LevelEnum Level { get; init; }

    public override ITutorialDecision CreateDecision(TutorialDecisionFactory factory) => factory.CreateTarget<GlobalMapLocationTutorialDecision>(this);
}
