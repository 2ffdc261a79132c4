namespace GameCore.Gameplay.Tasks;

public sealed class FeedHorseButtonTutorialDecision(
    FeedHorseButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IStablesUI stablesUI, IGameResourcesService wallet, IStableMarketService market)
    : ButtonTutorialDecision(scenario, unmaskService, stablesUI.FeedButton, stablesUI)
{
    private const int DearestMeal = 100_000; // enough for any horse, while none is chosen

    protected override void Teach()
    {
        var price = stablesUI.SelectedCell is { } cell ? market.GetFeedPrice(cell.BindingHorse.Rarity.Level) : DearestMeal;
        if (wallet.GetCount(CurrencyType.Money) < price) wallet.AddResource(new(CurrencyType.Money, price));
        base.Teach();
    }
}
