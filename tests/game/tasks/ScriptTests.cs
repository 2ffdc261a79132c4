/// <summary>The small steps of a scene's script, with a real camera and a real line.</summary>
public class ScriptTests : IDisposable
{
    private readonly StoryWorld _story;
    private readonly CameraController _camera;
    private readonly List<string> _arrow = [];
    private readonly SceneObject _well;
    private readonly Goal _goal;
    private bool _isAway;

    /// <summary>
    /// The rig is built before the world because the bindings need it and its camera controller.
    /// Only once it is in Lasting is the controller initialized and set on the rig, so each test
    /// starts with the camera at rest at x 0.
    /// </summary>
    public ScriptTests()
    {
        var rig = new SceneObject("Rig");
        rig.AddChild("Eye").With(new Camera(), new CameraBrain());
        // Both virtual cameras are made by the local function below as children of the rig that
        // start switched off.
        _camera = rig.Add(new CameraController { FollowVirtualCamera = Virtual("Follow"), FocusVirtualCamera = Virtual("Focus") });
        _story = new([], bind: game =>
        {
            game.BindExisting(Standing.At<IPlayer>(rig));
            game.BindExisting<ICameraController>(_camera);
            game.BindExisting(Silent.Of<IPathRenderer>());
            game.BindExisting(game.Get<World>().Log);
            game.Bind<IPathRendererQueue, PathRendererQueue>();
            // Calls on the arrow leave their member names in _arrow, which is how a test knows
            // that it was drawn or stopped.
            game.BindExisting(Silent.Of<IPointerRenderer>(_arrow.Add));
        });
        _story.Economy.World.Lasting.Add(rig);
        _camera.Initialize();
        _camera.SetFollowCameraTargetImmediately(rig);
        // The flag spans the whole excursion: it rises when the flight out begins and falls only
        // when the flight back has ended.
        _camera.OnBlendToFocusStarted += () => _isAway = true;
        _camera.OnBlendToFollowCompleted += () => _isAway = false;
        _well = _story.Economy.Put();
        // The well lies 8 along x from the rig, so CameraX reads 0 at home and 8 at the well.
        _well.Position = new(8, 0, 0);
        _goal = new(_well);

        VirtualCamera Virtual(string name) => rig.AddChild(name).Off().Add(new VirtualCamera());
    }

    /// <summary>
    /// Rounded to whole units, so a camera that has all but arrived compares equal to its goal.
    /// </summary>
    private float CameraX => MathF.Round(_camera.MainCamera.Object.Position.X);

    /// <summary>
    /// Null means that no line is requested under AddPathTask.Path. A request carries either a
    /// fixed end or a getter for it, so the getter is asked only when EndPoint is null.
    /// </summary>
    private SceneObject? LedTo =>
        _story.Economy.Get<IPathRendererQueue>().TryGetRequest(AddPathTask.Path, out var line) ? line.EndPoint ?? line.EndPointGetter!() : null;

    [Fact]
    public void A_script_shows_the_way_waits_for_the_deed_and_clears_up()
    {
        var script = Play(
            new AddPathTask { Target = _well },
            new CameraFocusTask { Place = _well, Delay = 1, FocusDuration = 3 },
            new HidePathTask(),
            new CameraFocusOnTargetTask { Target = new Goal(null), Delay = 1 },
            new AddPathToTargetTask { Target = _goal },
            new AddPointerToTargetTask { Target = _goal },
            new CameraFocusOnTargetTask { Target = _goal, Delay = 0, IsDisableSaves = true },
            new RunTask { TaskData = new(), Target = _goal },
            new HidePointerTask(),
            new HidePathTask());
        // No frame has run since Play, so the first step draws its line during Initialize, while
        // the camera has yet to move.
        Assert.Equal((_well, 0), (LedTo, CameraX));
        _story.Economy.Run(4);
        Assert.Equal(8, CameraX);
        while (script.CurrentTask == script.Tasks[1].Task) _story.Economy.Step();
        // Half a unit is less than the Delay of 1 in the step whose goal has no place. The line
        // must still be gone here, because the path step after it would lead to the well again.
        _story.Economy.Run(0.5f);
        Assert.Equal((null, 0, false), (LedTo, CameraX, _isAway));

        _story.Economy.Run(12);
        Assert.Equal((_well, 2, false, "RenderPointerDynamic"), (LedTo, _goal.Looks, _isAway, Assert.Single(_arrow)));
        // "told 6" is missing on purpose: step 6 has IsDisableSaves and is not announced. The
        // script then rests in step 7, whose mission appears on the panel with number 0.
        Assert.Equal("told 0, told 1, told 2, told 3, told 4, told 5, mission 0", _story.TakeDiary());
        // Reaching the goal ends step 7. The panel runs through progress, celebration and hiding
        // before 7 is told, and the two hiding steps follow without further waiting.
        _goal.Reach();
        _story.Economy.Run(1);
        Assert.Equal("1/1, done, hidden, told 7, told 8, told 9", _story.TakeDiary());
        Assert.Equal((true, null, "StopRender"), (script.IsCompleted, LedTo, _arrow[^1]));
    }

    [Theory]
    [InlineData("look")]
    [InlineData("wood")]
    [InlineData("start of another")]
    [InlineData("end of another")]
    [InlineData("mission")]
    public void A_step_waits_for_its_event_unless_it_was_broken_off_or_is_gone(string name)
    {
        // The three fates share one world, so wallet and saves carry over from one round to the
        // next. Make and Play allow for that.
        foreach (var fate in (string[])["kept", "broken off", "destroyed"])
        {
            var (step, happen) = Make(name);
            var script = Play(step);
            // Half a unit gives the step time to start, and it must still be waiting before its
            // fate is decided.
            _story.Economy.Run(0.5f);
            Assert.False(script.IsCompleted);
            if (fate == "broken off") step.DoInterruptTask();
            if (fate == "destroyed") script.Object.Destroy();
            // One frame passes between the fate and the event, so the event meets a step that has
            // already been broken off or removed.
            _story.Economy.Step();
            happen();
            _story.Economy.Run(10);
            // The fate sits on both sides only so that a failure names it. The last value demands
            // that the camera is home again, even when its flight was broken off.
            Assert.Equal((fate, fate == "kept", false), (fate, script.IsCompleted, _isAway));
        }
    }

    public void Dispose()
    {
        _story.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Happen is the event that the step waits for, and the caller must invoke it after the step
    /// has begun.
    /// </summary>
    private (TaskBase Step, Action Happen) Make(string name)
    {
        // One more than the wallet holds, so a single Gain completes it. If an earlier round left
        // 1 wood, the new step asks for 2.
        var wood = new CraftItemTask { CurrencyData = EconomyWorld.Wood, Count = _story.Economy.Wallet.GetCount(CurrencyType.Wood) + 1 };
        var goal = new Goal(_well);
        // Here the wood step is only watched and is not among the steps given to Play, so it has
        // to be put into the world separately.
        if (name.EndsWith("another")) _story.Economy.Put(wood);
        // Started beforehand, so that only its end is left to wait for.
        if (name == "end of another") wood.DoTask();
        return name switch
        {
            "look" => (new CameraFocusTask { Place = _well, Delay = 0 }, Nothing),
            "wood" => (wood, Gain),
            "start of another" => (new WaitTaskEventTask { SubjectTask = wood, Event = WaitTaskEventTask.EventType.Start }, wood.DoTask),
            "end of another" => (new WaitTaskEventTask { SubjectTask = wood }, Gain),
            "mission" => (new RunTask { TaskData = new(), Target = goal }, goal.Reach),
            _ => throw new ArgumentException(name),
        };

        void Gain() => _story.Gain(CurrencyType.Wood, 1);

        // The camera step ends by itself when the flight is over, so it needs no event from
        // outside.
        static void Nothing() { }
    }

    private TaskPlayer Play(params TaskBase[] steps)
    {
        // Progress is kept under the script's name. Frames pass between two calls in a test, so
        // the frame number gives a fresh name and no script inherits finished steps.
        var name = $"script of frame {_story.Economy.World.Clock.FrameNumber}";
        // The index becomes the step's saved name, and it is the number that "told 0" shows in the
        // diary.
        var script = new TaskPlayer { UniqueID = name, Tasks = [.. steps.Select((step, i) => new SavableTask($"{i}", step))] };
        _story.Economy.Put([.. steps, script]);
        script.Initialize();
        return script;
    }

    private sealed class Goal(SceneObject? place) : ITaskTarget
    {
        public event Action<ITaskTarget, int>? OnProgressChanged;

        public int Looks { get; private set; }
        public int Progress { get; private set; }
        public int MaxProgress => 1;
        public List<TaskResource>? Resources => null;
        public bool IsCompleted => Progress == MaxProgress;
        public bool IsAvailable => true;

        /// <summary>
        /// Progress is set while the argument is evaluated, so listeners already see IsCompleted as
        /// true. Without a listener the ?. skips the argument too, and Progress stays 0.
        /// </summary>
        public void Reach() => OnProgressChanged?.Invoke(this, Progress = 1);

        public SceneObject? GetFocusTarget() => place;
        public SceneObject? GetWaypoint() => place;
        public void OnFocused() => Looks++;
        public void Initialize(TaskObjective objective) { }
        public void StartTracking() { }
        public void StopTracking() { }
    }
}
