/*
 * Builds the settings of the offer windows and the screen template that carries them. Each entry
 * starts from Offer, which sets type, placement, prefab, title and sounds, or from Sale, which
 * adds the product, its purchase handler and payment buttons on top; the entry's own "with" is
 * applied last, so what it names wins. Client gathers the entries into one library. Answer stands
 * apart from that: it finds a showing window and clicks its close button once it is open.
 */
using Content.Art;
using Content.Interface;
using Content.Riders;
using Content.Sounds;
using Content.Tables;
using static Content.Monetisation.OfferButtons;

namespace Content.Monetisation;

/// <summary>The offers of the game. Those that sell have the store grant their goods; the others only tell whoever asked for them.</summary>
internal sealed class OfferWindows(Container level)
{
    /// <summary>
    /// The class name is needed before Gems, because the property Gems of this class hides the
    /// method of that name from the static import.
    /// </summary>
    private static readonly Template[] Welcomes = [Video, OfferButtons.Gems(2)];

    /// <summary>
    /// Both fields are filled during construction, so the container has to supply the studio and
    /// the product list by then.
    /// </summary>
    private readonly OfferPreviews _previews = new(level.Get<Studio>().Kit);
    private readonly PurchaseServiceConfig _products = level.Get<PurchaseServiceConfig>();

    /// <summary>The story needs none of them.</summary>
    public static Answer Answer { get; } = new(static hand => hand.World.Find<RvOfferWindow>(static window => window.IsShowing) is { } window
        ? hand.LookAndClick(window.CloseButton, () => window is { IsShowing: true, IsOpen: true })
        : null);

    /// <summary>
    /// Each read makes a new template. An offer reaches this client only through Entries, so a new
    /// property has to be listed here too.
    /// </summary>
    public Template Client => Screen.Make("Offers", one => one.Add(new RvOfferUIClient
    {
        Settings = ScreenOrder.Offers,
        WindowsConfig = OfferStyles.Libraries with { Entries = [Case, Tool, Guest, Regrowth, Gems, Tokens] },
    }));

    /// <summary>
    /// The doubled braces survive the interpolation as {0}, which leaves a place for the amount
    /// after the coin. The first button list is for the first time, the second for later: free at
    /// first, then a video or 10 gems.
    /// </summary>
    private RvOfferPopupConfig Case => Offer(RvOfferWindowType.Case, "MoneyCase", "Lost suitcase") with
    {
        PopupStyle = PopupStylePreset.Yellow,
        PreviewItem = _previews.Case,
        HandlerStrategy = new TextZoneFillStrategy(),
        DownAreaConfig = new(DownAreaMode.ShowSimpleText) { TextMode = SimpleTextMode.Formatted, Format = $"{Icon.Coin.Inline} {{0}}" },
        TextZone = new("Somebody left it by the road, and it jingles. Let us look inside!"),
        ButtonsConfig = new([Get], [Video, OfferButtons.Gems(10)]),
    };

    /// <summary>
    /// Factor and minutes come from SparklingTool, so the window follows when those values change.
    /// </summary>
    private RvOfferPopupConfig Tool => Offer(RvOfferWindowType.BetterTool, "BetterTool", "Sparkling axe") with
    {
        PopupStyle = PopupStylePreset.LightBlue,
        PreviewItem = _previews.Tool,
        DownAreaConfig = Stats(new(OfferStyles.Damage, SparklingTool.Factor), new(OfferStyles.Time, $"{SparklingTool.Minutes} minutes")),
        TextZone = new("Yours for a while. All that your own axe can break gives way much sooner."),
        ButtonsConfig = new([Get], [Video]),
    };

    /// <summary>
    /// Replaces the prefab that Offer made, and so has to name it again. Both button lists are the
    /// same: this offer is not free even the first time. Stamp and text share one multiplier; with
    /// 3 they would read "×3" and "3 times".
    /// </summary>
    private RvOfferPopupConfig Guest => Offer(RvOfferWindowType.VipClient, "FamousGuest", FamousGuest.Title) with
    {
        Prefab = new OfferWindow { IsNamedByRequest = true }.Named("FamousGuest"),
        PopupStyle = PopupStylePreset.Purple,
        PreviewItem = _previews.FilmStar,
        DiscountZone = new($"×{FamousGuest.Multiplier}", Variant: DiscountVariant.Stamp),
        TextZone = new($"A film star on the red carpet before the barn! Welcome her, and she pays {FamousGuest.Multiplier} times as much."),
        ButtonsConfig = new(Welcomes, Welcomes),
    };

    private RvOfferPopupConfig Regrowth => Offer(RvOfferWindowType.Restore, "Regrowth", "Fresh woods") with
    {
        PopupStyle = PopupStylePreset.LightBlue,
        PreviewItem = _previews.Grove,
        TextZone = new("You have felled the grove by the road. Want new trees for more wood right now? If you wait, they grow back by themselves."),
        ButtonsConfig = new([Free("Plant them, it's free!")], [Video, OfferButtons.Gems(5)]),
    };

    /// <summary>
    /// The payment buttons and the product come from Sale; setting ButtonsConfig here would
    /// override them. The new prefab repeats the placement as its name.
    /// </summary>
    private RvOfferPopupConfig Gems => Sale(RvOfferWindowType.GemOffer, "GemOffer", "More gems", PurchasingObjects.HardCurrencyPack3) with
    {
        Prefab = new OfferWindow { Settings = ScreenOrder.GemOffer, Flying = (CurrencyType.Gem, Icon.Gem) }.Named("GemOffer"),
        PopupStyle = PopupStylePreset.Violet,
        PreviewItem = _previews.Gems,
        TextZone = new("A few gems short? Here are some more. One waits in the shop every day, too."),
    };

    /// <summary>
    /// The window type says NoAdsPack though the text offers skip tokens, so look this entry up by
    /// that type. Its product is whatever OfferTimes.Sold names.
    /// </summary>
    private RvOfferPopupConfig Tokens => Sale(RvOfferWindowType.NoAdsPack, "SkipTokens", "Skip tokens", OfferTimes.Sold) with
    {
        Prefab = new OfferWindow { Flying = (CurrencyType.SkipRv, Icon.SkipToken) }.Named("SkipTokens"),
        UseTimer = true,
        PopupStyle = PopupStylePreset.Yellow,
        PreviewItem = _previews.Tokens,
        TextZone = new("Each token takes the place of an album photo: the reward is yours at once."),
    };

    public static DownAreaConfig Stats(params StatBonusData[] bonuses) =>
        new(DownAreaMode.ShowStatBonus) { StatBonuses = bonuses, LayoutConfig = new() { Spacing = 56 } };

    /// <param name="placement">The key of its record, which never changes.</param>
    public RvOfferPopupConfig Offer(RvOfferWindowType type, string placement, string title) => new()
    {
        WindowType = type,
        PlacementName = placement,
        Prefab = new OfferWindow().Named(placement),
        HeaderZone = new(title),
        HideAnimationConfig = new(FadeDuration: 0.18f),
        AudioConfig = new(level.Get<GameSounds>().Interface("star", 0.5f), level.Get<GameSounds>().Interface("gift")),
    };

    /// <summary>Nobody grants what such a window shows but the store, so it has no other button, not even the first time.</summary>
    public RvOfferPopupConfig Sale(RvOfferWindowType type, string placement, string title, PurchasingObjects product) => Offer(type, placement, title) with
    {
        HandlerStrategy = new PurchaseHandlerStrategy { ProductData = _products[product] },
        DownAreaConfig = new(DownAreaMode.ShowResources) { LayoutConfig = new() { Spacing = 40, UseCustomSpacing = true } },
        DownAreaProductData = _products[product],
        ButtonsConfig = new([Payment], [Payment]),
    };
}
