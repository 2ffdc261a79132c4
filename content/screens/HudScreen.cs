/*
 * Builds what is shown around the world during play: level, mission and timers at the left, purse,
 * settings and places at the right, forest, zoom and horse at the lower right. Private methods
 * make the parts and return them with their components already attached and wired to each other.
 * Make then places the parts at the edges, and only after that adds the Hud component, which
 * collects buttons from the finished tree. The story decides, through Opened, which mission opens
 * a gated button; the sounds serve only the level plate.
 */
using Content.Interface;
using Content.Missions;
using Content.Monetisation;
using Content.Sounds;
using Content.Tables;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What lies around the world while playing. The corners at the top stay free, and so does the lower left for the stick.</summary>
public static class HudScreen
{
    /// <summary>
    /// The level plate begins at 22 and is 90 high, so it ends at 112 and the mission at 126 clears
    /// it by 14. The column below begins at 300, which leaves the mission 174.
    /// </summary>
    private const float BelowLevel = 126, BelowMission = 300; // the middle of the upper edge stays free: that is where one is heading
    private const float BelowSettings = 200; // and so do the sides at the rider's height

    public static Template Make(Story story, GameSounds sounds) => Screen.Make("HUD", hud =>
    {
        hud.Add(new QAHideCanvasContent());
        var (level, mission, purse) = (PlayerLevel(sounds), MissionPanel.Build(), Purses.OfHud());
        var settings = IconButton(Icon.Settings, 76, Cream).Named("settings").With(new SettingsButtonUI());
        var (boost, vip, regrowth) = (Boost(), Vip(), Regrowth());
        var shop = Shop();
        var stables = Stables();
        var map = Place("map", Icon.Map, "Map").With(new GlobalMapButtonUI());
        var (forest, zoom, horse) = (Forest(), Zoom(), Horse());
        var pony = PonyButton.Around(Place("pony", Icon.Pony, ""));
        var missionPlace = Box(mission).Named("MissionPlace").With(new ClearsTheArrow());
        var topRight = Column(Near, purse, settings).Aligned(1);
        var left = Column(Near, boost, vip, regrowth).Aligned(0);
        var right = Column(Near, Opened(shop, story, "Shop"), Opened(stables, story, "Stables"), Opened(map, story, "Map"), pony);
        var corner = Row(Near, Opened(forest, story, "Forest"), zoom, horse).Aligned(1);
        hud.Holding(
            left.At(0, 0, Corner, BelowMission).Comes(Motions.FromLeft, 0.3f),
            right.At(1, 0, -Margin, BelowSettings).Comes(Motions.FromRight, 0.3f),
            corner.At(1, 1, -Margin, -34).Comes(Motions.Rise, 0.4f),
            missionPlace.At(0, 0, Corner, BelowLevel).Comes(Motions.FromLeft, 0.1f),
            level.At(0, 0, Corner, 22).Comes(Motions.Drop),
            topRight.At(1, 0, -Corner, 22).Comes(Motions.Drop, 0.2f));
        // Has to follow Holding: hud.All finds only what hangs in the tree already, and Buttons
        // and the gated ones are gathered once, here. The mission's button is left out of Buttons.
        // The purse belongs to two sides, alone to Up_Right and with the settings to Top_Right.
        hud.Add(new Hud
        {
            Settings = ScreenOrder.Hud,
            TaskUI = mission.Get<TaskUI>(),
            ToolLevelUI = level.Get<ToolLevelUI>(),
            ResourcesUI = purse.Get<ResourcesUI>(),
            DamageTimeInUI = boost.Get<DamageTimeInUI>(),
            VipTimerInUI = vip.Get<TimerInUI>(),
            DismountButton = horse.Get<BaseButtonUI>(),
            ForestButton = forest.Get<BaseButtonUI>(),
            GlobalMapButton = map.Get<BaseButtonUI>(),
            StablesCollectionButton = stables.Get<BaseButtonUI>(),
            ShopButton = shop.Get<BaseButtonUI>(),
            Buttons = [.. hud.All<BaseButtonUI>().Except([mission.Get<BaseButtonUI>()])],
            Initializables = [.. hud.All<TaskGatedButton>(), regrowth.Get<RestoreTimerController>(), pony.Get<PonyManagerButton>()],
            SidesData =
            [
                new(HudSideType.Up_Left, level),
                new(HudSideType.Up_Center, missionPlace),
                new(HudSideType.Up_Right, purse),
                new(HudSideType.Top_Right, topRight),
                new(HudSideType.Middle_Left, left),
                new(HudSideType.Middle_Right, right),
                new(HudSideType.Down_Right, corner),
            ],
        });
    });

    /// <summary>Hidden until a mission opens it.</summary>
    private static SceneObject Opened(SceneObject button, Story story, string name)
    {
        // The name is a key and not a label: it must be that of a button some mission in the table
        // gives, since that mission's id picks the task from the story.
        var opener = MissionTable.Giving(GiftKind.Button, name).Id;
        return Box(button).With(new TaskGatedButton { TaskObjective = story[opener] });
    }

    private static SceneObject PlayerLevel(GameSounds sounds)
    {
        var (tool, progress, number) = (new Image(), Progress(Honey, 32, ""), Label("1", On(Honey, 56)));
        var star = Box(Free(Icon.Star, 112), number.At(0.5f, 0.57f)).Size(101, 96);
        // One animator, aimed at the star: it is attached to the plate and also given to
        // ToolLevelUI, which must hold the same one.
        var flights = Flights.To(star);
        return Row(
            Tight,
            star,
            Column(Hair, Label("Level", Small).Wide(), progress).Wide(),
            Box(Box().Size(63, 63).With(tool)).Size(72, 72).InHole())
            .Named("PlayerLevel").Pad(4, 0, 10, 0).Size(420, 90).On(static (brush, box) => brush.Plate(box, 34)).With(flights, new ToolLevelUI
            {
                Icon = Icon.Star.Sprite,
                LevelTMPFormat = "{0}",
                ProgressBar = progress.Get<SliderProgressBar>(),
                LevelTMP = number.Get<Text>(),
                ToolIconIMG = tool,
                ParticleAnimator = flights,
                AudioData = sounds.Interface("count-tick"),
            });
    }

    private static SceneObject Shop()
    {
        var badge = ShopCards.Marker();
        // Attached beside the button and also given to it; its target is the tween of the badge,
        // so the badge has to be made first.
        var listener = new UIShopActivitiesVisibilityListener { Target = badge.Get<ScaleNarrativeTween>() };
        return Place("shop", Icon.Shop, "Shop")
            .Holding(badge)
            .With(listener, new ShopUIButton { UnitId = ShopScreen.FirstUnit, VisibilityListener = listener });
    }

    private static SceneObject Boost()
    {
        var time = Label("00:00", Body);
        return Plate(Icon.Flame, time).Named("Boost").With(new DamageTimeInUI { TimeText = time.Get<Text>() });
    }

    private static SceneObject Vip()
    {
        var time = Label("00:00", Body);
        // Bounce and pulse sit on this inner plate, and the timer on the box around it, so that a
        // change of scale leaves alone the box that the column lays out.
        var plate = PressablePlate(Icon.Crown, time).Named("famous guest");
        var bounce = plate.Add(new BounceNarrativeTween());
        var pulse = plate.Add(new LoopScaleAnimation { TargetScale = new(1.1f), Duration = 0.4f, ManualStart = true });
        return Box(plate).Named("Vip").With(new VipTimerUI
        {
            IdTimeText = VipTimerUI.Id,
            Button = plate.Get<BaseButtonUI>(),
            TimeText = time.Get<Text>(),
            ScaleAnimation = pulse,
            BounceNarrativeTween = bounce,
        });
    }

    /// <summary>The time until the woods have grown back. A press offers to shorten it.</summary>
    private static SceneObject Regrowth()
    {
        var time = Label("00:00:00", Body);
        var plate = PressablePlate(Icon.Tree, time).Named("regrowth");
        // Made on its own because it is needed twice: attached to the box, and as the View of the
        // controller. Its timer writes to the same text that the plate shows.
        var view = new RestoreTimerView
        {
            TimerUI = time.Add(new TimerUI { TimerText = time.Get<Text>() }),
            BounceNarrativeTween = plate.Add(new BounceNarrativeTween()),
        };
        return Box(plate).Named("Regrowth").With(view, new RestoreTimerController
        {
            View = view,
            RestoreButton = plate.Get<BaseButtonUI>(),
            WindowName = "Regrowth",
            RewardText = "The woods grow back at once",
        });
    }

    private static SceneObject PressablePlate(Icon icon, SceneObject text) =>
        Pressable(Cream, 38, Row(Tight, Picture(icon.Sprite, 50), text)).Pad(12, 10, 22, 10).With(new SimpleButtonUI());

    /// <summary>
    /// The icon's box of 72 and the padding of 2 above and below make 76, so that a radius of 38
    /// rounds the ends fully.
    /// </summary>
    private static SceneObject Plate(Icon icon, SceneObject text) =>
        Row(Tight, Box(Picture(icon.Sprite, 50)).Size(72, 72), text).Pad(2, 2, 22, 2).On(static (brush, box) => brush.Plate(box, 38));

    /// <summary>
    /// Adds no logic of its own to the button: a caller attaches the component for its place, such
    /// as GlobalMapButtonUI for the map.
    /// </summary>
    private static SceneObject Place(string name, Icon icon, string label) =>
        Pressable(Cream, 32, Column(0, Picture(icon.Sprite, 72), Label(label, Tiny.In(Ink))).Pad(6, 0, 6, 2)).Size(112, 112).Named(name);

    /// <summary>Its marker calls while a foal has grown up and waits in the pen.</summary>
    private static SceneObject Stables()
    {
        var button = Place("stables", Icon.Stables, "Stables");
        var marker = Badge("!").Named("stables_marker").With(new ButtonScaleShaker { Amplitude = 0.2f, Vibrato = 2, Bias = ScaleBias.Outward }).Off();
        // The chain starts here: grown tracks the stage, call links it with the bounce, and the
        // button gets both as indicators. They sit on the button and not on the marker, which
        // starts switched off.
        var grown = button.Add(new StablesActivityIndicator { TrackedStages = [GrownStage.Grown] });
        var bounce = button.Add(new BounceNarrativeTween { Content = marker });
        var call = button.Add(new StablesUIActivityIndicator { ActivityIndicator = grown, IndicatorTween = bounce });
        return button.Holding(marker).With(new StablesUIButton { Indicators = [grown, call] });
    }

    private static SceneObject Forest()
    {
        // Both lie in one box; each goes with the scene one is in and shows the other, so Ranch
        // gets the tree.
        var (toForest, toRanch) = (Picture(Icon.Tree.Sprite, 67), Picture(Icon.Stables.Sprite, 67));
        return Pressable(Cream, 29, toForest, toRanch).Size(96, 96).Named("forest").With(new SceneToggleButtonUI
        {
            SceneA = new(nameof(LevelEnum.Ranch), toForest),
            SceneB = new(nameof(LevelEnum.Forest), toRanch),
            ConnectedPlaceID = RecordKeys.Builder(LevelEnum.Ranch, "forest_cart"),
        });
    }

    private static SceneObject Zoom()
    {
        var button = IconButton(Icon.ZoomOut, 96, Cream).Named("zoom");
        return button.With(new CameraZoomButtonUI
        {
            Image = button.Get<Image>(),
            ZoomInSprite = Icon.ZoomOut.Sprite,
            ZoomOutSprite = Icon.ZoomIn.Sprite,
        });
    }

    private static SceneObject Horse()
    {
        // The key cap below is only painted, so its word has to be changed together with this
        // shortcut.
        var button = IconButton(Icon.Horse, 136, Honey).Named("horse").With(new Shortcut(Key.Space));
        button.Add(Box().Size(92, 30).At(0.5f, 1, 0, 8).On(static (brush, box) => brush.KeyCap(box, "Space", isDown: false)));
        var hand = Box(Free(Icon.Hand, 130).Turn(180).Swings(Motions.Tap)).Named("hop_off").Size(100, 100).At(0.5f, 0, -20, -90).Off();
        var place = Box(button, hand).With(new DismountHint(hand));
        // The state view gets the whole place, and so the hand with the button, which is why place
        // has to exist first. Only Mounted shows the saddle; None and Dismounted share the horse.
        button.Add(new HorseInteractButtonUI
        {
            StateView = new() { ActiveContent = place }, // nobody calls a horse before he has one
            ButtonIMG = button.Get<Image>(),
            SceneName = [nameof(LevelEnum.Ranch), nameof(LevelEnum.Garden)],
            ButtonStatesVisual = new Dictionary<HorseInteractButtonUI.ButtonState, Sprite>
            {
                [HorseInteractButtonUI.ButtonState.None] = Icon.Horse.Sprite,
                [HorseInteractButtonUI.ButtonState.Mounted] = Icon.Saddle.Sprite,
                [HorseInteractButtonUI.ButtonState.Dismounted] = Icon.Horse.Sprite,
            },
        });
        return place;
    }
}
