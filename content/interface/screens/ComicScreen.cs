using Comics.Core;
using Comics.Tweens;
using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A comic of pictures with captions, three on a page. They are made when the comic is asked for, and not before.</summary>
public static class ComicScreen
{
    private const float Shape = 4f / 3, Between = 0.9f;

    /// <summary>Two small panels lead to a large one: their middles from the middle of the page, their widths, and how crooked they lie.</summary>
    private static readonly (float X, float Y, float Width, float Degrees)[] Places = [(-500, -250, 530, -1.6f), (-490, 215, 530, 1.2f), (285, -25, 960, 0.5f)];

    public static ComicData Make(string name, Func<World, IReadOnlyList<(Sprite Picture, string Caption)>> draw) => new(Screen.Make(name, one =>
    {
        one.On(static (brush, box) => brush.Panel(box, 0, Color.Hex(0x5A3B63), Color.Hex(0x2E1F42))).With(new Shield());
        one.Add(new Drawing(draw));
    }));

    /// <summary>Draws the comic as soon as there is a game to draw it in.</summary>
    private sealed class Drawing(Func<World, IReadOnlyList<(Sprite Picture, string Caption)>> draw) : Component
    {
        [Inject]
        private void Construct(World world)
        {
            Page[] pages = [.. draw(world).Chunk(Places.Length).Select(Build)];
            foreach (var page in pages) Object.Add(page.Object);
            var (skip, next) = (Press(Cream, "Skip", size: 40).Named("skip").With(new SimpleButtonUI()), Press(Green, "Next", Icon.Arrow, 46).Named("next").With(new SimpleButtonUI()));
            var bounce = new ButtonBounce { TargetButton = next };
            Object.Add(Row(Gap, skip, next).At(1, 1, -60, -32).With(bounce));
            Object.Add(new ComicController
            {
                Settings = ScreenOrder.Comic, ShowAnimationInstaller = Screen.FadeIn, HideAnimationInstaller = Screen.FadeOut, ReadMode = ReadMode.Mixed,
                Pages = pages, SkipButton = skip.Get<BaseButtonUI>(), ContinueButton = next.Get<BaseButtonUI>(), ButtonAnim = bounce,
            });
        }

        private static Page Build((Sprite Picture, string Caption)[] pictures)
        {
            var (page, group) = (Box().Full().Named("page"), new Group());
            List<IReadOnlyList<Panel>> groups = [];
            foreach (var (i, (picture, caption)) in pictures.Index())
            {
                var (x, y, width, degrees) = Places[i];
                var content = Framed(picture, caption, width).At(0.5f, 0.5f, x, y).Turn(degrees);
                var pop = new ScaleNarrativeTween { InitialScale = new(0.6f), ShowAnimationSettings = new(Vector3.One, Between, Ease.OutBack) };
                var panel = new Panel { Tweens = [new(pop, 0)] };
                page.Add(content.With(pop, panel));
                groups.Add([panel]);
            }
            return page.With(group, new Page { Groups = groups, CanvasGroup = group }).Get<Page>();
        }

        private static SceneObject Framed(Sprite picture, string caption, float width) => Box(
            Box(Label(caption, Body with { Size = 34 })).Pad(24, 7, 24, 9).On(static (brush, box) => brush.Raised(box, Honey, 14)).At(0.5f, 1, 0, 18)).Size(width, width / Shape).On((brush, box) =>
        {
            brush.Shadow(box.Move(0, 14), 20, 26, Shade);
            brush.Panel(box.Grow(12), 26, White);
            brush.Picture(picture, box, 16);
            brush.Ring(box.Grow(2), 18, 5, Ink, Ink);
        });
    }
}
