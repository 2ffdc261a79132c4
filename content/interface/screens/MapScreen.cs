using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The country in a picture wider than most windows. A click on a place selects it, and Go leads there.</summary>
public static class MapScreen
{
    private const float Half = 540; // half the picture's height, in which its places are given

    public static readonly Template Template = Screen.Make("GlobalMap", one =>
    {
        SceneObject[] places =
        [
            Place(LevelEnum.Ranch, Icon.Shop, -1.06f, 0.06f), Place(LevelEnum.Stables, Icon.Stables, -0.8f, 0.64f),
            Place(LevelEnum.Garden, Icon.Flower, 1.02f, 0.62f), Place(LevelEnum.Forest, Icon.Tree, 1.04f, -0.1f),
        ];
        var go = Press(Green, "Go", Icon.Arrow, 52).Named("go").Size(210, 96).Swings(Ways.Pulse).With(new SimpleButtonUI());
        var country = Box().Named("Country").Size(2600, 1080).On(static (brush, box) => brush.Cover(box, Paintings.Country)).Holding(places).Holding(go);
        var (scroll, close) = (new Scroll { MovesAcross = true, MovesDown = false }, Close().At(1, 0, -28, 28).With(new SimpleButtonUI()));
        one.Add(Box(Box(country).Full().With(scroll), Banner("Map", Honey).At(0.5f, 0, 0, 28).Comes(Ways.Drop), close).Full().With(new Shield())
            .On(static (brush, box) => brush.Panel(box, 0, Color.Hex(0x86D3EE), Color.Hex(0x55AEDB)))); // the sea goes on
        one.Add(new GlobalMapUI
        {
            Settings = ScreenOrder.GlobalMap,
            GoButton = go.Get<SimpleButtonUI>(), CloseButton = close.Get<SimpleButtonUI>(), ScrollRect = scroll,
            LocationButtons = [.. places.Select(place => place.Get<GlobalMapLocationButtonUI>())],
        });
    });

    private static SceneObject Place(LevelEnum level, Icon icon, float x, float y)
    {
        var glow = new Look(static (brush, box) => brush.Raised(box.Grow(7), Honey, 40)) { Opacity = 0 };
        var here = Engine.Tree.Row(Tight, Picture(Icon.Horse.Sprite, 52), Label("You are here", Body)).Pad(18, 10, 24, 12).At(0.5f, 0, 0, -300)
            .On(static (brush, box) => brush.Bubble(box)).Swings(Ways.Bob);
        here.Rectangle.IsFree = true;
        var anchor = Box().At(0.5f, 0.5f, 0, 108);
        anchor.Rectangle.IsFree = true;
        var plate = Engine.Tree.Row(Tight, Picture(icon.Sprite, 60), Label(level.ToString(), Lead), here, anchor).Named(level.ToString()).Pad(16, 6, 28, 8)
            .With(glow)
            .On(static (brush, box) => brush.Raised(box, Cream, 34))
            .With(new Button(), new ScaleTouchHandler { Punch = new() { ClickScaleFactor = 1 } }, new ButtonClickSoundUI());
        return plate.At(0.5f, 0.5f, x * Half, y * Half).With(new GlobalMapLocationButtonUI
        {
            Level = level, TouchHandler = plate.Get<BaseTouchHandlerMono>(), GoButtonAnchor = anchor.Rectangle, CurrentHereIcon = here,
            OutlineAnimator = plate.Add(new UIOutlineAnimator { Targets = [glow] }),
        });
    }
}
