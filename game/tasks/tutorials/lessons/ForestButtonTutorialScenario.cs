namespace GameCore.Gameplay.Tasks;

/// <summary>How to come to the forest quickly.</summary>
public sealed class ForestButtonTutorialScenario : HighlightTutorialScenario<ForestButtonTutorialDecision>;
