/*
 * Builds the two screens that end a level, Lose and Win. Both put a card into Background, which
 * covers the whole screen, sets the screen's order and returns the button that takes clicks
 * anywhere. Win adds stars that drop into sockets, rays behind the card, and a row that
 * ResultWindow fills with copies of the Reward template. Lose is one shared template, while Win is
 * made for each call, as its stars depend on the trial keys.
 */
using Content.Interface;
using NewUI;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>How a level ends. Nobody wins or loses on the ranch, so they are seen in the showroom alone.</summary>
public static class ResultScreens
{
    private static readonly FadeAnimationSettings Away = new(ToFade: 0);
    /// <summary>
    /// Overshoot grows to 1.2 at 65% of the time and settles at 1, so a star seems to land. Breath
    /// ends at 0 where it began, so it can repeat without a jump.
    /// </summary>
    private static readonly Curve Overshoot = new((0, 0), (0.65f, 1.2f), (1, 1)), Breath = new((0, 0), (0.5f, 1), (1, 0));

    private static readonly Template Reward = new("reward", one =>
    {
        var icon = Picture(Icon.Coin.Sprite, 72);
        var amount = Label("", Lead);
        one.With(new Rectangle()).Add(Row(Tight, icon, amount).Pad(Near, Tight, Gap, Tight).InHole());
        one.Add(new ResourceRewardPanel { Image = icon.Get<Image>(), AmountText = amount.Get<Text>() });
    });

    public static readonly Template Lose = Screen.Make("LoseUI", one =>
    {
        var content = Column(Gap, LevelName(), Picture(Icon.StarEmpty.Sprite, 170), Label("Click anywhere to try again", Body));
        var background = Background(one, Card("Not this time", Red, 760, 470, content.At(0.5f, 0.5f, 0, 20)));
        one.Add(new LoseUI
        {
            ID = ScreenID.LoseUI,
            CanvasGroup = one.Get<Group>(),
            HideOnRegister = true,
            FadeAnimation = Away,
            BackgroundButton = background,
        });
    });

    public static Template Win(bool hasTrialKeys) => Screen.Make("WinUI", one =>
    {
        var rays = Box().Named("rays").Size(1300, 1300).On(static (brush, box) => brush.Rays(box.Middle, box.Width / 2, 16, Color.Hex(0xFFE9B0, 0.5f)));
        // Heights count upwards here: the middle star, at 20, is above its neighbours at -20, and
        // larger, 240 against 190.
        StarsData[] stars = [Star(1, new(-190, -20), 190), Star(2, new(0, 20), 240), Star(3, new(190, -20), 190)];
        var rewards = Row(Gap).Named("rewards").Size(Rectangle.Fit, 90);
        var get = Press(Green, "Get").Size(280, 88).AsButton("get");
        // The sockets come first in the box and the stars after them, so that a star covers its
        // socket when it arrives.
        var sky = Box([.. stars.Select(Socket), .. stars.Select(star => star.Target.Object)]).Size(600, 250);
        var card = Card("Well done!", Honey, 760, 680, Column(Near, LevelName(), sky, rewards, get).At(0.5f, 0.5f, 0, 16));
        var background = Background(one, Box(rays, card));
        var starsUI = one.Add(new StarsUI
        {
            StarsAnimation = new(stars) { ScaleCurve = Overshoot },
            RaysAnimation = new(rays) { ScaleCurve = Breath },
            HasTrialKeys = hasTrialKeys,
        });
        one.Add(new ResultWindow { GetButton = get.Get<SimpleButtonUI>(), RewardHolder = rewards.Rectangle, ResourceRewardPanel = Reward });
        one.Add(new WinUI
        {
            ID = ScreenID.WinUI,
            CanvasGroup = one.Get<Group>(),
            HideOnRegister = true,
            FadeAnimation = Away,
            BackgroundButton = background,
            StarsUI = starsUI,
        });
    });

    /// <summary>
    /// Call it once for each screen, since every call adds another veil. The button is on the veil,
    /// around the content and not beside it.
    /// </summary>
    private static Button Background(SceneObject screen, SceneObject content)
    {
        screen.Get<Canvas>().Order = ScreenOrder.Results;
        var veil = screen.Add(Box(content).Named($"{screen.Name}Background").Full().On(static (brush, box) => brush.Blur(box)));
        return veil.Add(new Button());
    }

    /// <summary>
    /// The label starts empty; LevelPanel is given its text to fill.
    /// </summary>
    private static SceneObject LevelName()
    {
        var label = Label("", Small).Named("level");
        return label.With(new LevelPanel { Text = label.Get<Text>() });
    }

    /// <summary>
    /// A star starts 160 above its place: the first goes from (-190, 140) down to (-190, -20).
    /// </summary>
    private static StarsData Star(int number, Vector2 place, float size) =>
        new(Picture(Icon.Star.Sprite, size).Named($"star-{number}").Rectangle, place + new Vector2(0, 160), place);

    /// <summary>
    /// The layout counts downwards while the star's position counts upwards, so the sign of Y is
    /// turned: -20 becomes 20 below the middle. The socket is a little smaller than its star, 171
    /// for 190, and disappears behind it.
    /// </summary>
    private static SceneObject Socket(StarsData star) =>
        Picture(Icon.StarEmpty.Sprite, star.Target.Width * 0.9f).At(0.5f, 0.5f, star.EndLocalPosition.X, -star.EndLocalPosition.Y);
}
