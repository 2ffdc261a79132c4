/*
 * Sets up a shop scene in one pass: services go into the container first, the cards are made from
 * them, and the shop screen is installed last and shown. Each installer has to run before the
 * matching service is fetched, because the container hands its result on.
 */
using Content.Interface;
using Content.Sounds;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>A shop with the cards that the game itself does not sell: a horse of the day, and a bundle of two currencies.</summary>
internal sealed class ShopShowroom() : ScenePlan("ShopShowroom")
{
    public override void Build(Container container, SceneObject root)
    {
        var products = container.Get<PurchaseServiceConfig>();
        var cards = new ShopCards(products, container.Get<GameSounds>().Interface("gift"));
        var portrait = new Template("Horse", static one => one.Full().With(new Image { Sprite = Icon.Horse.Sprite }));
        new OffersInstaller(new([new DailyHorseOfferConfig(new(products[PurchasingObjects.ChainOffer3], portrait, IsActive: true))])).Install(container);
        container.Get<IOfferService>().Initialize();

        container.Get<IPopupLifecycleService>().Activate(RvOfferWindowType.NoAdsPack);

        // The keys tie a card to its group: the UnitConfigs below have to repeat them, as "bundle"
        // does.
        var units = new Dictionary<string, Template> { ["bundle"] = cards.Bundle(PurchasingObjects.ChainOffer1), ["daily_horse"] = cards.DailyHorse() };
        GroupConfig[] groups = [new(new UnitConfig("bundle")) { HeaderText = "Bundles" }, new(new UnitConfig("daily_horse")) { HeaderText = "Horses" }];
        new UIShopInstaller(ShopScreen.Make(ShopScreen.Listing(units, groups)), ChainOfferScreen.Template, root).Install(container);
        new OneScreenComposer(container.Get<UIRoot>(), container.Get<IShopUI>()).Initialize();
        container.Get<IShopUI>().Show();
    }
}
