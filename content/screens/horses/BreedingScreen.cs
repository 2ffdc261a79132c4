/*
 * Make lays out the breeding page and hands its pieces to BreedingUI: two parent slots, the
 * outcome card between them and the strip of horses below. The layout only wires things together;
 * the painters read their cell on each draw, so a newly bound horse shows without a rebuild.
 * Answer plays the screen through Choose, which makes at most one press per run.
 */
using System.Collections;
using Content.Horses;
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The parents face each other across what their foal may become; below them stand all horses to choose from.</summary>
public static class BreedingScreen
{
    /// <summary>
    /// The widths depend on each other: BarWidth is MiddleWidth less the outcome card's side
    /// padding, 800 - 2 * 44 = 712. Change one and the other must follow.
    /// </summary>
    private const float LeastWidth = 1780, CardWidth = 430, CardHeight = 650, MiddleWidth = 800, BarWidth = 712, BestWidth = 104;

    /// <summary>
    /// The image and the three texts are given to the stat and also placed in the boxes, so
    /// whatever is written through the stat appears in the line.
    /// </summary>
    private static readonly Template StatLine = new("BreedingStat", one =>
    {
        var stat = new BreedingStatUI
        {
            IconIMG = new(),
            NameText = new() { Style = Small },
            CurrentStatText = new() { Style = Body, Align = 1 },
            MaxStatText = new() { Style = Body.In(Theme.Good), Align = 1 },
        };
        one.Size(Rectangle.Fill, 56).With(new Row { Gap = Tight }, stat).On(static (brush, box) => brush.Hole(box, 20)).Pad(Near, 0, Near, 0).Holding(
            Box().Size(40, 40).With(stat.IconIMG),
            Box().Size(84, 44).With(stat.NameText),
            Box().Wide().With(stat.CurrentStatText),
            Box().Size(BestWidth, 44).With(stat.MaxStatText));
    });

    internal static readonly Answer Answer = Answer.To<BreedingUI>(Choose);

    public static Template Make(HorseTemplates horses) => Screen.Make("Breeding", one =>
    {
        // 148 and 212 lie 32 to either side of 180, so the two parents are turned by the same
        // amount in opposite directions.
        var left = Parent("first_parent", horses.PreviewTurned(148));
        var right = Parent("second_parent", horses.PreviewTurned(212));
        // One chance for each value of the enum, so a new rarity gets its piece of the bar by
        // itself, but it needs an entry in Rarities too.
        RarityPercentPreviewUI[] chances = [.. Enum.GetValues<Rarity>().Select(Chance)];
        var stats = Stats();
        var traits = HorsePanels.Traits();
        var breed = Press(Green, "Breed", Icon.Heart, 56).Size(400, 108).Confirming().AsButton("breed");
        var odds = Column(Near, Row(Hair, [.. chances.Select(static chance => chance.Object)]), Row(Gap, [.. Rarities.Select(Legend)]));
        var outcome = Column(
            Near,
            Row(Near, Free(Icon.Breed, 76).Swings(Motions.Pulse), Label("The foal may become", Lead)),
            odds.With(new Pale(() => left.Horse == null && right.Horse == null, 0.3f)),
            Row(Gap, stats, Titled(Label("Its traits", Small), traits)).Aligned(0).Wide(),
            Box().Full(),
            breed).Pad(44, Margin, 44, 38).Size(MiddleWidth, CardHeight).OnCard();

        var tip = Label("", On(Plum, 34)).Named("tip");
        var list = HorseCells.Strip();
        var stables = Pressable(Cream, Round, Column(0, Picture(Icon.Stables.Sprite, 92), Label("Horses", Body)))
            .Size(170, HorseCells.TileSize).AsButton("to_stables");
        // As wide as the row above: the middle card, two parent cards and the two gaps between
        // them.
        var choice = Row(0, list, stables).Pad(Near, 0, Margin, Tight).Size(MiddleWidth + 2 * (CardWidth + Gap), Rectangle.Fit);
        var close = Close().At(1, 0, -Margin, Margin).With(new SimpleButtonUI());
        var page = Column(
            Near,
            Banner("Breeding", Plum).Comes(Motions.Drop),
            Row(Gap, left.Object.Comes(Motions.FromLeft), outcome.Comes(Motions.Pop), right.Object.Comes(Motions.FromRight)),
            choice.OnCard().Comes(Motions.Rise),
            Box(tip.Comes(Motions.Fade, 0.3f)).With(new Pale(() => one.World.Find<UnmaskUI>() != null, 0))); // one thing is taught at a time
        one.Add(Veil(Box(page, close).Full()));
        // The bar's width leaves out the gaps between its pieces, so that pieces and gaps together
        // fill BarWidth: four chances would have three gaps taken off. The stats are looked up by
        // the child name "foal_stats", which must stay the same as in Stats.
        one.Add(new BreedingUI
        {
            Settings = ScreenOrder.Breeding,
            OutcomeUI = outcome.Add(new BreedingOutcomeUI
            {
                Slots = [left, right],
                RarityPercentNodes = chances,
                RarityBarWidth = BarWidth - Hair * (chances.Length - 1),
                RarityPercentMinWidth = 78,
            }),
            StatsUI = stats.Child("foal_stats")!.Get<BreedingStatsUI>(),
            ModifiersUI = traits.Get<StableModifiersUI>(),
            HorseCollectionUI = list.Get<HorseCollection>(),
            TipText = tip.Get<Text>(),
            StablesButton = stables.Get<BaseButtonUI>(),
            BreedButton = breed.Get<BaseButtonUI>(),
            CloseButton = close.Get<BaseButtonUI>(),
        });
    }, LeastWidth);

    /// <summary>One press at a time, and none while a lesson shows the way. The ridden horse is chosen last.</summary>
    private static IEnumerable Choose(BreedingUI screen, Hand hand)
    {
        // The wait comes before the checks, so they judge the screen as it stands just before the
        // press.
        foreach (var frame in hand.Wait(1)) yield return frame;
        if (!screen.IsDisplaying || hand.World.Find<UnmaskUI>() is { IsDisplaying: true }) yield break;
        // With no loader or no current task this is false, and the screen counts as having nothing
        // left to do.
        var isFoalDue = hand.World.Find<TaskLoader>()?.CurrentTask?.Objective is BreedHorseObjective or GrowHorseObjective;
        // False sorts before true, so the first unselected horse that is not ridden wins, and a
        // ridden one comes up only when no other is left. With every cell selected the result is
        // null.
        var next = screen.HorseCollectionUI.GetAllStableCells()
            .Where(static cell => !cell.IsSelected)
            .MinBy(static cell => cell.BindingHorse.Personal.ActivityStatus == ActivityStatus.Riding);
        // Between missions, with no foal due, the screen is left open and nothing is pressed.
        if (!isFoalDue && hand.World.Find<BreedingSpotMissions>() is { IsBetweenMissions: true }) yield break;
        // No foal due leads to the close button. With one due, two filled slots lead to the breed
        // button, and fewer to the next horse; if there is none, the press below falls back on
        // closing.
        Component? control = !isFoalDue ? screen.CloseButton : screen.OutcomeUI.SlotsCount == 2 ? screen.BreedButton : next;
        foreach (var frame in hand.Click(control ?? screen.CloseButton)) yield return frame;
    }

    /// <summary>
    /// Puts the empty frame and the horse's card into one box of the same size, and gives both to
    /// the slot. Cell has to run before the slot is made, because it adds the HorseStableCellUI
    /// that the slot then fetches from the card.
    /// </summary>
    private static ParentSlotUI Parent(string name, Template preview)
    {
        var horse = HorsePanels.Preview(preview).Size(432, 504).At(0.5f, 0, 0, -18);
        var card = Box(horse).Named(name).Full();
        HorseCells.Cell(card, PaintParent);
        var empty = Box().Full().GivingWay().On(PaintEmptyFrame).AsButton($"{name}_empty");
        var frame = Box(empty, card).Size(CardWidth, CardHeight);
        return frame.Add(new ParentSlotUI
        {
            Cell = card.Get<HorseStableCellUI>(),
            Preview = horse.Get<HorsePreviewUI>(),
            EmptyButton = empty.Get<BaseButtonUI>(),
        });
    }

    /// <summary>
    /// Both painters take their window from here, so it stays in place when a horse fills the slot.
    /// Its height is fixed, and the words below are placed from its bottom edge: a taller window
    /// pushes them down the card.
    /// </summary>
    private static Rect WindowOf(Rect card) => new(card.X + Gap, card.Y + Gap, card.Width - 2 * Gap, 440);

    private static void PaintEmptyFrame(Brush brush, Rect box)
    {
        var window = WindowOf(box);
        brush.Card(box);
        brush.Hole(window, 30);
        brush.Icon(Icon.Horse.Sprite, window.Middle, 240, White.WithOpacity(0.5f), PaperLip);
        brush.Text("Choose a horse", box.Middle.X, window.Bottom + 76, Lead.In(Soft), 0.5f);
    }

    private static void PaintParent(Brush brush, Rect box, HorseStableCellUI cell)
    {
        var window = WindowOf(box);
        var tone = ToneOf(cell.Rarity);
        // Read without a check, so the cell needs a bound horse before its card is drawn.
        var horse = cell.BindingHorse.Personal.Name;
        brush.Card(box);
        brush.Stage(window, tone);
        brush.Spot(new(window.Middle.X, window.Bottom - 52), 300);
        brush.Text(horse, box.Middle.X, window.Bottom + 44, brush.Fitting(horse, Heading, window.Width), 0.5f);
        var tag = new Rect(window.X + Tight, window.Bottom + 92, 220, 54);
        brush.Raised(tag, tone, 22);
        // The rarity's number is the index into Rarities, so that list must keep the order of the
        // enum.
        brush.Text(Rarities[(int)cell.Rarity].Name, tag.Middle.X, tag.Middle.Y - 2, On(tone, 34), 0.5f);
        brush.Stars(tag.Right + Near, tag.Middle.Y, cell.Stars, NewHorseDataProcessor.MaxStars, 50);
    }

    /// <summary>
    /// Starts with no width, and so takes no room until one is set. The name is in lower case, such
    /// as "chance_rare".
    /// </summary>
    private static RarityPercentPreviewUI Chance(Rarity rarity)
    {
        var tone = ToneOf(rarity);
        var number = Label("", On(ToneOf(rarity), 32)).Named($"chance_{rarity}".ToLowerInvariant());
        return Box(number).Size(0, 72).On((brush, box) => brush.Raised(box, tone, 18))
            .Add(new RarityPercentPreviewUI { Rarity = rarity, RarityText = number.Get<Text>() });
    }

    private static SceneObject Legend((string Name, Tone Tone) rarity) => Row(
        Hair + 2,
        Box().Size(20, 20).On((brush, box) => brush.Panel(box, 10, rarity.Tone.Top, rarity.Tone.Bottom)),
        Label(rarity.Name, Tiny.In(rarity.Tone.Edge)));

    private static SceneObject Titled(SceneObject title, SceneObject panel) => Column(Tight, title, panel).Pad(0, Tight, 0, 0).Wide();

    /// <summary>Each number stands below the name of whom it belongs to.</summary>
    private static SceneObject Stats()
    {
        var parent = new Text { Style = Small, Align = 1 };
        var best = new Text { Style = Small.In(Theme.Good), Align = 1, Value = "Best foal" };
        // Repeats the side padding, the gap and the BestWidth of StatLine, which keeps both
        // headings above their columns.
        var names = Row(Tight, Box().Wide().Named("weaker_parent").With(parent), Box().Size(BestWidth, Rectangle.Fit).With(best)).Pad(Near, 0, Near, 0).Wide();
        var hint = Box(Label("Choose a horse to see what it was born with.", Body.In(Soft), 2, 0.5f).Size(290, 96))
            .Size(Rectangle.Fill, 196)
            .On(static (brush, box) => brush.Hole(box, 20));
        // The hint is a child of the lines and also their placeholder, so both names mean the same
        // object.
        var lines = Column(Near, hint).Named("foal_stats").Wide();
        return Titled(names, lines.With(new BreedingStatsUI { Container = lines, StatUITemplate = StatLine, ParentText = parent, Placeholder = hint }));
    }

    /// <summary>The even chances of an empty screen are no promise, and a tip is no lesson.</summary>
    private sealed class Pale(Func<bool> isPale, float opacity) : Component, ILateStep
    {
        private readonly Group _group = new();

        /// <summary>
        /// Asks again on each late step, so nobody has to report a change. Only the opacity
        /// changes: the object stays active, even at 0.
        /// </summary>
        void ILateStep.LateStep(float seconds) => _group.Opacity = isPale() ? opacity : 1;

        protected override void OnCreated() => Object.Add(_group);
    }
}
