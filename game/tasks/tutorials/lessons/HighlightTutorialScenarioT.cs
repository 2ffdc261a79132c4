namespace GameCore.Gameplay.Tasks;

/// <summary>Such a lesson, and what does its work on screen.</summary>
public abstract class HighlightTutorialScenario<TDecision> : HighlightTutorialScenario where TDecision : HighlightTutorialDecision
{
    public override ITutorialDecision CreateDecision(TutorialDecisionFactory factory) => factory.CreateTarget<TDecision>(this);
}
