/*
 * Lights the bundle that is selected when teaching starts and completes when its reward is
 * claimed.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class ChainOfferClaimRewardTutorialDecision(
    ChainOfferClaimRewardTutorialScenario scenario, IUnmaskUIService unmaskService, IUIShopPopupChainOffer offer)
    : HighlightTutorialDecision(scenario, unmaskService, offer)
{
    private IBundleReward? _bundle;

    protected override void Teach()
    {
        // Kept so that LetGo unsubscribes from this same bundle, even if another is selected by
        // then.
        _bundle = offer.SelectedBundle;
        _bundle.OnRewardClaimed += Claim;
        Highlight(_bundle.Object);
    }

    protected override void LetGo() => _bundle?.OnRewardClaimed -= Claim;

    private void Claim(IBundleReward bundle) => Complete();
}
