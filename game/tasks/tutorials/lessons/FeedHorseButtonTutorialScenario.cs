namespace GameCore.Gameplay.Tasks;

/// <summary>How to feed a horse. Nobody is too poor to learn it.</summary>
public sealed class FeedHorseButtonTutorialScenario : HighlightTutorialScenario<FeedHorseButtonTutorialDecision>;
