/*
 * Makes a template for each loading screen listed in All, which the showroom copies and shows.
 * Make gives a builder an empty room as large as the screen, the builder lays its pieces in it and
 * returns a fader that refers to them, and Make puts that fader on the screen itself. The builders
 * share Timing and Order and differ in the fader, the pieces and the times of their own. What is
 * added to the room later lies over what came before, so backdrops go in first and words last.
 */
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>One loading screen of each kind that the game could have in place of its own.</summary>
public static class SampleFaders
{
    private const float Seconds = 0.8f;

    /// <summary>They come and go by their own movement, so the fade that all screens have only keeps the time.</summary>
    private static readonly FadeAnimationAssetInstaller Timing = new() { TargetFade = 1, Duration = Seconds };

    /// <summary>
    /// A copy of the fader's usual settings in which only LiveCycle differs. The shared ones stay
    /// as they are.
    /// </summary>
    private static readonly RootElementSettings Order = ScreenOrder.Fader with { LiveCycle = default };

    /// <summary>
    /// Static fields are set in the order in which they are written. Timing and Order therefore
    /// belong above this one, so that no builder can meet them while they are still null.
    /// </summary>
    public static readonly Template[] All =
    [
        Make("Dark", Dark),
        Make("Circles", Circles),
        Make("Clouds", Clouds),
        Make("Icons", Icons),
        Make("Panorama", Panorama),
        Make("Curtain", Curtain),
        Make("Squares", RandomSquares),
        Make("Ripple", Ripple),
        Make("Bands", Bands),
    ];

    /// <summary>
    /// The inner Add runs first: the room with its shield is in the screen before the builder fills
    /// it, and the fader is added only when its pieces exist.
    /// </summary>
    private static Template Make(string name, Func<SceneObject, BaseSceneFaderAnimation> build) =>
        Screen.Make(name, one => one.Add(build(one.Add(Box().Full().With(new Shield())))));

    private static FaderBlackScreenAnimation Dark(SceneObject room)
    {
        var circle = Picture(Icon.Horseshoe.Sprite, 160);
        var word = Word();
        // The group is on the sheet that holds the circle and the word, so a fade of Content takes
        // all of them along.
        var sheet = room.Add(Plain(Ink).Full().With(new Group()).Holding(circle, word.Size(300, Rectangle.Fit).At(0.5f, 0.66f)));
        return new()
        {
            Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
            Content = sheet.Get<Group>(), Circle = circle, LoadingText = new(word.Get<Text>()),
        };
    }

    private static FaderCircleAnimation Circles(SceneObject room)
    {
        // With a radius of half its side each square is a circle. Scaled by 5 it is 5000 across,
        // enough to cover the window from its middle.
        const float Side = 1000, Covering = 5;
        return new()
        {
            Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
            AnimationItems = [Circle(White, 0.35f) with { ShowFadeOut = true }, Circle(Honey.Top, 0.6f), Circle(Green.Top, Seconds)],
            Logo = room.Add(Picture(Icon.Horseshoe.Sprite, 200)),
        };

        // Each call adds a circle over the ones before. The later ones also take longer to grow,
        // 0.35, 0.6 and 0.8 seconds, so the white one leads, and the green one comes last and
        // covers the others.
        FaderCircleAnimation.AnimationData Circle(Color color, float seconds) =>
            new(room.Add(Plain(color, Side / 2).Size(Side, Side)).Get<Image>(), Covering, 0.1f)
            {
                ShowScaleDuration = seconds, HideScaleDuration = Seconds, HideFadeDuration = Seconds, ScaleEase = Ease.InOutQuad,
            };
    }

    /// <summary>
    /// The initializers run from top to bottom, and each adds to the room as it goes. Their order
    /// is thus the order of the layers: sky, left clouds, right clouds, word. Sorting them
    /// otherwise would hide something.
    /// </summary>
    private static FaderCloudAnimation Clouds(SceneObject room) => new()
    {
        Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
        BackgroundImage = room.Add(Plain(Blue.Top).Full()).Get<Image>(),
        LeftParts = [Cloud(room, 0, 0.05f, -160), Cloud(room, 0, 0.5f, -420), Cloud(room, 0, 0.95f, -60)],
        RightParts = [Cloud(room, 1, 0.1f, 240), Cloud(room, 1, 0.55f, 380), Cloud(room, 1, 1, 140)],
        LoadingText = FadingWord(room),
    };

    /// <summary>
    /// Across is 0 for the left edge and 1 for the right one, and x shifts the cloud from there.
    /// The radius of 110 is half the height of 220, which rounds off the ends, and the two puffs
    /// are full circles in the same way. They are held by the body, so moving the returned image
    /// moves the whole cloud.
    /// </summary>
    private static Image Cloud(SceneObject room, float across, float down, float x)
    {
        var puffs = Box(Plain(White, 150).Size(300, 300).At(0.25f, 0, 0, -110), Plain(White, 190).Size(380, 380).At(0.65f, 0, 0, -170));
        return room.Add(Plain(White, 110).Size(900, 220).At(across, down, x).Holding(puffs.Full())).Get<Image>();
    }

    private static FaderLogosScaleAnimation Icons(SceneObject room)
    {
        Icon[] icons = [Icon.Horse, Icon.Apple, Icon.Saddle, Icon.Hay, Icon.Horseshoe, Icon.Heart];
        // Colours take turns over all six tiles. As a row has three, an odd number, the second row
        // starts with the other colour and a chequered pattern comes out. With an even number to a
        // row the colours would stand in columns.
        SceneObject[] tiles = [.. icons.Select((icon, i) => Plain(i % 2 == 0 ? Honey.Top : Green.Top).Full().Holding(Picture(icon.Sprite, 260)))];
        room.Add(Column(0, Row(0, tiles.AsSpan(0, 3)).Full(), Row(0, tiles.AsSpan(3)).Full()).Full());
        return new()
        {
            Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
            Items = tiles, ItemAppearTime = 0.4f, ItemHideTime = 0.4f, ItemAnimationDelay = 0.06f,
        };
    }

    private static FaderScrollingAnimation Panorama(SceneObject room)
    {
        var picture = new Image { Sprite = Paintings.Morning, IsStretched = true };
        var circle = Picture(Icon.Horseshoe.Sprite, 120);
        var word = Word();
        var (width, height) = (Paintings.Morning.Width, Paintings.Morning.Height);
        // Negative padding makes the picture larger than the room: by its whole width to the
        // right, and by half its height both above and below.
        room.Add(Box(Box().Full().With(picture)).Full().Pad(0, -height / 2f, -width, -height / 2f)); // there is enough of it for the whole way
        // The word has a group of its own, so it can fade apart from the circle beside it.
        room.Add(Row(Gap, circle, word.Size(300, Rectangle.Fit).With(new Group())).At(0.5f, 0.9f));
        return new()
        {
            Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
            FadeImage = picture, LoadingCircle = circle.Get<Image>(), LoadingTextCanvas = word.Get<Group>(), LoadingText = new(word.Get<Text>()),
        };
    }

    private static FaderUpToDownAnimation Curtain(SceneObject room)
    {
        // Both sheets fill the room, one over the other, and part by 1400 upwards and 1400
        // downwards. A window higher than that would still show some of them at the end.
        const float Away = 1400;
        return new()
        {
            Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
            UpImage = Sheet(), DownImage = Sheet(), UpImageTargetY = Away, DownImageTargetY = -Away, AnimationTime = 1.5f,
        };

        // Each call makes a new sheet with a word of its own, as the two have to move apart.
        Rectangle Sheet() => room.Add(Plain(Red.Top).Full().Holding(Word())).Rectangle;
    }

    /// <summary>
    /// The parent of the squares is added before the word, so the squares that are put into it stay
    /// beneath the word.
    /// </summary>
    private static FaderRandomSquareAnimation RandomSquares(SceneObject room) => new()
    {
        Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
        Colors = [Honey.Top, Paper], PartParent = room.Add(Box().Full()), LoadingText = FadingWord(room),
    };

    private static FaderWaveSquareAnimation Ripple(SceneObject room) => new()
    {
        Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
        Colors = [Green.Top, Paper], PartParent = room.Add(Box().Full()), LoadingText = FadingWord(room),
    };

    private static FaderWaveAnimation Bands(SceneObject room)
    {
        // Six bands take turns in plum and paper. The column leaves no gap between them, so
        // together they cover the room, and the fader gets their images in the same order from
        // first to last.
        SceneObject[] bands = [.. Enumerable.Range(0, 6).Select(i => Plain(i % 2 == 0 ? Plum.Top : Paper).Full())];
        room.Add(Column(0, bands).Full());
        return new()
        {
            Settings = Order, ShowAnimationInstaller = Timing, HideAnimationInstaller = Timing,
            Waves = [.. bands.Select(band => band.Get<Image>())], LoadingText = FadingWord(room), AnimationTime = 0.7f,
        };
    }

    private static SceneObject Plain(Color color, float radius = 0) => Box().With(new Image { IsPlain = true, Color = color, Radius = radius });

    private static SceneObject Word() => Label("Loading", On(Honey, 64));

    /// <summary>
    /// The group is on the word alone, so fading it leaves the rest of the room as it is. The word
    /// is added at the moment of the call, so call this after the backdrop is in.
    /// </summary>
    private static Group FadingWord(SceneObject room) => room.Add(Word()).Add(new Group());
}
