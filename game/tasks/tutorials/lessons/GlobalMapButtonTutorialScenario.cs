namespace GameCore.Gameplay.Tasks;

/// <summary>Where the map is.</summary>
public sealed class GlobalMapButtonTutorialScenario : HighlightTutorialScenario<GlobalMapButtonTutorialDecision>;
