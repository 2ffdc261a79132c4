/*
 * Builds the two panels of the foal pen, one for the time left and one for the stage of growth,
 * and hands them over in a BreedingSpotWUI together with the skip button's templates and spot.
 * Make puts a box into each place, and Timer and StagePanel fill it with labels and marks. Each of
 * them then gives the parts that change to a component on the same panel. Texts start out empty
 * here; the components hold what is needed to fill them.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Horses;

/// <summary>What floats over the foal pen.</summary>
internal static class PenPanels
{
    /// <summary>
    /// Their order is that of the marks on the panel, from the first stage to the last.
    /// </summary>
    private static readonly (GrownStage Stage, string Title)[] Stages =
    [
        (GrownStage.Growing_0, "First steps"),
        (GrownStage.Growing_1, "Long legs"),
        (GrownStage.Growing_2, "Nearly grown"),
    ];

    /// <summary>
    /// The two go by one name and have one size, so either takes the same room at the skip spot.
    /// Only the button inside differs.
    /// </summary>
    private static readonly Template SkipForFree = new("skip_wait", one => RewardButtons.Free("Skip").Dress(one.Size(230, 92)));
    private static readonly Template SkipByVideo = new("skip_wait", one => RewardButtons.Video("Skip").Dress(one.Size(230, 92)));

    /// <param name="canvas">Hangs where the time is to be told.</param>
    /// <param name="stages">One for the stages of the foal's growth.</param>
    /// <param name="skipSpot">Where the button comes up.</param>
    public static BreedingSpotWUI Make(SceneObject canvas, SceneObject stages, SceneObject skipSpot) => new()
    {
        BreedingTimer = Timer(canvas.Add(Box())),
        BreedingStage = StagePanel(stages.Add(Box())),
        SkipButtonPosition = skipSpot,
        SkipButtonTemplateFree = SkipForFree,
        SkipButtonTemplateRV = SkipByVideo,
    };

    private static BreedingTimerUI Timer(SceneObject panel)
    {
        // The title keeps 210 of the column's 380 whatever it says, and the time has what is left
        // beside it.
        var title = Label("", Body).Size(210, 44);
        var time = Label("", Body.In(Soft)).Named("pen_time");
        var bar = Progress(Plum, 24, "");
        return panel.Add(new BreedingTimerUI
        {
            Content = Plate(panel, Column(Hair, Row(Near, title, time), bar).Size(380, Rectangle.Fit)),
            TimerUI = time.Add(new TimerUI { TimerText = time.Get<Text>(), Format = new(TimerFormat.Format_1_22) }),
            TitleText = title.Get<Text>(),
            ProgressBar = bar.Get<SliderProgressBar>(),
        });
    }

    private static BreedingStageUI StagePanel(SceneObject panel)
    {
        // It must be an array and not a lazy query, as it is gone through twice: for the row and
        // for Toggles. A query would call Mark again each time, and the marks on the panel would
        // not be those that get ticked.
        BreedingStageUI.StageNode[] nodes = [.. Stages.Select(static stage => new BreedingStageUI.StageNode(stage.Stage, stage.Title, Mark()))];
        var words = Label("", Body with { Size = 30 }, align: 0.5f).Named("pen_stage").Size(250, 38);
        return panel.Add(new BreedingStageUI
        {
            Content = Plate(panel, Row(Near, words, Row(Near, [.. nodes.Select(static node => node.ToggleElement.Object)]))),
            Toggles = nodes,
            StageText = words.Get<Text>(),
            StageTextFormat = "{0}",
            CompletedText = "Grown up!",
        });
    }

    private static BreedingStageToggleElementUI Mark()
    {
        // Only the tick is handed over as CheckedLook. The hole belongs to the box around it, and
        // so is there for a stage not yet reached too.
        var tick = Box().Full().On(static (brush, box) => brush.Sign(box.Middle, box.Width, Icon.Check.Sprite, Cream));
        return Box(tick).Size(42, 42).InHole().Add(new BreedingStageToggleElementUI { CheckedLook = tick });
    }

    /// <summary>
    /// The Group added last is what comes back, and what both panels give their component as
    /// Content.
    /// </summary>
    private static Group Plate(SceneObject panel, SceneObject content) =>
        panel.Add(content.Pad(Near, Tight, Near, Near).OnPlate()).Add(new Group());
}
