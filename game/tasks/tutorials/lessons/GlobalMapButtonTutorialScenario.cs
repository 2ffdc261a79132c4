namespace GameCore.Gameplay.Tasks;

/// <summary>Where the map is.</summary>
public sealed class GlobalMapButtonTutorialScenario : HighlightTutorialScenario
{
    public override ITutorialDecision CreateDecision(TutorialDecisionFactory factory) => factory.CreateTarget<GlobalMapButtonTutorialDecision>(this);
}
