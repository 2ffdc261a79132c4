namespace GameCore.Gameplay.Tasks;

/// <summary>Set out for the place that was chosen.</summary>
public sealed class GlobalMapTravelButtonTutorialScenario : HighlightTutorialScenario<GlobalMapTravelButtonTutorialDecision>;
