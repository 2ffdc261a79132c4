using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Films;

/// <summary>A comic of pictures with captions, three on a page. They are drawn one after the other once the comic is asked for, and not before.</summary>
public static class ComicScreen
{
    private const float Shape = 4f / 3, Between = 0.9f, Breath = 0.4f, LeastWidth = 1860;

    /// <summary>Two small panels lead to a large one: their middles from the middle of the page, their widths, and how crooked they lie.</summary>
    private static readonly (float X, float Y, float Width, float Degrees)[] Places =
    [
        (-565, -268, 590, -1.6f),
        (-555, 232, 590, 1.2f),
        (325, -55, 1080, 0.5f),
    ];

    internal static readonly Answer Answer = Answer.To<ComicController>(static (comic, hand) => hand.Click(comic.SkipButton));

    /// <param name="draw">Tells of each picture when it is finished.</param>
    public static ComicData Make(string name, Func<World, string[]> captions, Func<World, Action<Picture>, IEnumerator<Wait>> draw) =>
        new(Screen.Make(name, one =>
        {
            one.On(PaintAlbum).With(new Shield());
            one.Add(new Drawing(captions, draw));
        }, LeastWidth));

    /// <summary>Faint rays, and a hollow for each picture that is still to come.</summary>
    private static void PaintAlbum(Brush brush, Rect box)
    {
        brush.Panel(box, 0, Color.Hex(0x6B4670), Color.Hex(0x35244A));
        brush.Rays(box.Middle, box.Width * 0.8f, 14, White.WithOpacity(0.07f));
        foreach (var (x, y, width, _) in Places)
            brush.Panel(Rect.Around(box.Middle + new Vector2(x, y), width, width / Shape).Grow(-12), Round, White.WithOpacity(0.06f));
    }

    /// <summary>Draws the comic as soon as there is a game to draw it in.</summary>
    private sealed class Drawing(Func<World, string[]> captions, Func<World, Action<Picture>, IEnumerator<Wait>> draw) : Component
    {
        private readonly List<Sprite> _finished = [];
        private Routine _work;

        protected override void OnDestroyed() => _work.Stop();

        [Inject]
        private void Construct(World world)
        {
            Page[] pages = [.. captions(world).Index().Chunk(Places.Length).Select(Build)];
            foreach (var page in pages) Object.Add(page.Object);
            var skip = Press(Cream, "Skip", size: 40).Named("skip").With(new SimpleButtonUI());
            skip.Get<Button>().Leaves = true; // who drums on Space reads the story
            var next = Press(Green, "Next", Icon.Arrow, 46).Confirming().With(new Shortcut(Key.Escape)).AsButton("next"); // only "Skip" throws pictures away
            var bounce = new ButtonBounce { TargetButton = next };
            Object.Add(Row(Wide, skip, next).At(1, 1, -60, -32).With(bounce));
            Object.Add(new ComicController
            {
                Settings = ScreenOrder.Comic,
                ReadMode = ReadMode.Mixed,
                Pages = pages,
                SkipButton = skip.Get<BaseButtonUI>(),
                ContinueButton = next.Get<BaseButtonUI>(),
                ButtonAnim = bounce,
            });
            _work = world.Routines.Start(Draw(world)); // goes on while the comic is still hidden
        }

        private IEnumerator<Wait> Draw(World world)
        {
            yield return Wait.Frame; // putting up the screen was enough for this one
            using var steps = draw(world, picture => _finished.Add(Sprite.Of($"{Object.Name}-{_finished.Count}", picture)));
            while (steps.MoveNext()) yield return steps.Current;
        }

        private Page Build((int Number, string Caption)[] pictures)
        {
            var page = Box().Full().Named("page");
            var group = new Group();
            List<IReadOnlyList<Panel>> groups = [];
            foreach (var (i, (number, caption)) in pictures.Index())
            {
                var (x, y, width, degrees) = Places[i];
                var content = Framed(number, caption, width).At(0.5f, 0.5f, x, y).Turn(degrees);
                var pop = new ScaleNarrativeTween { InitialScale = Vector3.Zero, ShowAnimationSettings = new(Vector3.One, Between, Ease.OutBack) };
                var panel = new Panel { Tweens = [new(pop, 0)], GlobalDelay = i == 0 && number > 0 ? Breath : 0 }; // the page before it fades away first
                page.Add(content.With(pop, panel));
                groups.Add([panel]);
            }
            return page.With(group, new Page { Groups = groups, CanvasGroup = group }).Get<Page>();
        }

        private SceneObject Framed(int number, string caption, float width) => Box(
            Box(Label(caption, Body with { Size = 38 })).Pad(24, 7, 24, 9).On(static (brush, box) => brush.Raised(box, Honey, 14)).At(0.5f, 1, 0, 18))
                .Size(width, width / Shape)
                .On((brush, box) =>
        {
            brush.Shadow(box.Move(0, 14), 20, 26, Shade);
            brush.Panel(box.Grow(12), 26, White);
            if (number < _finished.Count) brush.Picture(_finished[number], box, 16);
            else brush.Panel(box, 16, PaperLow); // still in the making
            brush.Ring(box.Grow(2), 18, 5, Ink, Ink);
        });
    }
}
