/*
 * Puts the shop together from three things: a table of unit templates, a list of groups that name
 * those units, and the screen that holds them. Installer fills the table from ShopCards and
 * RanchGifts, Listing adds the headers and the group template, and Make builds the window around
 * an empty column. UIShop receives that column and the listing, along with the scroll, the purses
 * and the close button. The chain's own popup goes to the installer beside the shop's.
 */
using Content.Interface;
using Content.Sounds;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>The shop: gems, tokens and the chain of gifts, one group below the other.</summary>
internal static class ShopScreen
{
    /// <summary>
    /// The key of the gem unit in the table and in its group; using the constant in both places
    /// keeps them from drifting apart.
    /// </summary>
    public const string FirstUnit = "gems_panel";

    /// <summary>The scripted player has what he needs.</summary>
    internal static readonly Answer Answer = Answer.To<UIShop>(static (shop, hand) => hand.Click(shop.CloseButton));

    private const float HeaderHeight = 56;

    /// <summary>
    /// The row of units is empty here and is handed to UIShopGroup as the parent for what the group
    /// will show.
    /// </summary>
    private static readonly Template Group = new("Group", static one =>
    {
        var units = Row(Gap).Wide();
        one.Wide().With(new Column { Gap = Tight, Align = 0 }, new UIShopGroup { UnitsParent = units }).Holding(units);
    });

    /// <summary>
    /// Needs the product config and the game sounds in the container, because both are fetched at
    /// once to make the cards.
    /// </summary>
    public static UIShopInstaller Installer(Container scene, SceneObject root)
    {
        var products = scene.Get<PurchaseServiceConfig>();
        var chime = scene.Get<GameSounds>().Interface("gift");
        var cards = new ShopCards(products, chime);
        // These keys are what the groups below refer to, so a unit renamed here must be renamed
        // there too. Listing copies the table and then sets its three header keys, so a unit that
        // bore one of those names would be replaced. The heaps of 1, 3 and 5 stay within the five
        // places that ShopCards can paint.
        Dictionary<string, Template> units = new()
        {
            [FirstUnit] = cards.Gems(),
            ["skip_1"] = cards.Tokens(PurchasingObjects.SkipRvPack1, heap: 1),
            ["skip_2"] = cards.Tokens(PurchasingObjects.SkipRvPack2, heap: 3),
            ["skip_3"] = cards.Tokens(PurchasingObjects.SkipRvPack3, heap: 5),
            ["chain_main"] = ShopCards.Chain(RanchGifts.Make(products, chime)),
            ["daily_horse"] = cards.DailyHorse(),
        };
        // The third group names no header and so falls back on the default in Listing, that of the
        // gifts.
        GroupConfig[] groups =
        [
            new(new UnitConfig(FirstUnit)) { HeaderPrefabKey = "gems_header", HeaderText = "Gems" },
            new(new("skip_1"), new("skip_2"), new("skip_3")) { HeaderPrefabKey = "tokens_header", HeaderText = "Skip tokens" },
            new(new("chain_main"), new("daily_horse")) { HeaderText = "Gifts" },
        ];
        return new(Make(Listing(units, groups)), ChainOfferScreen.Template, root);
    }

    /// <summary>Groups of these units. They may name the headers of gems and tokens; the usual one is that of gifts.</summary>
    public static ShopSpawnConfig Listing(Dictionary<string, Template> units, GroupConfig[] groups) => new()
    {
        GroupPrefab = Group,
        DefaultHeaderPrefabKey = "gifts_header",
        ShopUnitCatalog = new(new Dictionary<string, Template>(units)
        {
            ["gems_header"] = Header(Icon.Gem, "for rarer foals, famous guests and work done at once. Each pile is here once a day."),
            ["tokens_header"] = Header(Icon.SkipToken, "each skips a photo from Rose's album, and you still get its reward. Each pack is here once a day."),
            ["gifts_header"] = Header(Icon.Gift),
        }),
        Groups = groups,
    };

    /// <summary>
    /// Takes the listing as a parameter, so the same window can show other units than those of
    /// Installer.
    /// </summary>
    public static Template Make(ShopSpawnConfig list) => Screen.Make("Shop", one =>
    {
        var groups = Column(Near).Wide().Pad(16, 0, 34, 20);
        // One scroll serves the window, its bar and UIShop, so the three move together.
        var scroll = new Scroll();
        var window = Box(groups).Full().With(scroll, new Crop());
        var scrollBar = ScrollBar(scroll);
        var pattern = Wallpaper.Build();
        var purses = Purses.OfShop().At(0, 0, 40, -30);
        var notice = Label("No real money, ever. Love, Rose", Body with { Size = 36 }).At(1, 0, -60, 20);
        var close = Close().At(1, 0, 22, -22).With(new SimpleButtonUI());
        // Settle begins at the far end, so the card starts at 0.85 of its size and comes to rest
        // at its full one. It waits to be started by hand and is passed to UIShop for that.
        var pop = new CurveScaleTween { Scale = new(0.85f), Curve = Nudges.Settle, Duration = 0.3f, ManualStart = true };
        var card = Box(pattern, Box(window, scrollBar).Full().Pad(30, 62, 24, 20), Banner("Shop", Honey).At(0.5f, 0, 0, -50), purses, notice, close)
            .Size(1500, 960)
            .At(0.5f, 0.5f, 0, 26)
            .OnCard()
            .With(pop);
        one.Add(Veil(card));
        var shop = one.Add(new UIShop
        {
            Settings = ScreenOrder.Shop,
            CloseButton = close.Get<SimpleButtonUI>(),
            PatternMover = pattern.Get<RawImageUvRectMover>(),
            ResourcesUI = purses.Get<ResourcesUI>(),
            CanvasGroup = one.Get<Group>(),
            CurveScaleTween = pop,
            ScrollRect = scroll,
            Content = groups,
            TopOffset = HeaderHeight + Wide,
            SpawnConfig = list,
        });
        // Comes after the shop, which it needs, and lets the flights run over the card.
        one.Add(new UIShopResourcesAnimator { ShopUI = shop, UIParticleAnimator = one.Add(Flights.To(card)) });
    });

    /// <param name="icon">Of what lies below it.</param>
    /// <param name="use">What that is good for, if one might ask.</param>
    private static Template Header(Icon icon, string use = "") => new("Header", one =>
    {
        // Left empty because the title comes from the group's HeaderText, while the words beside
        // it are fixed with the template. For the gifts they are empty.
        var title = Label("", Heading with { Size = 48 });
        var words = Label(use, Body.In(Soft) with { Size = 34 });
        // The hop moves only the picture, while the vanishing below shrinks the whole header to
        // nothing.
        var hop = new CurveMoveTween { Movement = new(0, 14, 0), Curve = Nudges.ThereAndBack, Duration = 0.35f, ManualStart = true };
        var vanish = new CurveScaleTween { Scale = Vector3.Zero, Duration = 0.2f, ManualStart = true };
        one.Size(Rectangle.Fit, HeaderHeight).With(new Row { Gap = Near }, vanish).Holding(Box(Picture(icon.Sprite, 56).With(hop)), title, words);
        one.Add(new UIShopHeader { HeaderText = title.Get<Text>(), MoveTween = hop, ScaleTween = vanish });
    });
}
