/*
 * Builds the map: a country that can be dragged sideways, four places on it, and a title and close
 * button that stay where they are. Where a place sits comes from the scenery plan, projected by
 * the same map shot that gives the picture its size, so the plates land on what is painted there.
 * Place makes one plate with all that its location button needs, and GlobalMapUI receives the
 * plates together with the one Go button that they share.
 */
using Content.Films;
using Content.Interface;
using Content.Scenes;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The country in a picture wider and higher than most windows. A click on a place selects it, and Go leads there.</summary>
public static class MapScreen
{
    /// <summary>
    /// In a window of the least width the country is 2100 - 1920 = 180 wider than what is seen, and
    /// that is all it can be dragged.
    /// </summary>
    private const float LeastWidth = 1920, CountryWidth = 2100; // all four places are seen at once, however it is dragged
    private const float OneByOne = 0.12f; // seconds

    /// <summary>The arrow leads through doors, so the scripted player only looks.</summary>
    internal static readonly Answer Answer = Answer.To<GlobalMapUI>(static (map, hand) => hand.Click(map.CloseButton));

    public static readonly Template Template = Screen.Make("GlobalMap", one =>
    {
        var plan = SceneryFile.Read(ValleyPictures.Plan);
        SceneObject[] places =
        [
            Place(plan, LevelEnum.Ranch, Icon.Horseshoe),
            Place(plan, LevelEnum.Stables, Icon.Stables),
            Place(plan, LevelEnum.Garden, Icon.Flower),
            Place(plan, LevelEnum.Forest, Icon.Tree),
        ];
        // The places pop up one after another, at 0, 0.12, 0.24 and 0.36 seconds.
        foreach (var (i, place) in places.Index()) place.Comes(Motions.Pop, OneByOne * i);
        var go = Press(Green, "Go", Icon.Arrow, 52).Size(210, 96).Swings(Motions.Pulse).Confirming().AsButton("go");
        var backdrop = new ValleyBackdrop(static pictures => pictures.MapPicture);
        // Go is held by the country and not by the screen, so it travels with the places when the
        // map is dragged. The picture is painted around the middle in its own size, whatever the
        // size of the box, because the places are also counted from the middle.
        var country = Box(places).Named("Country").Size(CountryWidth, Rectangle.Fill).With(backdrop).Holding(go)
            .On((brush, box) => backdrop.Paint(brush, Rect.Around(box.Middle, ValleyShots.Map.Width, ValleyShots.Map.Height)));
        var scroll = new Scroll { MovesAcross = true, MovesDown = false };
        var close = Close().At(1, 0, -28, 28).With(new SimpleButtonUI());
        var title = Banner("Map", Honey).At(0.5f, 0, 0, 28).Comes(Motions.Drop);
        // Only the country is inside the scrolling box; title and close button lie beside it and
        // so do not move.
        one.Add(Box(Box(country).Full().With(scroll), title, close).Full().With(new Shield()).On(PaintWoods));
        one.Add(new GlobalMapUI
        {
            Settings = ScreenOrder.GlobalMap,
            GoButton = go.Get<SimpleButtonUI>(),
            CloseButton = close.Get<SimpleButtonUI>(),
            ScrollRect = scroll,
            LocationButtons = [.. places.Select(place => place.Get<GlobalMapLocationButtonUI>())],
        });
    }, LeastWidth);

    /// <summary>Beyond the picture, the woods go on.</summary>
    private static void PaintWoods(Brush brush, Rect box) => brush.Panel(box, 0, Color.Hex(0x6FA055), Color.Hex(0x4F8246));

    private static SceneObject Place(Scenery plan, LevelEnum level, Icon icon)
    {
        // The plan must have exactly one place with the name of the level. Single throws if there
        // is none or a second one, so renaming a LevelEnum value means renaming the place as well.
        var spot = plan.Places.Single(place => place.Name == level.ToString());
        var seen = ValleyShots.Map.InPicture(spot.Position);
        // The glow starts invisible, and is handed to the outline animator below as its target.
        var glow = new Look(static (brush, box) => brush.Raised(box.Grow(7), Honey, 40)) { Opacity = 0 };
        var here = Row(Tight, Picture(Icon.Horse.Sprite, 52), Label("You are here", Body)).Pad(18, 10, 24, 12).At(0.5f, 0, 0, -100)
            .Named("here").On(static (brush, box) => brush.Bubble(box)).Swings(Motions.Bob);
        // The row would otherwise line up the bubble and the anchor beside the name. Free, they
        // keep their own positions: the bubble 100 above the upper edge, the anchor 108 below the
        // middle.
        here.Rectangle.IsFree = true;
        var anchor = Box().At(0.5f, 0.5f, 0, 108);
        anchor.Rectangle.IsFree = true;
        var plate = Row(Tight, Picture(icon.Sprite, 60), Label(level.ToString(), Lead), here, anchor).Named(level.ToString()).Pad(16, 6, 28, 8)
            .With(glow)
            .On(static (brush, box) => brush.Raised(box, Cream, 34))
            .With(new Button(), new ScaleTouchHandler { Punch = new() { ClickScaleFactor = 1 } }, new ButtonClickSoundUI());
        // The touch handler has to be on the plate by now, because Get looks for it here.
        return plate.At(0.5f, 0.5f, seen.X, seen.Y).With(new GlobalMapLocationButtonUI
        {
            Level = level,
            TouchHandler = plate.Get<BaseTouchHandlerMono>(),
            GoButtonAnchor = anchor.Rectangle,
            CurrentHereIcon = here,
            OutlineAnimator = plate.Add(new UIOutlineAnimator { Targets = [glow] }),
        });
    }
}
