namespace GameCore.Gameplay.Tasks;

/// <summary>Where the shop is.</summary>
public sealed class ShopButtonTutorialScenario : HighlightTutorialScenario<ShopButtonTutorialDecision>;
