using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Interface;

/// <summary>Groups of things that many screens share.</summary>
public static class Parts
{
    private static readonly Curve Spring = new((0, 0), (0.35f, 1), (0.7f, -0.35f), (1, 0));

    /// <summary>Everything that can be pressed. What a press does comes with the button component that is added to it.</summary>
    public static SceneObject Pressable(Tone tone, float radius, params ReadOnlySpan<SceneObject> content) =>
        Box(content).Named("Button").GivingWay(tone, radius);

    /// <summary>Lets an object be pressed.</summary>
    public static SceneObject GivingWay(this SceneObject one, Tone tone, float radius) => one.GivingWay().With(new Face(tone, radius));

    /// <summary>For one that has a look of its own.</summary>
    public static SceneObject GivingWay(this SceneObject one) =>
        one.With(
            new Button(),
            new SmartTouchHandler { Punch = new() { ClickScaleFactor = 1.06f, ClickScaleEase = Spring } },
            new Give(),
            new ButtonClickSoundUI());

    public static SceneObject Press(Tone tone, string text, Icon? icon = null, float size = 44)
    {
        var label = Label(text, On(tone, size));
        if (icon is not { } picture) return Pressable(tone, Round, label).Pad(24, 12, 24, 12);
        var sign = Picture(picture.Sprite, size * 1.15f);
        // An arrow points away from the word.
        return Pressable(tone, Round, picture == Icon.Arrow ? Row(Tight, label, sign) : Row(Tight, sign, label)).Pad(24, 12, 24, 12);
    }

    public static SceneObject IconButton(Icon icon, float size, Tone tone) => Pressable(tone, size * 0.3f, Picture(icon.Sprite, size * 0.7f)).Size(size, size);

    /// <summary>Makes of something pressable a button that only tells its owner of each press. Plays press it by its name.</summary>
    public static SceneObject AsButton(this SceneObject pressable, string name) => pressable.Named(name).With(new SimpleButtonUI());

    /// <summary>Escape presses it, too.</summary>
    public static SceneObject Close() => IconButton(Icon.Close, 72, Red).Named("close").With(new Shortcut(Key.Escape));

    /// <summary>What goes on from here: Space and Enter press it, too, so that a hand may stay on the keys.</summary>
    public static SceneObject Confirming(this SceneObject button) => button.With(new Shortcut(Key.Space), new Shortcut(Key.Enter));

    /// <summary>Lies on a small raised plate of paper.</summary>
    public static SceneObject OnPlate(this SceneObject one) => one.On(static (brush, box) => brush.Plate(box));

    /// <summary>Lies on a large sheet of paper.</summary>
    public static SceneObject OnCard(this SceneObject one) => one.On(static (brush, box) => brush.Card(box));

    /// <summary>Lies in a hollow of the paper.</summary>
    public static SceneObject InHole(this SceneObject one) => one.On(static (brush, box) => brush.Hole(box));

    /// <summary>Darkens and blurs the world behind a popup, and keeps the pointer from it.</summary>
    public static SceneObject Veil(SceneObject popup) => Box(popup).Full().On(static (brush, box) => brush.Blur(box)).With(new Shield(), new PanelSounds());

    /// <summary>Lies along the edge of a list, or on the list itself. A little wider than it looks, so that it is easily held.</summary>
    public static SceneObject ScrollBar(Scroll list)
    {
        const float wide = 26;
        var bar = new ScrollBar(list);
        var one = list.MovesDown ? Box().Size(wide, Rectangle.Fill).At(1, 0) : Box().Size(Rectangle.Fill, wide).At(0, 1);
        one.Rectangle.IsFree = true; // nothing makes room for it
        return one.Named("scroll_bar").With(bar).On((brush, _) => brush.ScrollBar(bar));
    }

    /// <summary>A card with its title on a ribbon over the upper edge.</summary>
    public static SceneObject Card(string title, Tone tone, float width, float height, SceneObject content) =>
        Box(content.With(new FadesFirst()), Banner(title, tone).At(0.5f, 0, 0, -50).Comes(Motions.Drop, 0.1f))
            .Size(width, height)
            .OnCard()
            .Comes(Motions.Pop);

    /// <summary>A card with a button to close it.</summary>
    public static SceneObject Popup(string title, Tone tone, float width, float height, SceneObject content) =>
        Card(title, tone, width, height, content.Full()).Holding(Close().At(1, 0, 22, -22).Comes(Motions.Pop, 0.3f));

    public static SceneObject Banner(string title, Tone tone) =>
        Box(Label(title, On(tone, 68)).Named("title")).Pad(68, 10, 68, 15).On((brush, box) => brush.Banner(box, tone));

    /// <summary>A word on a small coloured plate.</summary>
    public static SceneObject Tag(string text, Tone tone, float size = 34) =>
        Box(Label(text, On(tone, size))).Pad(size * 0.7f, size * 0.12f, size * 0.7f, size * 0.2f).On((brush, box) => brush.Raised(box, tone, size * 0.6f));

    /// <summary>An icon with a soft shadow of its own.</summary>
    public static SceneObject Free(Icon icon, float size) =>
        Box().Named(icon.ToString()).Size(size, size).On((brush, box) => brush.Free(icon.Sprite, box.Middle, size));

    /// <summary>A star with a number in it.</summary>
    public static SceneObject Level(string level, float size) =>
        Box(Free(Icon.Star, size), Label(level, On(Honey, size * 0.5f)).Named("number").At(0.5f, 0.57f)).Size(size * 0.9f, size * 0.86f);

    public static SceneObject Progress(Tone tone, float height, string format = "{0}/{1}", bool isCyclic = true)
    {
        var slider = new Slider { IsFixed = true };
        var text = new Text { Style = Body with { Size = height * 0.9f } };
        return Box(Box().With(text))
            .Named("progress")
            .Size(Rectangle.Fill, height)
            .With(slider, new SliderProgressBar { Slider = slider, ProgressText = text, ProgressTextFormat = format, IsProgressCyclic = isCyclic })
            .On((brush, box) => brush.Bar(box, slider.Value, tone));
    }

    public static SceneObject Stars(int count, float size) =>
        Box().Size(size * 2.8f, size).On((brush, box) => brush.Stars(box.X, box.Middle.Y, count, 3, size));

    /// <summary>What somebody says, with the tip at a part of the width.</summary>
    public static SceneObject Says(string text, Func<float> tip, float width) =>
        Box(Label(text, Lead, 2, 0.5f).Size(width, 100)).Pad(28, 16, 28, 20).On((brush, box) => brush.Bubble(box, tip()));

    /// <summary>An amount with its icon over the left edge.</summary>
    public static SceneObject Purse(Icon icon, SceneObject amount) =>
        Row(Tight, Box(Free(icon, 72)).Size(68, 60), amount).Pad(0, 0, 20, 0).OnPlate();

    /// <summary>A red dot that calls for a look, in the corner of what it is added to. A press on it means that, too.</summary>
    public static SceneObject Badge(string text) =>
        OnCorner(Box().Named("badge").With(new Shield()).On((brush, box) => brush.Badge(box.Middle, text)));

    /// <summary>A red dot that goes on moving. What is shown and hidden is the object around it, so that both may change their size.</summary>
    public static SceneObject LivelyBadge(string text, Component movement) => OnCorner(Box(Badge(text).At(0.5f, 0.5f).With(movement)));

    private static SceneObject OnCorner(SceneObject badge) => badge.Size(38, 38).At(1, 0, 11, -13);
}
