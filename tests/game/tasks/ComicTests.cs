/// <summary>A comic of two pages, with two panels on the first and one on the second.</summary>
public sealed class ComicTests : IDisposable
{
    private readonly TestWorld _test = new(static game =>
    {
        new MessagingServiceInstaller().Install(game);
        new UIElementGroupsInstaller(new()).Install(game);
        new UIRootInstaller(new("UIRoot", static root => root.Add(new UIRoot()))).Install(game);
        new UIChainServiceInstaller().Install(game);
        new InputInstaller().Install(game);
    });
    /// <summary>
    /// Holds the panels of both pages, in the order in which Sheet makes them.
    /// </summary>
    private readonly List<SceneObject> _panels = [];
    private readonly FakeTouch _next = new(), _skip = new();
    private int _ends;

    /// <summary>
    /// Counts panels that have grown to full size on a page that can be seen. Those of a page
    /// already turned stay in the list but drop out through the opacity of their page, which is why
    /// the count falls from 2 to 1.
    /// </summary>
    private int Seen => _panels.Count(panel => panel.IsActive && panel.LocalScale.X > 0.99f && panel.Parent!.Get<Group>().Opacity > 0);

    [Theory]
    [InlineData(ReadMode.Page, new[] { 2, 1 })]
    [InlineData(ReadMode.Mixed, new[] { 2, 1 })]
    [InlineData(ReadMode.Panel, new[] { 1, 2, 1 })]
    public void It_waits_for_a_press_where_its_mode_says_and_takes_none_before(ReadMode mode, int[] seen)
    {
        Make(mode).Play();
        foreach (var panels in seen)
        {
            _test.Run(0.5f);
            // Half a second in, the panels are still growing and the button has no size, so this
            // press must do nothing; the counts after four seconds would otherwise be one step
            // ahead.
            _next.Press();
            Assert.Equal(0, _next.Object.LocalScale.X);
            _test.Run(4);
            Assert.Equal((panels, 0), (Seen, _ends));
            // A range, because the button bounces once it is there.
            Assert.InRange(_next.Object.LocalScale.X, 1, 1.1f);
            _next.Press();
        }
        Assert.Equal(1, _ends);
    }

    [Fact]
    public void A_hasty_reader_gets_one_step_for_a_double_press()
    {
        Make(ReadMode.Panel, ButtonMode.AlwaysActive).Play();
        _test.Run(0.2f);
        _next.Press();
        // Two panels seen means that the first page is still open; the second has only one, so
        // going further would leave 1 at most.
        _next.Press();
        _test.Run(2);
        Assert.Equal((2, 0), (Seen, _ends));
        // Skipping ends the comic at once, without time passing, and hides its panels.
        _skip.Press();
        Assert.Equal((0, 1), (Seen, _ends));
    }

    [Fact]
    public void Begun_anew_it_is_as_it_was_the_first_time()
    {
        var comic = Make(ReadMode.Panel);
        comic.Play();
        _test.Run(4);
        _next.Press();
        _test.Run(4);
        // Called with the second panel already shown, so both panels and the button have to go
        // back to their beginnings.
        comic.Restart();
        _test.Run(0.5f);
        Assert.Equal((0, 0, false), (Seen, _next.Object.LocalScale.X, _next.Interactable));
        _test.Run(4);
        Assert.Equal((1, true), (Seen, _next.Interactable));
    }

    public void Dispose() => _test.Dispose();

    private ComicController Make(ReadMode mode, ButtonMode buttonMode = ButtonMode.SwitchOnly)
    {
        var book = new SceneObject("Comic");
        var comic = book.Add(new ComicController
        {
            Pages = [Sheet(book, panels: 2), Sheet(book, panels: 1)],
            ReadMode = mode,
            ButtonMode = buttonMode,
            ContinueButton = book.AddChild("Next").With(_next).Add(new SimpleButtonUI()),
            SkipButton = book.AddChild("Skip").With(_skip).Add(new SimpleButtonUI()),
            ButtonAnim = book.Add(new ButtonBounce { TargetButton = _next.Object }),
        });
        _test.World.Lasting.Add(book);
        comic.Initialize();
        book.Active = true;
        // Counts how often the comic ends; the tests need it to be 0 until the last press.
        comic.OnCompleted += () => _ends++;
        return comic;
    }

    private Page Sheet(SceneObject book, int panels)
    {
        var page = book.AddChild("Page").With(new Rectangle());
        List<IReadOnlyList<Panel>> groups = [];
        for (var i = 0; i < panels; i++)
        {
            // Grows evenly from nothing to full size in a second. After half a second the scale is
            // 0.5, below the 0.99 that Seen asks for.
            var pop = new ScaleNarrativeTween { InitialScale = Vector3.Zero, ShowAnimationSettings = new(Vector3.One, 1, Ease.Linear) };
            _panels.Add(page.AddChild("Panel").With(pop));
            // Each panel is a group of its own, so that in Panel mode a press brings just one.
            groups.Add([_panels[^1].Add(new Panel { Tweens = [new(pop, 0)] })]);
        }
        return page.Add(new Page { Groups = groups, CanvasGroup = page.Add(new Group()) });
    }
}
