namespace GameCore.Gameplay.Tasks;

/// <summary>The two horses are chosen: let them have a foal.</summary>
public sealed class BreedHorseButtonTutorialScenario : HighlightTutorialScenario<BreedHorseButtonTutorialDecision>;
