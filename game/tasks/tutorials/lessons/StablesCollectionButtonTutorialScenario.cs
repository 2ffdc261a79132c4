namespace GameCore.Gameplay.Tasks;

/// <summary>Where one sees all horses.</summary>
public sealed class StablesCollectionButtonTutorialScenario : HighlightTutorialScenario
{
    public override ITutorialDecision CreateDecision(TutorialDecisionFactory factory) => factory.CreateTarget<StablesCollectionButtonTutorialDecision>(this);
}
