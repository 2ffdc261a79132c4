/*
 * Teaches verbs that open a screen, light up a button or run a lesson, and values that tell which
 * screens are displayed and which buttons a lesson covers. The one-name Teach wraps a handler into
 * a line, and other word classes use it too. Show is the common way to open a screen: it first
 * hands over the data that some kinds need, then displays it. Names are matched against objects of
 * the current world, and a miss raises the line's error.
 */
using Content.Interface;
using Content.Missions;

namespace Content.Plays;

/// <summary>Lines that show any screen of the scene, wherever the story stands.</summary>
internal static class ScreenWords
{
    public static void Teach(PlayWords words)
    {
        Teach(words, "open-screen", "the name of a screen", Open);
        Teach(words, "highlight", "the name of a control", Highlight);
        Teach(words, "teach", "the name of a lesson", GiveLesson);
        words.Value("screens", Displayed);
        words.CostlyValue("covered", Covered);
    }

    /// <summary>A screen that has to be told what to show gets an example here.</summary>
    /// <param name="onChosen">Hears that somebody was hired or a horse taken.</param>
    public static void Show(UIRootElementMono screen, Action? onChosen = null)
    {
        // Data goes out before the call to Show at the end, and the tests are separate, so a
        // screen that fits several gets all of their examples.
        var messages = screen.World.Container.Get<IMessagingClient>();
        if (screen is ILevelUpUI levelUp) levelUp.Setup(2, Axes.Of(1));
        // Matches only a list of exactly two assistants; with any other count nothing is
        // published, and the screen is shown as it is.
        if (screen is IAssistantSelectionUI && screen.World.Find<AssistantFactory>() is { AssistantsData: [var basic, var star] })
            messages.Publish(new SelectAssistantMessage(basic, star, _ => onChosen?.Invoke(), static () => { }));
        if (screen is IHorseSelectionUI && screen.World.Find<HorsePurchaseSpot>() is { } spot)
            messages.Publish(new ShowHorseSelectionUIMessage(spot.Horses, _ => onChosen?.Invoke()));
        // With an empty stable the message carries null for the horse.
        if (screen is IStablesUI) // as from a box
            messages.Publish(new OpenStablesUIMessage(screen.World.Container.Get<IStableService>().GetAllHorses().LastOrDefault()?.UniqueID));
        // Needs at least one UIShopChainOffer in the scene, since the first is taken without a
        // check.
        if (screen is IUIShopPopupChainOffer chain) chain.Setup(screen.World.All<UIShopChainOffer>()[0].Bundle);
        if (screen is NewHorseUI reveal) reveal.ShowAnyHorseFromStables();
        // The else belongs to this test alone: an offer window only gets its container, while the
        // screens above still go on to Show.
        if (screen is RvOfferWindow offer) offer.SetupContainer(OfferWords.Example());
        else screen.Show();
    }

    /// <summary>A line of a verb and one name, which takes one frame.</summary>
    public static void Teach(PlayWords words, string verb, string what, Action<World, PlayLine, string> show) => words.Line(verb, line =>
    {
        // The name is read and the line's length checked before the step is returned; show runs
        // only when that step is given a stage.
        var name = line.Word(0, what);
        line.EndsAfter(1);
        return PlayWords.Now(stage => show(stage.World, line, name));
    });

    /// <summary>From the lowest to the uppermost.</summary>
    private static string Displayed(IPlayStage stage) => string.Join(' ', stage.World.All<UIRootElementMono>()
        .Where(static screen => screen.IsDisplaying)
        .OrderBy(static screen => screen.Object.FindAbove<Canvas>()?.Order)
        .Select(static screen => screen.Object.Name));

    /// <summary>The buttons of which much lies under a lesson's hand or words.</summary>
    private static string? Covered(IPlayStage stage)
    {
        // Three answers are possible: "no lesson" when no lit target lies on a screen, null when
        // nothing is covered, or the names of the covered buttons.
        if (stage.World.Find<UnmaskUI>() is not { Shown.Target: { } lit } lesson || lit.FindAbove<UIRootElementMono>() is not { } screen) return "no lesson";
        var hand = lesson.Hand.HandRect.OnWindow;
        // The hand counts with a smaller box than it has, by a fifth of its width. Single throws
        // unless exactly one sibling is named "lesson".
        Rect[] covers = [hand.Grow(-hand.Width / 5), lesson.Hand.Object.Parent!.Children.Single(static one => one.Name == "lesson").Rectangle.OnWindow];
        var hidden = screen.Object.All<Button>()
            .Where(one => one.IsWorking && covers.Any(cover => IsHidden(one.Object.Rectangle.OnWindow, cover)))
            .Select(static one => one.Object.Name)
            .ToList();
        return hidden.Count == 0 ? null : string.Join(' ', hidden);

        static bool IsHidden(Rect button, Rect by)
        {
            // More than an eighth has to be covered: for a button of 160 by 50 that is over 1000
            // square pixels, so 40 by 30 counts and 40 by 25 does not. Each cover is measured
            // alone, so two small overlaps do not add up.
            var both = button.Overlap(by);
            return both.Width * both.Height > button.Width * button.Height / 8;
        }
    }

    private static void Open(World world, PlayLine line, string name)
    {
        var screen = world.All<UIRootElementMono>().Find(one => one.Object.Name == name) ?? throw line.Wrong("a screen of this scene", name);
        Show(screen);
    }

    private static void Highlight(World world, PlayLine line, string name)
    {
        // Buttons that are not working are passed over, so a name on a hidden screen does not
        // match in place of a working one.
        var control = world.All<Button>().Find(one => one.IsWorking && one.Object.Name == name) ?? throw line.Wrong("a control that is shown", name);
        var lesson = control.Object.FindAbove<Hud>() != null ? Highlights.OnHud("Press here!") : Highlights.OnScreen("Press here!");
        world.Container.Get<IUnmaskUIService>().SpawnUnmaskUI(lesson with { Target = control.Object }).Show();
    }

    private static void GiveLesson(World world, PlayLine line, string name)
    {
        // An unknown name throws before the runner is touched.
        Queue<TutorialScenario> steps = new(Lessons.Find(name) ?? throw line.Wrong("a lesson", name));
        var runner = world.Scenes.Current!.Container.Get<ITutorialRunner>();
        Next();

        void Next()
        {
            // Next hands itself to the runner as the callback, so each call takes one step from
            // the queue. With two steps, the third call finds it empty and the chain ends.
            if (steps.TryDequeue(out var step)) runner.RunScenario(step, Next);
        }
    }
}
