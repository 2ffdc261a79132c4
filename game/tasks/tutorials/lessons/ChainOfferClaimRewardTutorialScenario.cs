namespace GameCore.Gameplay.Tasks;

/// <summary>Take the gift whose turn it is.</summary>
public sealed class ChainOfferClaimRewardTutorialScenario : HighlightTutorialScenario<ChainOfferClaimRewardTutorialDecision>;
