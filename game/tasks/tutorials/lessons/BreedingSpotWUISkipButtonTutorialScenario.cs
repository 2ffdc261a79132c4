namespace GameCore.Gameplay.Tasks;

/// <summary>How to have the foal sooner.</summary>
public sealed class BreedingSpotWUISkipButtonTutorialScenario : HighlightTutorialScenario<BreedingSpotWUISkipButtonTutorialDecision>;
