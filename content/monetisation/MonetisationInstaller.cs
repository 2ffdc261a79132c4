/*
 * Sets up ads, purchases, offers and pop-ups in the game's container, and binds the `Darkroom`
 * that `AlbumPhoto` is injected with. Film breaks get the album as their screen here.
 */
namespace Content.Monetisation;

/// <summary>Offers, rewards and what earns them.</summary>
internal sealed class MonetisationInstaller : IInstaller
{
    public const string PonyTimer = "pony_manager_timer";

    public void Install(Container game)
    {
        new GameAdvertisementServiceInstaller { InterludeScreen = AlbumScreen.Template, TokenQuestion = TokenQuestion.Template }.Install(game);
        new RewardButtonClickLogicFactoryInstaller().Install(game);
        new PurchaseServiceInstaller { Config = Product.Catalogue }.Install(game);
        new ChainOfferServiceInstaller().Install(game);
        new UIResourceCellsContainersExtractorInstaller().Install(game);
        new OffersInstaller(new([new DailyHorseOfferConfig()])).Install(game);
        // `Lifecycles` and `Schedule` are handed over as functions of the container: they look up
        // the purchase config and the story in it, which must be there when they are called.
        new PopupLifecycleInstaller(OfferTimes.Lifecycles).Install(game);
        new RvOfferPopupSchedulerInstaller(OfferTimes.Schedule).Install(game);
        game.Bind<VipContainer>();
        game.Bind<Darkroom>();
        new PopupOutcomeInstaller(new([new PonyManagerPopupOutcomeConfig(new(PonyTimer))])).Install(game);
    }
}
