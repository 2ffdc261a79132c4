/*
 * Sees to it that the money covers a feed before the feed button is lit.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class FeedHorseButtonTutorialDecision(
    FeedHorseButtonTutorialScenario scenario,
    IUnmaskUIService unmaskService,
    IStablesUI stablesUI,
    IGameResourcesService wallet,
    IStableService stable,
    IStableMarketService market)
    : ButtonTutorialDecision(scenario, unmaskService, stablesUI.FeedButton, stablesUI)
{
    /// <summary>Enough for whichever horse he chooses.</summary>
    protected override void Teach()
    {
        // The highest rarity level sets the price. With no horses, DefaultIfEmpty supplies a
        // default level, where Max alone could throw.
        var price = market.GetFeedPrice(stable.GetAllHorses().Select(static horse => horse.Rarity.Level).DefaultIfEmpty().Max());
        // The whole price is added, not the difference: 30 held at a price of 50 becomes 80.
        if (wallet.GetCount(CurrencyType.Money) < price) wallet.AddResource(new(CurrencyType.Money, price));
        base.Teach();
    }
}
