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
            Column(Near,
                Row(Tight, Label("Loading", On(Honey, 60)), Row(6, dots)),
                progress,
                Label("Tip: a brushed horse learns faster", On(Honey, 34))).Size(780, Rectangle.Fit).At(0.5f, 1, 0, -36))
            .Full().With(group, new Shield()).On(static (brush, box) =>
            {
                brush.Panel(box, 0, Color.Hex(0x78C9F5), Color.Hex(0x86BE58)); // until the picture is painted
                brush.Cover(box, Paintings.Morning);
            }));
        one.Add(new FaderProgressAnimation
        {
            Settings = ScreenOrder.Fader, ShowAnimationInstaller = Screen.FadeIn, HideAnimationInstaller = Screen.FadeOut, FadeDuration = 0.2f,
            Content = group, ProgressBar = progress.Get<SliderProgressBar>(), Dots = [.. dots.Select(dot => dot.Rectangle)],
        });
    });

    private static SceneObject Dot() => Box().Size(14, 14).On(static (brush, box) =>
    {
        brush.Panel(box.Grow(4), 11, Honey.Edge);
        brush.Panel(box, 7, White);
    });
}
