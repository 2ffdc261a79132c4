/*
 * Builds a whole offer window out of a few options. Named turns the options into a template, and
 * building that runs Build: the stage and sheet first, then the card with its veil, the distant
 * preview stage, the panel of entry tweens and, if asked for, the flying currency. Extend runs
 * next, and the RvOfferWindow that ties the parts together is added last. Parts that depend on the
 * offer, such as the discount, timer and words, start switched off and carry the component that
 * fills them.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>The upright card that all offers share: a stage with the thing on it, what it brings, a few words, and the buttons.</summary>
internal sealed record OfferWindow
{
    /// <summary>
    /// The width of the stage and the lower area. The card is 600 + 2 × 40 = 680 wide, and the
    /// padding of the sheet takes the 80 away again.
    /// </summary>
    public const float InnerWidth = 600;

    /// <summary>
    /// Sharpness is the number of picture pixels for each unit of layout.
    /// </summary>
    private const float StageHeight = 370, Side = 40, Sharpness = 1.25f;

    /// <summary>Far from everything that the player sees.</summary>
    private static readonly Vector3 Backstage = new(1000), Eye = new(0, 0.9f, -6);

    public RootElementSettings Settings { get; init; } = ScreenOrder.OfferWindow;

    /// <summary>The title is the one that each request brings.</summary>
    public bool IsNamedByRequest { get; init; }

    /// <summary>What flies to its purse after a purchase. Such a window shows the purses above its veil.</summary>
    public (CurrencyType Currency, Icon Icon)? Flying { get; init; }

    /// <summary>Adds to the window what only this one has.</summary>
    public Action<SceneObject>? Extend { get; init; }

    /// <summary>For a window without a config. It is given the window.</summary>
    public Func<SceneObject, RvOfferWindowHandler>? Handler { get; init; }

    /// <summary>Is given the card.</summary>
    public Func<SceneObject, IPopupCloseAnimation>? CloseAnimation { get; init; }

    public Template Named(string name) => new(name, Build);

    private void Build(SceneObject one)
    {
        var picture = Box().Full().With(new Image());
        var spawnArea = Box().Full();
        var timer = Timer();
        // The picture goes in first so that the spawn area, the discount and the timer lie over
        // it.
        var stage = Stage(picture, spawnArea, Discount(), timer);
        var reward = Label("", Lead, 2, 0.5f).Named("reward").Wide();
        var downArea = Box().Named("DownArea").Size(InnerWidth, Rectangle.Fit).Off();
        var buttons = Column(Gap).Named("Buttons").Wide().Pad(0, Near, 0, 0);
        var sheet = Column(Near, stage, DownAreaHeader(), downArea, reward, Words(), buttons).Pad(Side, 74, Side, 48).Wide();
        var card = Card("", Red, InnerWidth + 2 * Side, Rectangle.Fit, sheet).At(0.5f, 0.5f, 0, 20);
        var title = card.Child("title")!.Get<Text>();
        var close = card.Add(Close().At(1, 0, 22, -22).Comes(Motions.Pop, 0.3f));
        card.Add(new HeaderZone { PrefabLinks = new(title, HeaderIcon(stage)) });
        var content = one.Full().Add(Veil(Box(Sunbeams(), card).Full()).Comes(Motions.Fade));
        // The preview hangs on the window itself and not inside the veil, since it is a scene far
        // away whose camera draws into the picture.
        var preview = AddPreviewStage(one, picture);
        var buttonsIn = buttons.Add(new Mediator());
        // The thing comes in at 0.1 and the buttons at 0.2. The second mediator is also the parent
        // that the controller gets for its buttons, so they come in with the panel.
        var panel = content.Add(new Panel { Tweens = [new(preview.ItemMediator, 0.1f), new(buttonsIn, 0.2f)] });
        var flights = AddFlights(content, stage);
        // Extend comes after the panel, which it may read, and before the zones are gathered, so
        // that a zone it adds to the card is registered. The RvOfferWindow does not exist yet at
        // this point, nor when Handler is called.
        Extend?.Invoke(one);
        one.Add(new RvOfferWindow
        {
            Settings = Settings,
            PlacementName = one.Name,
            Content = content.Add(new Group()),
            CloseButton = close.Add(new SimpleButtonUI()),
            ButtonsController = buttons.Add(new RvOfferButtonsController { ButtonParent = buttonsIn }),
            Panel = panel,
            Stage = preview,
            MoneyText = reward.Get<Text>(),
            NameText = IsNamedByRequest ? title : null,
            DownArea = downArea,
            ContentSpawnArea = spawnArea,
            LifecycleTimerDisplay = timer.Get<PopupLifecycleTimerDisplay>(),
            RegisteredZones = card.All<IPopupZone>(),
            SuccessAnimator = flights,
            InitializableObjects = flights?.Purses is { } purses ? [purses] : [],
            Handler = Handler == null ? null : one.Add(Handler(one)),
            CloseAnimation = CloseAnimation?.Invoke(card),
        });
    }

    private static SceneObject Stage(params ReadOnlySpan<SceneObject> things)
    {
        var backdrop = new Image { IsPlain = true, Radius = 28, Color = Honey.Top };
        return Box(things).Named("Stage").Size(InnerWidth, StageHeight).With(backdrop, new MainPopupZone { BackgroundImage = backdrop }).On(Light);

        static void Light(Brush brush, Rect box)
        {
            brush.Window(box, Color.Hex(0xFFFFFF, 0), Color.Hex(0xFFFFFF, 0.62f));
            // The rays are 259 long, but the stage reaches only 185 above and below its middle, so
            // they are cut to the box. The old sight is put back afterwards, or whatever is drawn
            // next would be turned and cut too.
            var outer = brush.Sight;
            // The remainder keeps the angle below one full turn before it becomes a float, so that
            // a long running time does not make the motion coarse.
            brush.Sight = outer.Within(box).Pose(box.Middle, Vector2.One, (float)(brush.Time * 0.12 % Math.Tau), default);
            brush.Rays(box.Middle, box.Height * 0.7f, 12, Color.Hex(0xFFFFFF, 0.6f));
            brush.Sight = outer;
        }
    }

    /// <summary>
    /// Much wider than the card's 680, so that the beams show on both sides of it.
    /// </summary>
    private static SceneObject Sunbeams() =>
        Box().Size(1700, 1700).Swings(Motions.Turn).On(static (brush, box) => brush.Rays(box.Middle, box.Width / 2, 18, Color.Hex(0xFFE9B0, 0.22f)));

    private static Image HeaderIcon(SceneObject stage) => stage.Add(Box().Size(84, 84).At(0, 1, 16, -14).Off()).Add(new Image { Shade = Shade });

    private static SceneObject Discount()
    {
        var sticker = new Image { Shade = Shade };
        var label = Label("", On(Red, 50));
        // Starts clear, so that without a style there is no ribbon behind the words.
        var ribbon = new Image { IsPlain = true, Radius = 18, Color = Color.Clear };
        return Box(Box().Size(140, 140).With(sticker), Box(label).Pad(Near, 0, Near, Hair).At(0.5f, 0.5f, 0, 4).With(ribbon))
            .Named("Discount")
            .At(1, 1, -14, -10)
            .Turn(8)
            .Comes(Motions.Stamp, 0.6f)
            .Off()
            .With(new DiscountZone
            {
                TextLabel = label.Get<Text>(),
                BackgroundImage = ribbon,
                VariantImage = sticker,
                VariantSprites = new Dictionary<DiscountVariant, Sprite>
                {
                    [DiscountVariant.Badge] = Icon.Rosette.Sprite,
                    [DiscountVariant.Stamp] = Icon.Star.Sprite,
                },
            });
    }

    private static SceneObject Timer()
    {
        var time = Label("00:00", Body with { Size = 32 }).Named("time left");
        return Row(Tight, Picture(Icon.Clock.Sprite, 40), time)
            .Pad(12, 6, 20, 6)
            .At(0, 0, 16, 16)
            .OnPlate()
            .Off()
            .With(new PopupLifecycleTimerDisplay { TimerText = time.Get<Text>() });
    }

    private static SceneObject DownAreaHeader()
    {
        var label = Label("", Small).Off();
        return label.With(new DownAreaHeaderZone { TextLabel = label.Get<Text>() });
    }

    private static SceneObject Words()
    {
        var label = Label("", Body with { Size = 34 }, 3, 0.5f).Named("words").Wide();
        var ground = new Image { IsPlain = true, Radius = Round, Color = Color.Clear };
        return Box(label).Wide().Pad(Tight, Hair, Tight, Hair).Off().With(ground, new TextZone { TextLabel = label.Get<Text>(), BackgroundImage = ground });
    }

    /// <summary>Its camera sees about 2.5 metres from top to bottom, around the origin of the preview.</summary>
    private static PreviewStage AddPreviewStage(SceneObject window, SceneObject picture)
    {
        var stage = window.AddChild("Backstage", Backstage);
        // Looks back at the origin of the stage, about 6.07 metres away. With a field of view of
        // 24 degrees that gives 2 × 6.07 × tan 12° = 2.58 metres of height.
        var eye = stage.AddChild("Eye", Eye, Angles.Look(-Eye));
        // The picture is 750 by 462 pixels: the cast drops the half of 462.5.
        return stage.Add(new PreviewStage
        {
            Camera = eye.Add(new PictureCamera((int)(InnerWidth * Sharpness), (int)(StageHeight * Sharpness)) { FieldOfView = 24 }),
            Picture = picture.Get<Image>(),
            ItemMediator = stage.Add(new Mediator()),
        });
    }

    private GemsSuccessAnimator? AddFlights(SceneObject content, SceneObject stage)
    {
        // Without Flying there are no purses and no animator, and Build then gives the window an
        // empty list of things to initialise.
        if (Flying is not var (currency, icon)) return null;
        var purses = content.Add(Purses.OfShop().At(1, 0, -28, 28));
        // Added after the purses, so that what flies passes over them.
        var sky = content.Add(Box().Full());
        return sky.Add(new GemsSuccessAnimator
        {
            ParticleAnimator = sky.Add(Flights.To(sky)),
            FromUI = stage.Rectangle,
            Purses = purses.Get<ResourcesUI>(),
            CurrencyType = currency,
            Icon = icon.Sprite,
        });
    }
}
