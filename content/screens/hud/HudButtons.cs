/*
 * Builds the buttons with which the player leaves for other screens and places, changes the view
 * or deals with his horse. Place and Sign give most of them their common look, and each method
 * adds the component that does the work, along with any marker that calls for attention. HudScreen
 * calls the methods once each, arranges the results and fetches the button components from them.
 * Whether a button is there yet is not decided here, except for the horse's, which hides its whole
 * place.
 */
using Content.Interface;
using Content.Missions;
using Content.Monetisation;
using Content.Tables;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The buttons at the right edge and in the lower right corner.</summary>
internal static class HudButtons
{
    /// <summary>
    /// How far to the left of the button's middle the warnings of the horse button appear.
    /// </summary>
    private const float WordsAside = 480;

    public static SceneObject Shop()
    {
        var badge = ShopCards.Marker();
        // One listener is both attached to the button and given to ShopUIButton, so both work with
        // the same state. Its target is the tween on the badge.
        var listener = new UIShopActivitiesVisibilityListener { Target = badge.Get<ScaleNarrativeTween>() };
        return Place("shop", Icon.Shop, "Shop")
            .Holding(Box(badge).Full().With(new SinceLesson("tut_shop_button")))
            .With(listener, new ShopUIButton { UnitId = ShopScreen.FirstUnit, VisibilityListener = listener });
    }

    /// <summary>Its marker calls while a foal has grown up and waits in the pen.</summary>
    public static SceneObject Stables()
    {
        var button = Place("stables", Icon.Stables, "Horses");
        var nudge = new ButtonScaleShaker { Amplitude = 0.2f, Vibrato = 2, Bias = ScaleBias.Outward };
        var marker = LivelyBadge("!", nudge).Named("stables_marker").Off();
        // These components build on one another: the indicator tracks foals at the stage Grown,
        // the bounce moves the marker, and the last one joins the two. The marker starts switched
        // off and waits for them.
        var grown = button.Add(new StablesActivityIndicator { TrackedStages = [GrownStage.Grown] });
        var bounce = button.Add(new BounceNarrativeTween { Content = marker });
        var call = button.Add(new StablesUIActivityIndicator { ActivityIndicator = grown, IndicatorTween = bounce });
        return button.Holding(marker).With(new StablesUIButton { Indicators = [grown, call] });
    }

    public static SceneObject Map() => Place("map", Icon.Map, "Map").With(new GlobalMapButtonUI());

    public static SceneObject Pony() => PonyButton.Build();

    public static SceneObject Forest()
    {
        var toForest = Sign(Icon.Tree, "Forest");
        var toRanch = Sign(Icon.Horseshoe, "Ranch");
        var toGarden = Sign(Icon.Flower, "Garden");
        // All three signs lie on top of each other in one button. On the ranch the sign to the
        // forest belongs, in the forest the one to the ranch: each names where a press leads, not
        // where one is. OtherHome differs, as its sign names the garden itself.
        return Pressable(Cream, 32, toForest, toRanch, toGarden).Size(112, 112).Named("forest").With(new SceneToggleButtonUI
        {
            SceneA = new(nameof(LevelEnum.Ranch), toForest),
            SceneB = new(nameof(LevelEnum.Forest), toRanch),
            OtherHome = new(nameof(LevelEnum.Garden), toGarden),
            ConnectedPlaceID = RecordKeys.Builder(LevelEnum.Ranch, "forest_cart"),
        });
    }

    public static SceneObject Zoom()
    {
        var button = IconButton(Icon.ZoomOut, 96, Cream).Named("zoom");
        // The sprites are crossed: ZoomInSprite takes the ZoomOut icon, which is also the one the
        // button starts with.
        return button.With(new CameraZoomButtonUI
        {
            Image = button.Get<Image>(),
            ZoomInSprite = Icon.ZoomOut.Sprite,
            ZoomOutSprite = Icon.ZoomIn.Sprite,
        });
    }

    public static SceneObject Horse()
    {
        // The same shortcut is attached to the button and handed to HorseInteractButtonUI below.
        var key = new Shortcut(Key.Space) { IsPatient = true, Remembers = true };
        var button = IconButton(Icon.Horse, 136, Honey).Named("horse").With(key);
        button.Add(Box().Size(92, 30).At(0.5f, 1, 0, -14).On(static (brush, box) => brush.KeyCap(box, "Space", isDown: false)));
        // It has no size and shows nothing; it only marks a position.
        var words = Box().Size(0, 0).At(0.5f, 0, -WordsAside, -20); // from there they fit into the window
        // The eye and the mark for the words are beside the button in this box, not in it. As the
        // box is the ActiveContent below, they come and go together with the button.
        var place = Box(button, HorseWatch.Build().At(0.5f, 0, 0, -44), words);
        button.Add(new HorseInteractButtonUI
        {
            StateView = new() { ActiveContent = place }, // nobody calls a horse before he has one
            ButtonIMG = button.Get<Image>(),
            Shortcut = key,
            PopupWarningMessagePosition = words,
            SceneName = [nameof(LevelEnum.Ranch), nameof(LevelEnum.Forest), nameof(LevelEnum.Garden)],
            ButtonStatesVisual = new Dictionary<HorseInteractButtonUI.ButtonState, Sprite>
            {
                [HorseInteractButtonUI.ButtonState.None] = Icon.Horse.Sprite,
                [HorseInteractButtonUI.ButtonState.Mounted] = Icon.Saddle.Sprite,
                [HorseInteractButtonUI.ButtonState.Dismounted] = Icon.Horse.Sprite,
            },
        });
        return place;
    }

    public static SceneObject Sign(Icon icon, string label) => Column(0, Picture(icon.Sprite, 72), Label(label, Tiny.In(Ink))).Pad(6, 0, 6, 2);

    private static SceneObject Place(string name, Icon icon, string label) => Pressable(Cream, 32, Sign(icon, label)).Size(112, 112).Named(name);
}
