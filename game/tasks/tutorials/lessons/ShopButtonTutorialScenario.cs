namespace GameCore.Gameplay.Tasks;

/// <summary>Where the shop is.</summary>
public sealed class ShopButtonTutorialScenario : HighlightTutorialScenario
{
    public override ITutorialDecision CreateDecision(TutorialDecisionFactory factory) => factory.CreateTarget<ShopButtonTutorialDecision>(this);
}
