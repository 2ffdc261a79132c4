/*
 * Puts together the card of the running mission and hands its pieces to the TaskUI on the
 * outermost box. Build makes the leaves first and keeps them in locals, nests them into the card,
 * and then passes the same objects on, so a piece that is exchanged has to change both in the tree
 * and in what TaskUI is given. Indicator is the template for a single price, and Done makes the
 * celebration that lies over the picture.
 */
using Content.Interface;
using Content.Sounds;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The running mission: what to do, how far it is, what it costs, and a press that shows the way.</summary>
public static class MissionPanel
{
    private const float Width = 540, IconSize = 84;

    /// <summary>
    /// Amount and tick share one box, so that the tick can stand where the number was. The tick and
    /// the words about the saw start switched off, and ResourceUIIndicator gets hold of all four
    /// pieces.
    /// </summary>
    private static readonly Template Indicator = new("Price", one =>
    {
        var amount = new Text { Style = Body };
        var icon = new Image();
        var tick = Picture(Icon.Check.Sprite, 34).Off();
        var atSaw = Label("at the saw", Tiny).Off();
        one.Size(Rectangle.Fit, 40).With(new Row { Gap = Hair }).Holding(
            Box().Size(40, 40).With(icon), Box(Box().With(amount), tick), atSaw);
        one.With(new ResourceUIIndicator { CheckIcon = tick, Icon = icon, ResourceTMP = amount, SawNotice = atSaw });
    });

    public static SceneObject Build()
    {
        var icon = new Image();
        var content = new Group();
        var number = Tag("", Honey, 24).At(1, 1, -26, 28).With(new Shield()); // what sticks out of the card belongs to it
        var description = new Text { Style = Body with { Size = 34 }, Lines = 2, Align = 0 };
        var bar = Progress(Green, 36, isCyclic: false).Named("mission_count");
        var prices = Row(Near).Named("prices");
        var magnifier = Picture(Icon.Find.Sprite, 42).Named("magnifier").At(0, 1, -18, 18).With(new Shield());
        var done = Done().Off();
        var lack = Label("Still to collect", Small.In(Theme.Bad)).Named("lacking");
        // This sits on the very row that it is given as content, and it gets the template rather
        // than finished prices, since how many a mission has is not known here.
        var costs = prices.Add(new TaskResourcesProgressBar { Content = prices, ResourceIndicatorPrefab = Indicator });
        // 84 * 0.88 is about 74, which leaves some 10 of the hole's width free around the picture.
        var subject = Box().Size(IconSize * 0.88f, IconSize * 0.88f).With(icon);
        var picture = Box(subject, magnifier, done).Size(IconSize, IconSize).InHole();
        var marks = RarityMarks.Build();
        var state = Row(Near, lack, marks, prices).Wide();
        var words = Column(Hair, Box().Wide().With(description), state, bar).Wide();
        var why = LedAside.Build().At(0, 1, 30, 46);
        var card = Pressable(Cream, 32, Row(Near, picture, words).Wide()).Pad(12, 10, 22, 12).Size(Width, Rectangle.Fit).Holding(number, why);
        card.Get<Give>().KeepsColors = true; // it does not answer while it celebrates
        var button = card.With(new SimpleButtonUI()).Get<SimpleButtonUI>();
        // The group is on this inner box and TaskUI on the outer one, so what is done to Content
        // reaches the card but not the object that TaskUI itself is on.
        var swelling = Box(card).Named("MissionCard").With(content);
        swelling.Rectangle.Pivot = new(0, 1); // it grows away from the corner, and so stays in the window
        return Box(swelling).Named("mission").With(new TaskUI
        {
            Content = content,
            Icon = icon,
            Description = description,
            TaskNumber = number.FindBelow<Text>()!,
            NumberTag = number,
            Magnifier = magnifier,
            ShowTaskButton = button,
            TaskProgressBar = bar.Get<SliderProgressBar>(),
            ResourceProgressBar = costs,
            LackNotice = lack,
            RarityMarks = marks,
            CompleteVFX = done,
            AnimationPreset = new() { ProgressBarScale = 1.06f, ProgressBarDuration = 0.45f, ShowStartScale = 1.7f, ShowMiddleScale = 1.25f },
        });
    }

    /// <summary>A tick is stamped over the picture, with stars and a few notes.</summary>
    private static SceneObject Done()
    {
        // The side is 84 + 10 = 94 and the corner radius half of that, 47, which makes a round
        // disc of the square.
        var tick = Box(Picture(Icon.Check.Sprite, 96)).Size(IconSize + 10, IconSize + 10).On(static (brush, box) => brush.Raised(box, Cream, box.Width / 2));
        return Box(Box().With(new StarBurst()), tick.Comes(Motions.Stamp)).Size(IconSize, IconSize).With(new Heard("mission-done"));
    }
}
