namespace GameCore.Gameplay.Tasks;

/// <summary>Makes decisions with what they need of their scene.</summary>
public sealed class TutorialDecisionFactory(Container scene)
{
    public ITutorialDecision CreateTarget<T>(TutorialScenario scenario) where T : ITutorialDecision
    {
        var decision = scene.Make<T>(scenario);
        decision.Initialize();
        return decision;
    }
}
