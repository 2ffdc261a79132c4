/*
 * Lays out the popup for a chain of gifts and wires it to UIShopPopupChainOffer. The column of
 * gifts starts empty and goes to that component as Content, with the scroll, the close button and
 * the zoom. GiftFlights comes last because it takes the finished chain and the purses.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>The gifts of a chain, one below the other.</summary>
internal static class ChainOfferScreen
{
    private const float Between = 40;
    /// <summary>
    /// 172 + 40 + 16 = 228: one gift, the gap below it and 16 to spare.
    /// </summary>
    private const float Above = GiftPanel.Height + Between + 16; // the gift before the next one is still seen whole

    public static readonly Template Template = Screen.Make("ChainOffer", static one =>
    {
        var gifts = Column(Between).Wide().Pad(16, 16, 34, 40);
        var scroll = new Scroll();
        // Marks for the zoom at 0 and at 228 + 172 = 400, where a gift standing at the offset
        // ends. They lie beside the scrolled box, not in it, so they stay put while the gifts
        // move.
        var (bandTop, bandBottom) = (Box().At(0, 0), Box().At(0, 0, 0, Above + GiftPanel.Height));
        var scrollBar = ScrollBar(scroll);
        var list = Box(Box(gifts).Full().With(scroll, new Crop()), scrollBar, bandTop, bandBottom).Full().Pad(34, 66, 24, 26);
        var pattern = Wallpaper.Build(across: 5.8f);
        var backdrop = Box(pattern).Full().OnCard();
        var close = Close().At(1, 0, 22, -22).With(new SimpleButtonUI());
        var purses = Purses.OfShop().At(0, 0, -30, -30);
        var panel = Box(backdrop, list, Banner("Ranch gifts", Plum).At(0.5f, 0, 0, -50), purses, close).Size(1160, 960);
        one.Add(Veil(Box(panel).At(0.5f, 0.5f, 0, 26)));
        var chain = one.Add(new UIShopPopupChainOffer
        {
            Settings = ScreenOrder.ChainOffer,
            ScrollView = scroll,
            Content = gifts,
            PatternMover = pattern.Get<RawImageUvRectMover>(),
            CloseButton = close.Get<SimpleButtonUI>(),
            Entrance = new() { Panel = panel.Rectangle, PanelBackground = backdrop },
            Zoom = one.Add(new ChainOfferZoom { ZoomRectMax = bandTop.Rectangle, ZoomRectMin = bandBottom.Rectangle, ZoomUpdateInterval = 0.2f }),
            ScrollTopOffset = Above,
            UnlockScrollSpeedMultiplier = 0.25f,
        });
        panel.Add(new GiftFlights(chain, purses.Get<ResourcesUI>(), one.Add(Flights.To(panel))));
    });
}
