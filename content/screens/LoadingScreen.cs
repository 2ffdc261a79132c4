/*
 * Builds the picture shown while a scene loads: the title above, and below it three dots, a
 * progress bar and a tip. One Slider holds the progress. SliderProgressBar is given it to fill,
 * the bar's painter reads it, and Percent turns it into text in the late step, so bar and number
 * agree. Tip picks a saying each time it is enabled, from those that fit the missions done so far.
 */
using Content.Interface;
using Content.Tables;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Early morning over the ranch, while a scene comes.</summary>
public static class LoadingScreen
{
    /// <summary>
    /// Two sayings share this mission name, one until it is done and one after, so just one of them
    /// holds at a time.
    /// </summary>
    private const string Boulder = "breakItems_clear_backyard_1";

    public static readonly Template Template = Screen.Make("Loading", one =>
    {
        var slider = new Slider { IsFixed = true };
        var group = new Group();
        // The painter reads slider.Value at each painting and keeps no copy, so the bar follows
        // the slider without being told.
        var progress = Box(Label("", On(Honey, 38)).With(new Percent(slider)))
            .Named("progress")
            .Size(Rectangle.Fill, 44)
            .With(slider, new SliderProgressBar { Slider = slider, FillDuration = 0.15f })
            .On((brush, box) => brush.Bar(box, slider.Value, Honey));
        SceneObject[] dots = [Dot(), Dot(), Dot()];
        var tip = Box(Label("", Body.In(White)).With(new Tip())).Pad(Margin, Tight, Margin, 12).On(static (brush, box) => brush.Tip(box));
        var state = Column(Near, Row(Near, Label("Loading", On(Honey, 48)), Row(12, dots)), progress, tip);
        // The backdrop is used twice: as a component of the box, and through its Paint as the
        // painter of that same box.
        var backdrop = new ValleyBackdrop(static pictures => pictures.TitlePicture);
        one.Add(Box(Title().At(0.5f, 0, 0, 30), state.Size(780, Rectangle.Fit).At(0.5f, 1, 0, -30))
            .Full()
            .With(group, new Shield(), backdrop)
            .On(backdrop.Paint));
        one.Add(new FaderProgressAnimation
        {
            Settings = ScreenOrder.Fader,
            FadeDuration = 0.2f,
            Content = group,
            ProgressBar = progress.Get<SliderProgressBar>(),
            Dots = [.. dots.Select(dot => dot.Rectangle)],
        });
    });

    private static SceneObject Title()
    {
        var ribbon = Row(Near, Picture(Icon.Horseshoe.Sprite, 62), Label("Ranch", On(Red, 76)), Picture(Icon.Horseshoe.Sprite, 62));
        // The negative gap pulls the ribbon up by 26, so that it overlaps the big name.
        return Column(-26, Label("Willowbend", On(Honey, 190)), ribbon.Pad(56, 6, 56, 12).On(static (brush, box) => brush.Banner(box, Red)));
    }

    /// <summary>
    /// The dark disc reaches 4 further on each side, which makes it 22 wide. Corners of 11 and 7
    /// are half of 22 and 14, so both shapes come out round.
    /// </summary>
    private static SceneObject Dot() => Box().Size(14, 14).On(static (brush, box) =>
    {
        brush.Panel(box.Grow(4), 11, Honey.Edge);
        brush.Panel(box, 7, White);
    });

    /// <summary>Says what the bar shows, and so never runs ahead of it.</summary>
    private sealed class Percent(Slider bar) : Component, ILateStep
    {
        /// <summary>
        /// No percentage is -1, so the first step writes a text even at 0%.
        /// </summary>
        private int _shown = -1;

        void ILateStep.LateStep(float seconds)
        {
            // The cast cuts off and does not round: 0.999 gives 99%, and 100% appears only when
            // the bar is full. The text is set only when the number changes, not in every step.
            var percent = (int)(bar.Value * 100);
            if (percent != _shown) Object.Get<Text>().Value = $"{_shown = percent}%";
        }
    }

    /// <summary>Another one each time. The clock chooses, so that loading takes no chance away from the game.</summary>
    private sealed class Tip : Component
    {
        /// <summary>
        /// Some sayings must stay without a condition. If none held, the remainder in OnEnabled
        /// would divide by zero.
        /// </summary>
        private static readonly Saying[] All =
        [
            new("Stop beside a crate, and the axe does the rest."),
            new("Hands full? Stay beside your work, and your load goes back to its shelf."),
            new("Lost? Press the mission panel and the camera shows the way."),
            new("Guests pay more at places that you have improved."),
            new("Jacob is still hitting that boulder.") { Until = Boulder },
            new("Jacob is looking for another boulder.") { After = Boulder },
        ];

        private ICompletedTasks _tasks = null!;

        protected override void OnEnabled()
        {
            // Four sayings hold at any time and one of the boulder pair joins them, which makes
            // five. At second 37 the choice is 37 % 5 = 2, the third of them.
            var now = Array.FindAll(All, IsTrue);
            Object.Get<Text>().Value = now[World.Clock.UtcNow.Second % now.Length].Words;
        }

        [Inject]
        private void Construct(ICompletedTasks tasks) => _tasks = tasks;

        /// <summary>
        /// A missing name is no condition; if both are given, both must hold.
        /// </summary>
        private bool IsTrue(Saying one) => (one.After == null || IsDone(one.After)) && (one.Until == null || !IsDone(one.Until));

        private bool IsDone(string mission) => _tasks.ContainsTask(MissionTable.Named(mission).Id);
    }

    /// <summary>What holds only after a mission, or until it is done.</summary>
    private sealed record Saying(string Words)
    {
        /// <summary>
        /// Both are mission names as MissionTable.Named knows them, not ids; IsDone looks up the
        /// id.
        /// </summary>
        public string? After { get; init; }
        public string? Until { get; init; }
    }
}
