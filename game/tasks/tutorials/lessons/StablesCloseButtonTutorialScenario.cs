namespace GameCore.Gameplay.Tasks;

/// <summary>How to leave the horses.</summary>
public sealed class StablesCloseButtonTutorialScenario : HighlightTutorialScenario<StablesCloseButtonTutorialDecision>;
