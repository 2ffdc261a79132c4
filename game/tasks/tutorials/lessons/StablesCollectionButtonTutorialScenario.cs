namespace GameCore.Gameplay.Tasks;

/// <summary>Where one sees all horses.</summary>
public sealed class StablesCollectionButtonTutorialScenario : HighlightTutorialScenario<StablesCollectionButtonTutorialDecision>;
