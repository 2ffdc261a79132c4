using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Early morning over the ranch, while a scene comes.</summary>
public static class LoadingScreen
{
    public static readonly Template Template = Screen.Make("Loading", one =>
    {
        var (progress, group) = (Progress(Honey, 44, "{0}%"), new Group());
        SceneObject[] dots = [Dot(), Dot(), Dot()];
        one.Add(Box(
            Label("Willowbend Ranch", On(Honey, 150)).At(0.5f, 0, 0, 40),
            Column(Near,
                Row(Tight, Label("Loading", On(Honey, 60)), Row(6, dots)),
                progress,
                Label("", On(Honey, 34)).With(new Tip())).Size(780, Rectangle.Fit).At(0.5f, 1, 0, -36))
            .Full().With(group, new Shield()).On(static (brush, box) => brush.Cover(box, Paintings.Morning)));
        one.Add(new FaderProgressAnimation
        {
            Settings = ScreenOrder.Fader, FadeDuration = 0.2f,
            Content = group, ProgressBar = progress.Get<SliderProgressBar>(), Dots = [.. dots.Select(dot => dot.Rectangle)],
        });
    });

    private static SceneObject Dot() => Box().Size(14, 14).On(static (brush, box) =>
    {
        brush.Panel(box.Grow(4), 11, Honey.Edge);
        brush.Panel(box, 7, White);
    });

    /// <summary>Another one each time. The clock chooses, so that loading takes no chance away from the game.</summary>
    private sealed class Tip : Component
    {
        private static readonly string[] All =
        [
            "Stand still beside an object and the tool does the rest.", "Full hands first, then the axe: you drop your load when you chop.",
            "Lost? Press the mission panel and the camera shows the way.",
            "Guests pay more at places that you have improved.",
            "Jacob is still hitting that boulder.",
        ];

        protected override void OnEnabled() => Object.Get<Text>().Value = All[World.Clock.UtcNow.Second % All.Length];
    }
}
