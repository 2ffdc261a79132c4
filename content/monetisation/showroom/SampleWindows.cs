/*
 * Makes the client that owns eight sample windows, by two routes. Four are configs, taken from
 * OfferWindows and altered, which the client keeps as entries. The other four are built at once
 * under the client by ByHand, which then sets their buttons and preview itself. A config can name
 * a handler strategy, while a window built by hand gets its handler from a function that receives
 * the window. Reading Client makes a new template each time.
 */
using Content.Art;
using Content.Interface;
using static Content.Interface.Theme;
using static Content.Monetisation.OfferButtons;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>One window for each strategy, handler, layout and kind of zone that the game's own offers do without.</summary>
internal sealed class SampleWindows(Container container)
{
    private static readonly Template PonyNews = new("PonyNews", static one =>
    {
        var time = Label("", Lead).Named("pony time");
        var sum = Label("", Small);
        time.Add(new TimerFillUI { TimerText = time.Get<Text>(), TimerKey = MonetisationInstaller.PonyTimer, Prefix = $"{Icon.Clock.Inline} " });
        // The doubled braces leave {0} in the text for the amount, since only the icon is filled
        // in here.
        sum.Add(new PonyCollectedMoneyText { Text = sum.Get<Text>(), Format = $"{Icon.Coin.Inline} {{0}} collected so far", ShowInZero = true });
        one.With(new Rectangle(), new Column()).Holding(time, sum);
        one.Add(new TimerExtensionHolder { TimerFill = time.Get<TimerFillUI>() }).Reset();
    });

    private static readonly Template Caption = new("Caption", static one =>
    {
        var icon = Box().Size(56, 56);
        var title = Label("", Body);
        one.With(new Rectangle(), new Row { Gap = Tight }).Holding(icon, title);
        one.Add(new HeaderContentView { Links = new(title.Get<Text>(), icon.Add(new Image())) });
    });

    private readonly OfferWindows _offers = new(container);
    private readonly OfferPreviews _previews = new(container.Get<Studio>().Kit);
    private readonly PurchaseServiceConfig _products = container.Get<PurchaseServiceConfig>();

    public Template Client => Screen.Make("Offers", one => one.Add(new RvOfferUIClient
    {
        Settings = ScreenOrder.Offers,
        WindowsConfig = OfferStyles.Libraries with { Entries = [DailyHorse, StarterPack, Pony, Rainbow] },
        Windows = new Dictionary<RvOfferWindowType, RvOfferWindow>
        {
            [RvOfferWindowType.Plank] = ByHand(one, "SamplePlain", static _ => new RvOfferWindowHandler(), new([Get, Continue], [Video, Continue])),
            [RvOfferWindowType.VipPack] = ByHand(one, "SampleSale", Sale, new([Payment], [Payment])),
            [RvOfferWindowType.PremiumAssistant] = ByHand(one, "SampleHelper", Helper, new([Video, Payment], [Video, Payment])),
            [RvOfferWindowType.VipHorse] = ByHand(one, "SampleMother", Mother, new([Get], [Gems(10)])),
        },
    }));

    /// <summary>
    /// The -50% is plain text and is not worked out from a price, so it has to be changed by hand
    /// along with the product. Note and RedRibbon must match style names in OfferStyles.
    /// </summary>
    private RvOfferPopupConfig DailyHorse => _offers.Offer(RvOfferWindowType.DailyHorse, "SampleDailyHorse", "Horse of the day") with
    {
        PopupStyle = PopupStylePreset.Green,
        HandlerStrategy = new DailyHorsePurchaseHandlerStrategy { IsDiscount = true },
        DownAreaConfig = new(DownAreaMode.ShowHorseInfo),
        DiscountZone = new("-50%", OfferStyles.RedRibbon),
        TextZone = new(@"Today only.\nTomorrow there is another.", OfferStyles.Note),
        ButtonsConfig = new([Payment], [Payment]),
    };

    /// <summary>
    /// The prefab is replaced so that AddCaption can add a zone for the Text slot. The "Once only"
    /// header aims at that slot, and Caption supplies the HeaderContentView that shows it.
    /// </summary>
    private RvOfferPopupConfig StarterPack => _offers.Sale(RvOfferWindowType.StarterPack, "SampleStarter", "Pack", PurchasingObjects.ChainOffer1) with
    {
        Prefab = new OfferWindow { Extend = AddCaption }.Named("SampleStarter"),
        PreviewItem = _previews.Gems,
        DownAreaHeaderZone = new("You get"),
        DownAreaConfig = new(DownAreaMode.ShowResources) { LayoutConfig = new(DownAreaLayoutType.Vertical) { Spacing = -8, UseCustomSpacing = true } },
        DiscountZone = new("×2", Variant: DiscountVariant.Badge),
        CustomZones =
        [
            new HeaderZoneOverrideConfig("Starter pack", Icon.Gift.Sprite),
            new HeaderZoneOverrideConfig("Once only", Icon.Clock.Sprite) { Slot = PopupZoneSlot.Text },
        ],
    };

    /// <summary>
    /// The composite joins the default strategy with one that has a product, in step with the
    /// second button list, which holds both a video and a payment.
    /// </summary>
    private RvOfferPopupConfig Pony => _offers.Offer(RvOfferWindowType.PonyManager, "SamplePony", "Biscuit") with
    {
        HandlerStrategy = new CompositeHandlerStrategy(
            new DefaultHandlerStrategy(),
            new TimerPurchaseHandlerStrategy { ProductData = _products[PurchasingObjects.ChainOffer4] }),
        DownAreaConfig = new(DownAreaMode.Custom) { CustomPrefab = PonyNews },
        PopupStyle = PopupStylePreset.Green,
        CustomZones = [new BackgroundZoneOverrideConfig(PopupZoneSlot.Main, Icon.Horseshoe.Sprite)],
        ButtonsConfig = new([Get, Continue], [Video, Payment]),
    };

    /// <summary>
    /// Two cells of 270 take 540 of the 600 inner width and a third would need 810, so the three
    /// stats cannot stand in one row.
    /// </summary>
    private RvOfferPopupConfig Rainbow => _offers.Offer(RvOfferWindowType.RainbowHorse, "SampleRainbow", "Rainbow") with
    {
        Prefab = new OfferWindow { Extend = static window => AddTwoWaysIn(window), CloseAnimation = Shrinking }.Named("SampleRainbow"),
        PreviewItem = _previews.Grove,
        PopupStyle = PopupStylePreset.Violet,
        HandlerStrategy = new AlternativeAnimHandlerStrategy(),
        DownAreaConfig = OfferWindows.Stats(new(OfferStyles.Speed, "+20"), new(OfferStyles.Income, "+10%"), new(OfferStyles.Time, "for good")) with
        {
            LayoutConfig = new(DownAreaLayoutType.Grid) { CellSize = new(270, 90), GridConstraint = GridConstraint.Flexible },
        },
        ButtonsConfig = new([Get], [Gems(10)]),
    };

    private static MotherHorseRvWindowHandler Mother(SceneObject window) => new() { Tweens = AddTwoWaysIn(window) };

    /// <summary>On the special occasion the buttons keep the player waiting.</summary>
    private static AlternativeAnimHolder AddTwoWaysIn(SceneObject window)
    {
        // The panel must already be on the window, which OfferWindow.Build sees to before it calls
        // Extend or Handler. The copies change only the start: units at 0.1 and 0.2 move to 0.3
        // and 0.6 in PrimaryTweens, while the panel's own list stays as it was.
        var usual = window.Get<Panel>().Tweens;
        return window.Add(new AlternativeAnimHolder
        {
            PrimaryTweens = [.. usual.Select(static unit => unit with { InsertPosition = 3 * unit.InsertPosition })],
            AlternativeTweens = [.. usual],
        });
    }

    /// <summary>
    /// The column that holds the buttons is found through their name, so renaming "Buttons" in
    /// OfferWindow breaks this. The box lands below the buttons, and its zone is registered because
    /// zones are gathered after Extend.
    /// </summary>
    private static void AddCaption(SceneObject window) =>
        window.Child("Buttons")!.Parent!.Add(Box().With(new CustomPopupZone(PopupZoneSlot.Text) { ContentPrefab = Caption }));

    private static PopupCloseAnimation Shrinking(SceneObject card)
    {
        // ManualStart keeps the card from shrinking as soon as it appears; the mediator holds the
        // tween until the close animation calls for it.
        var shrink = card.Add(new CurveScaleTween { Scale = new(0.6f), Duration = 0.25f, ManualStart = true });
        return card.Add(new PopupCloseAnimation { Mediators = [card.Add(new CurveTweensMediator { Tweens = [shrink] })] });
    }

    private PurchaceOfferWindowHandler Sale(SceneObject window) => new() { ProductData = _products[PurchasingObjects.SkipRvPack2], IsDiscount = true };

    private PonyManagerRvWindowHandler Helper(SceneObject window) => new() { ProductData = _products[PurchasingObjects.ChainOffer4] };

    /// <summary>
    /// The window is built as a child of the client and so exists before it is asked for. Its title
    /// is left to the request, which lets one window serve under different names.
    /// </summary>
    private RvOfferWindow ByHand(SceneObject client, string name, Func<SceneObject, RvOfferWindowHandler> handler, PopupButtonsConfig buttons)
    {
        var window = new OfferWindow { IsNamedByRequest = true, Handler = handler }.Named(name).Build(client).Get<RvOfferWindow>();
        window.ButtonsController.Templates = buttons;
        window.PreviewItem = _previews.Tokens;
        return window;
    }
}
