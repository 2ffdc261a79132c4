namespace GameCore.Gameplay.Tasks;

/// <summary>How to get off the horse. Nobody is taught who stands on his feet.</summary>
public sealed class DismountHorseTutorialScenario : HighlightTutorialScenario<DismountHorseTutorialDecision>;
