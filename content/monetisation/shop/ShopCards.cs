/*
 * Makes the templates for the cards in the shop's rows: gems, skip tokens, a mixed bundle, the
 * daily horse and the chain of gifts. Each method builds a small tree, then adds the component
 * that runs the offer and hands it the texts, buttons and tweens it just made. Gems are cells in a
 * grid and tokens have a plate with a heap, while the other three share the wide Banner.
 * ShopScreen files the templates under the names that its groups list, and RanchGifts borrows the
 * two button makers for its panels.
 */
using Content.Interface;
using Content.Tables;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>What lies in the shop's rows.</summary>
internal sealed class ShopCards(PurchaseServiceConfig products, AudioData chime)
{
    private const float ButtonHeight = 74, BannerHeight = 170;

    private static readonly Color Lilac = Color.Hex(0xE3CBF7), Mint = Color.Hex(0xB5EBE3), Blush = Color.Hex(0xFFC9CF);

    private static readonly TextStyle Amount = Heading with { Size = 50 };

    /// <summary>The more there is to get, the larger the heap: where each piece lies, and how large it is.</summary>
    private static readonly (float X, float Y, float Size)[] Heap =
    [
        (0, 0, 1),
        (-0.5f, 0.12f, 0.8f),
        (0.5f, 0.12f, 0.8f),
        (-0.28f, -0.32f, 0.72f),
        (0.3f, -0.32f, 0.72f),
    ];

    /// <summary>
    /// The order counts. The pack at index i gets a heap of i + 1 pieces, so the fifth uses up all
    /// five places in Heap, and a sixth pack would need a sixth place there. The last one is also
    /// the pack marked as the best.
    /// </summary>
    private static readonly PurchasingObjects[] GemPacks =
    [
        PurchasingObjects.HardCurrencyPack1,
        PurchasingObjects.HardCurrencyPack2,
        PurchasingObjects.HardCurrencyPack3,
        PurchasingObjects.HardCurrencyPack4,
        PurchasingObjects.HardCurrencyPack5,
    ];

    /// <summary>The daily gem and the five packs.</summary>
    public Template Gems() => new("gems_panel", one =>
    {
        SceneObject[] cells = [DailyGem(), .. GemPacks.Select((pack, i) => GemPack(pack, heap: i + 1))];
        // The swell runs along the row: six cells start at 0.1, 0.15 and so on up to 0.35 seconds.
        // The spread into a list runs the query once, so a cell gets one tween.
        List<CurveTweenBase> wave = [.. cells.Select(static (cell, i) => cell.Add(Nudges.Swell(1.05f, delay: 0.1f + i * 0.05f)))];
        one.Wide().With(new Grid { Columns = cells.Length, Gap = Near }).Holding(cells);
        // The cells must hang below the panel by now, since they are gathered from its tree. The
        // amounts come before the handler of the daily gem.
        one.Add(new UIShopGroupOffer
        {
            InitializableCells = [.. one.All<UIHardCurrencyCell>(), .. one.All<DailyGemRewardHandler>()],
            CurveTweensMediator = one.Add(new CurveTweensMediator { Tweens = wave }),
        });
    });

    /// <summary>
    /// The heap must lie between 1 and 5, as its pieces are looked up in Heap. The pack's name
    /// serves both the template and the button.
    /// </summary>
    public Template Tokens(PurchasingObjects pack, int heap) => new(pack.ToString(), one =>
    {
        var amount = Label("", Amount);
        var buy = StoreButton(pack.ToString());
        var pile = Pile(Icon.SkipToken, heap, Mint).Size(200, 134);
        var wiggle = pile.Add(new CurveRotateTween { Rotation = new(0, 0, 6), Curve = Nudges.ThereAndBack, Duration = 0.5f, ManualStart = true });
        var cell = pile.Add(new UIShopResourceCell { ResourceTextCount = amount.Get<Text>() });
        // Only the pack that OfferTimes names gets the countdown; for the others the list is
        // empty.
        IInitializable[] offer = pack == OfferTimes.Sold ? [TimeLeft(pile)] : [];
        one.Wide().With(new Row { Gap = Near }).Holding(pile, Column(0, amount, buy).Wide()).Pad(14, 14, 18, 18).On(Paper);
        one.Add(new UIShopOffer
        {
            ProductData = products[pack],
            RewardButton = buy.Get<RewardButtonUI>(),
            ResourceCells = [cell],
            InitializableCells = offer,
            RotateTween = wiggle,
            PurchaseTween = Cheer(pile),
            PurchaseAudioData = chime,
        });
    });

    /// <summary>Up to three currencies at once, for as long as the offer of tokens runs.</summary>
    public Template Bundle(PurchasingObjects product) => new("bundle", one =>
    {
        // Goods is called three times on purpose, since each cell needs a picture and a text of
        // its own. The populator further down gets this same array and the same product, so it
        // fills the very cells that the offer holds.
        UIShopResourceCell[] cells = [Goods(), Goods(), Goods()];
        var goods = Row(Gap, [.. cells.Select(static cell => cell.Object)]);
        var buy = StoreButton(product.ToString()).Size(260, ButtonHeight);
        Banner(one, Honey, goods, Label("Welcome basket", On(Honey, 52)), buy);
        one.Add(new UIShopOffer
        {
            ProductData = products[product],
            RewardButton = buy.Get<RewardButtonUI>(),
            ResourceCells = cells,
            InitializableCells = [one.Add(new UIResourceCellsPopulator { ProductData = products[product], Cells = cells })],
            LifecycleWindowType = RvOfferWindowType.NoAdsPack,
            PurchaseTween = Cheer(goods),
            PurchaseAudioData = chime,
        });

        static UIShopResourceCell Goods()
        {
            var picture = new Image();
            var amount = Label("", On(Honey, 48));
            var cell = new UIShopResourceCell { ResourceImage = picture, ResourceTextCount = amount.Get<Text>() };
            // Add hands back the component it was given, so the caller gets the cell and reaches
            // the column through its Object.
            return Column(0, Box().Size(96, 96).With(picture), amount).Add(cell);
        }
    });

    public Template DailyHorse() => new("daily_horse", one =>
    {
        var preview = Box().Size(150, 150);
        var buy = StoreButton("daily_horse").Size(260, ButtonHeight);
        Banner(one, Blue, preview, Label("Horse of the day", On(Blue, 52)), buy);
        // The tween hangs on the click itself. The offer's PurchaseTween below is a mediator
        // without tweens, so the preview's movement comes from here.
        buy.Get<RewardButtonUI>().OnClicked += preview.Add(new ShopOfferPurchaseTween()).Play;
        one.Add(new UIShopDailyHorseOffer
        {
            PreviewParent = preview,
            RewardButton = buy.Get<RewardButtonUI>(),
            PurchaseTween = preview.Add(new CurveTweensMediator()), // the horse comes back with the next show
            PurchaseAudioData = chime,
        });
    });

    public static Template Chain(ChainBundleData gifts) => new("chain_main", one =>
    {
        var open = Press(Green, "Open", size: 46).Size(220, ButtonHeight).AsButton("open_gifts");
        var progress = Progress(Honey, 44, isCyclic: false);
        Banner(
            one,
            Plum,
            Free(Icon.Gift, 140).With(new ButtonRotateShaker { Vibrato = 16 }),
            Row(Gap, Label("Ranch gifts", On(Plum, 54)), Label("Eight treats in a row", On(Plum, 36))),
            Row(Gap, progress, open).Wide());
        // The id is asked of the mission table, not written out, so the card and the mission about
        // gifts stay on the same task.
        one.Add(new UIShopChainOffer
        {
            Bundle = gifts,
            ProgressBar = progress.Get<SliderProgressBar>(),
            OpenButton = open.Get<SimpleButtonUI>(),
            IsTutorialDependency = true,
            TaskID = MissionTable.Giving(GiftKind.Button, "Gifts").Id,
        });
    });

    /// <summary>
    /// Puts "buy_" before the name, so "gift" becomes "buy_gift". FreeButton takes its name as it
    /// is.
    /// </summary>
    public static SceneObject StoreButton(string name) => Button($"buy_{name}", RewardButtons.Store());

    public static SceneObject FreeButton(string name) => Button(name, RewardButtons.Free("Free", letters: 38));

    /// <summary>A red dot that is seen while something waits.</summary>
    public static SceneObject Marker() => Badge("!").With(new ScaleNarrativeTween
    {
        ShowAnimationSettings = new(Vector3.One, 0.3f, Ease.OutBack),
        HideAnimationSettings = new(Vector3.Zero, 0.2f, Ease.InBack),
    }).Off();

    /// <summary>
    /// Fills the width it is given. A caller that wants a fixed size sets it afterwards, as the
    /// banners do with 260 and GiftPanel with 240 by 84.
    /// </summary>
    private static SceneObject Button(string name, RewardFace face) => face.Dress(Box().Named(name).Size(Rectangle.Fill, ButtonHeight)).Object;

    /// <summary>While a window offers the same goods, they are to be had once more, and the card says for how long.</summary>
    private static PopupLifecycleButtonListener TimeLeft(SceneObject pile)
    {
        var time = Tag("", Red, 30).At(0, 0, -22, -20).Named("offer_time");
        time.Add(new PopupLifecycleTimerDisplay { WindowType = RvOfferWindowType.NoAdsPack, TimerText = time.FindBelow<Text>()! });
        pile.Add(time);
        // The display and the listener must name the same window type, or the tag would count down
        // for one offer and appear for another.
        return pile.Add(new PopupLifecycleButtonListener { WindowType = RvOfferWindowType.NoAdsPack, AvailableState = time });
    }

    /// <summary>
    /// Inside this class Paper means this painter, not the colour that RanchGifts calls by that
    /// name.
    /// </summary>
    private static void Paper(Brush brush, Rect box) => brush.Plate(box, 30);

    /// <summary>
    /// The swell waits for the mediator to start it. In a gem cell it sits on the pile, while the
    /// swell of the wave sits on the whole cell, so the two do not pull at the scale of one object.
    /// </summary>
    private static CurveTweensMediator Cheer(SceneObject card) => card.Add(new CurveTweensMediator { Tweens = [card.Add(Nudges.Swell(1.08f))] });

    private static SceneObject Pile(Icon icon, int count, Color color) => Box().On((brush, box) =>
    {
        brush.Panel(box, 22, color, Color.Hex(0xFFF6E6));
        brush.Rays(box.Middle, box.Height * 0.6f, 10, Color.Hex(0xFFFFFF, 0.7f));
        // From the fourth piece on the heap also grows upwards, to 0.32 * 80 = 25.6 above its
        // middle, so the whole is moved down by 10.
        var middle = box.Middle + new Vector2(0, count > 3 ? 10 : 0);
        // Painted from the last piece to the first, so the large one in the middle ends on top.
        // The second piece, for example, lies 40 to the left and 9.6 down, at a size of 75.2.
        for (var i = count - 1; i >= 0; i--) brush.Free(icon.Sprite, middle + new Vector2(Heap[i].X, Heap[i].Y) * 80, 94 * Heap[i].Size);
    });

    /// <summary>
    /// This hides the ribbon of the same name that the screens use for their titles: here Banner
    /// turns the object it is given into a wide card.
    /// </summary>
    private static void Banner(SceneObject one, Tone tone, SceneObject picture, params ReadOnlySpan<SceneObject> words) => one
        .Size(Rectangle.Fill, BannerHeight)
        .Pad(30, 0, 34, 10)
        .With(new Row { Gap = Gap })
        .Holding(picture, Column(Hair, words).Aligned(0).Wide())
        .On((brush, box) =>
        {
            brush.Raised(box, tone, 30);
            // The rays spread from behind the picture: 30 of padding and half of a picture 140
            // wide make 100.
            brush.Rays(new(box.X + 100, box.Middle.Y), BannerHeight * 0.55f, 12, Color.Hex(0xFFFFFF, 0.35f));
        });

    /// <summary>
    /// The ribbon stays outside the column, so it takes no room there and can stick out over the
    /// corner.
    /// </summary>
    private static SceneObject Cell(SceneObject pile, SceneObject amount, SceneObject button, SceneObject ribbon) =>
        Box(Column(0, pile.Size(Rectangle.Fill, 124), amount, button).Pad(12, 12, 12, 18).Wide(), ribbon.At(0, 0, -8, -10)).Wide().On(Paper);

    private SceneObject DailyGem()
    {
        var amount = Label("", Amount);
        var marker = Marker();
        var claim = FreeButton("daily_gem").Holding(marker);
        var words = claim.FindBelow<Text>()!;
        var pile = Pile(Icon.Gift, 1, Blush);
        var gift = new DailyGemRewardHandler
        {
            Button = claim.Get<RewardButtonUI>(),
            ButtonText = words,
            NextDay = RewardButtons.UntilNextDay(words.Object),
            Target = marker.Get<ScaleNarrativeTween>(),
        };
        // The gem has no store product, so its currency and amount are given by hand. The amount
        // is read from the handler, which keeps the figure on the card equal to the gift. The
        // doubled braces leave a plain {0} in the format for the number to go into later.
        return Cell(pile, amount, claim, Tag("Every day", Red, 30)).With(gift, new UIHardCurrencyCell
        {
            SourceMode = SourceMode.Manual,
            ManualCurrencyType = CurrencyType.Gem,
            ManualAmount = gift.Amount,
            ManualPlacementName = "DailyGem",
            CountFormat = $"{{0}} {Icon.Gem.Inline}",
            AmountText = amount.Get<Text>(),
            RewardButton = gift.Button,
            TweensMediator = Cheer(pile),
            PurchaseAudioData = chime,
        });
    }

    private SceneObject GemPack(PurchasingObjects pack, int heap)
    {
        var amount = Label("", Amount);
        var buy = StoreButton(pack.ToString());
        var pile = Pile(Icon.Gem, heap, Lilac);
        var half = Label("", Small);
        var ribbon = Tag("Biggest pile", Red, 30);
        var isBest = pack == GemPacks[^1];
        // The words about twice the half pile are hung only on the last pack. Elsewhere the half
        // label is still made and given to the cell, but stands in no row.
        var amounts = isBest ? Row(Tight, amount, Row(0, Label("twice ", Small), half.Named("half_pile"))) : amount;
        return Cell(pile, amounts, buy, ribbon).With(new UIHardCurrencyCell
        {
            ProductData = products[pack],
            AmountText = amount.Get<Text>(),
            AmountMultiplyText = half.Get<Text>(),
            BestLine = ribbon,
            IsBestLine = isBest,
            RewardButton = buy.Get<RewardButtonUI>(),
            TweensMediator = Cheer(pile),
            PurchaseAudioData = chime,
        });
    }
}
