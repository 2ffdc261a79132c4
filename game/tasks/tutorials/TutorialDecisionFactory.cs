namespace GameModules.TaskSystem;

/// <summary>Makes decisions with what they need of their scene.</summary>
public sealed class TutorialDecisionFactory(Container scene)
{
    public T CreateTarget<T>(TutorialScenario scenario) where T : ITutorialDecision => scene.Make<T>(scenario);
}
