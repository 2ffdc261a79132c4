/// <summary>The tools behind the access code, worked with the pointer as a tester would.</summary>
public sealed class ToolTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class per test case, so IsOff starts false in all of them.
    /// </summary>
    private readonly Quality _quality = new();
    /// <summary>
    /// Null until Begin, or the test itself, assigns it. Dispose calls it without a check, so a
    /// test has to create its world even when it needs nothing from it.
    /// </summary>
    private TestWorld _test = null!;

    private World World => _test.World;

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// A null in typed stands for a press too short to show the panel: 4.8 seconds is not enough
    /// and 5.2 is. The near misses (one character short, a trailing space, one digit too many) keep
    /// the comparison exact, without trimming or matching by prefix.
    /// </summary>
    [Theory]
    [InlineData("7351", 5.2f, "7351", true)]
    [InlineData("7351", 4.8f, null, false)]
    [InlineData("7351", 5.2f, "735", false)]
    [InlineData("7351", 5.2f, "7351 ", false)]
    [InlineData("7351", 5.2f, "73510", false)]
    [InlineData("", 5.2f, "", false)]
    public void Only_a_long_press_and_the_very_code_open_the_tools(string code, float seconds, string? typed, bool opens)
    {
        Begin(code);
        Hold("version", seconds);
        // The same null decides both what is expected of the panel and whether there is anything
        // to log in to.
        Assert.Equal(typed != null, Find("AccessPanel").IsActive);
        if (typed != null) LogIn(typed);
        // The click is made even after a failed login, so the test proves that the console stays
        // shut and not merely that the panel does.
        Click("ConsoleToolToggle");
        Assert.Equal(opens, _test.Game.Get<DebugConsole>().IsOpen);
    }

    [Fact]
    public void The_QA_console_hides_what_is_marked_and_a_new_scene_shows_it_again()
    {
        Unlock();
        Click("QAToggle");
        Assert.Equal(("SCENE NAME: Ranch", "SCENE NUMBER IN BUILD: 4"), (TextOf("QASceneName"), TextOf("QASceneNumber")));
        Click("QAToggleUI");
        Assert.Equal(("Show UI", (false, false, 0)), (TextOf("QAToggleUI"), Marked()));
        Click("QAToggleUI");
        Assert.Equal(("Hide UI", (true, true, 0.5f)), (TextOf("QAToggleUI"), Marked()));

        // Hidden once more before the load, so that the checks below can only pass if the new
        // scene undoes the hiding, label included.
        Click("QAToggleUI");
        Load("Forest");
        Assert.Equal(("Hide UI", (true, true, 0.5f), "SCENE NAME: Forest"), (TextOf("QAToggleUI"), Marked(), TextOf("QASceneName")));

        Click("QAAddCoins");
        Assert.Equal(["TEMPORARY NO COINS"], _test.TakeErrors());
        Hold("version", 5.2f);
        Click("AccessClose");
        // Asks whether the pointer can reach the button, since that is what a tester would notice
        // after the panel is closed.
        Assert.False(World.Interface.Pointer.IsReachable(Find("QAToggle").Rectangle));

        (bool, bool, float) Marked() => (Find("hud").Get<Canvas>().IsWorking, Find("thing").Active, Find("picture").Get<Image>().Opacity);
    }

    [Fact]
    public void Each_switch_of_the_tester_saves_what_it_names()
    {
        Unlock();
        Load("Forest");
        // From (0, 10, -10) along (0, -1, 1) the view meets the origin after ten units down and
        // ten forward, which is a corner of the triangle put there next. Without something in view
        // the switches would have nothing to take away.
        _test.Put(new Camera()).Place(new(0, 10, -10), Angles.Look(new(0, -1, 1)));
        // The outline colour gives the Outlines switch draw calls to remove.
        _test.Put(new View(new([new() { Position = Vector3.UnitX }, new() { Position = Vector3.UnitY }, new()], [0, 1, 2], "hay")) { Outline = Color.White });
        var renderer = new Renderer(new(SilentGl.Open()));
        renderer.Show(World);
        Click("PerformanceToggle");
        // Read after the performance panel is opened, so that the panel's own drawing is part of
        // the number compared with. The count follows the frames that Click steps through.
        var all = renderer.DrawCalls;
        // Each number is how many draw calls vanish while that switch is off. A second click has
        // to bring back the full count, or the next switch would be measured against a wrong base.
        foreach (var (name, calls) in ((string, int)[])[("Skybox", 1), ("Shadows", 1), ("Outlines", 2), ("Post Processing", 2)])
        {
            // Click finds its target by name, so a second button of the same name would make it
            // unclear which one was pressed.
            Assert.Single(World.All<Button>(), button => button.Object.Name == name);
            Click(name);
            Assert.Equal(all - calls, renderer.DrawCalls);
            Click(name);
            Assert.Equal(all, renderer.DrawCalls);
        }

        // A press one unit inside the left edge, at half height, sets the slider to its low end,
        // shown as 0.3.
        var slider = Find("Resolution").Rectangle.OnWindow;
        Hold(new Vector2(slider.X + 1, slider.Middle.Y), 0);
        Click("DPI");
        Assert.Equal(("Resolution: 0.3", true), (TextOf("ResolutionValue"), _quality.IsOff));
        // The two settings multiply: 0.3 times 0.65 is 0.195. The tolerance accepts 0.193 to
        // 0.197, as the press is not exactly on the edge.
        Assert.Equal(0.3f * 0.65f, World.Views.Sharpness, 0.002f);
    }

    /// <summary>
    /// Both properties of Numbers start at 1, so a shown "1" means the text was refused and the old
    /// value kept. 2147483647 is the largest int and one more overflows; 123456789 would become
    /// 123456792 if it went through a float. NaN and Infinity are valid floats, yet must be
    /// refused.
    /// </summary>
    [Theory]
    [InlineData("Whole", "123456789", "123456789")]
    [InlineData("Whole", "2147483647", "2147483647")]
    [InlineData("Whole", "2147483648", "1")]
    [InlineData("Whole", "2.5", "1")]
    [InlineData("Step", "0.25", "0.25")]
    [InlineData("Step", "NaN", "1")]
    [InlineData("Step", "Infinity", "1")]
    public void The_console_takes_a_number_as_it_is_typed_or_not_at_all(string row, string typed, string shown)
    {
        _test = new();
        var option = DebugOption.Of(new Numbers()).Single(option => option.Name == row);
        option.TryWrite(typed);
        Assert.Equal(shown, option.Text);
    }

    /// <summary>
    /// Starts the game with the given access code and ends in the Ranch scene. The configuration
    /// and services are bound before QaInstaller runs.
    /// </summary>
    private void Begin(string code)
    {
        _test = new(game =>
        {
            game.BindExisting(new DevToolsConfig(code));
            game.BindExisting<IAdaptivePerformanceService>(_quality);
            game.Bind<DebugConsole>();
            new QaInstaller().Install(game);
        });
        var version = Tree.Box().Named("version").Size(200, 60).At(0, 1).With(new DeveloperPanelEnabler());
        // Kept among the lasting objects, so the version label can still be held after another
        // scene is loaded.
        World.Lasting.Add(Tree.Box(version).With(new Canvas()));
        // A scene has to be known by name before Load can ask for it.
        World.Scenes.Know(new Level("Ranch"));
        World.Scenes.Know(new Level("Forest"));
        Load("Ranch");
    }

    private void Unlock()
    {
        Begin("7351");
        Hold("version", 5.2f);
        LogIn("7351");
    }

    /// <summary>
    /// Steps three frames after asking for the scene, so that its objects are there when the caller
    /// looks for them.
    /// </summary>
    private void Load(string scene)
    {
        World.Scenes.Load(scene);
        _test.Step(3);
    }

    /// <summary>
    /// The field is clicked first because the text event names no target; it goes to whatever has
    /// the focus.
    /// </summary>
    private void LogIn(string typed)
    {
        Click("AccessCode");
        World.Input.Feed(new InputEvent { Kind = InputKind.Text, Text = typed });
        Click("AccessLogin");
    }

    /// <summary>
    /// Searches from the root, so it finds lasting and scene objects alike. A missing name gives
    /// null despite the exclamation mark, and the test then fails where the result is used.
    /// </summary>
    private SceneObject Find(string name) => World.Root.Child(name)!;

    private string TextOf(string name) => Find(name).Get<Text>().Value;

    private void Click(string name) => Hold(name, 0);

    /// <summary>
    /// The point is worked out before the first step of the press, so the object has to exist and
    /// be laid out already.
    /// </summary>
    private void Hold(string name, float seconds) => Hold(Find(name).Rectangle.OnWindow.Middle, seconds);

    /// <summary>
    /// Press and release fall into different frames even for zero seconds, which is what makes
    /// Click a hold of no length. The step beforehand lets earlier changes settle.
    /// </summary>
    private void Hold(Vector2 point, float seconds)
    {
        _test.Step();
        World.Input.Feed(new(InputKind.PointerDown, point));
        _test.Step();
        _test.Run(seconds);
        World.Input.Feed(new(InputKind.PointerUp, point));
        _test.Step();
    }

    /// <summary>
    /// Builds fresh objects at each load, one for each way of hiding: a canvas that stops working,
    /// an object that goes inactive and an image that loses its opacity. The opacity of 0.5 shows
    /// whether the former value comes back rather than full opacity.
    /// </summary>
    private sealed class Level(string name) : ScenePlan(name)
    {
        public override void Build(Container container, SceneObject root)
        {
            new SceneToolsInstaller().Install(container);
            var thing = Tree.Box().Named("thing").With(new QAHideObjectContent());
            var picture = Tree.Box().Named("picture").With(new Image { Opacity = 0.5f }, new QAHideGraphicElementContent());
            root.Add(Tree.Box(thing, picture).Named("hud").With(new Canvas(), new QAHideCanvasContent()));
        }
    }

    private sealed class Quality : IAdaptivePerformanceService
    {
        public bool IsOff { get; private set; }

        /// <summary>
        /// Empty accessors let others subscribe although the event is never raised.
        /// </summary>
        public event Action<int>? OnQualityChangeEvent { add { } remove { } }

        public void Initialize() { }

        public void DisableAutoSettings() => IsOff = true;
    }

    private sealed class Numbers
    {
        [Option("Numbers", 1, "Whole")] public int Whole { get; set; } = 1;
        [Option("Numbers", 2, "Step")] public float Step { get; set; } = 1;
    }
}
