using Content.Sounds;
using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The running mission: what to do, how far it is, what it costs, and a press that shows the way.</summary>
public static class MissionPanel
{
    private const float Width = 580, IconSize = 94;

    private static readonly Template Indicator = new("Price", one =>
    {
        var (amount, icon) = (new Text { Style = Body }, new Image());
        var tick = Picture(Icon.Check.Sprite, 34).Off();
        one.Size(Rectangle.Fit, 52).With(new Row { Gap = Hair }).Holding(
            Box().Size(48, 48).With(icon), Box(Box().With(amount), tick));
        one.With(new ResourceUIIndicator { CheckIcon = tick, Icon = icon, ResourceTMP = amount });
    });

    public static SceneObject Build()
    {
        var (icon, content) = (new Image(), new Group());
        var (number, description) = (new Text { Style = Small, Align = 0 }, new Text { Style = Lead with { Size = 40 }, Lines = 2, Align = 0 });
        var (bar, prices) = (Progress(Green, 36, isCyclic: false), Row(Near).Named("prices"));
        var magnifier = Picture(Icon.Find.Sprite, 52).Named("magnifier").At(1, 0, 10, -10);
        var done = Done().Off();
        var costs = prices.With(new TaskResourcesProgressBar { Content = prices, ResourceIndicatorPrefab = Indicator }).Get<TaskResourcesProgressBar>();
        var card = Pressable(Cream, 36, Row(Near,
            Box(Box().Size(IconSize * 0.88f, IconSize * 0.88f).With(icon), done).Size(IconSize, IconSize).On(static (brush, box) => brush.Hole(box)),
            Column(Hair, Box().Wide().With(number), Box().Wide().With(description), bar, prices).Wide()).Wide(),
            magnifier).Pad(12, 11, 28, 14).Size(Width, Rectangle.Fit);
        card.Get<Give>().KeepsColors = true; // it does not answer while it celebrates
        var button = card.With(new SimpleButtonUI()).Get<SimpleButtonUI>();
        var swelling = Box(card).With(content);
        swelling.Rectangle.Pivot = new(0.5f, 1); // its top edge stays in the window
        return Box(swelling).Named("mission").With(new TaskUI
        {
            Content = content, Icon = icon, Description = description, TaskNumber = number, Magnifier = magnifier, ShowTaskButton = button,
            TaskProgressBar = bar.Get<SliderProgressBar>(), ResourceProgressBar = costs, CompleteVFX = done,
            AnimationPreset = new() { ProgressBarScale = 1.06f, ProgressBarDuration = 0.45f, ShowStartScale = 1.7f, ShowMiddleScale = 1.25f },
        });
    }

    /// <summary>A tick is stamped over the picture, with stars and a few notes.</summary>
    private static SceneObject Done()
    {
        var tick = Box(Picture(Icon.Check.Sprite, 96)).Size(IconSize + 10, IconSize + 10).On(static (brush, box) => brush.Raised(box, Cream, box.Width / 2));
        return Box(Box().With(new StarBurst()), tick.Comes(Ways.Stamp)).Size(IconSize, IconSize).With(new Heard("mission-done"));
    }
}
