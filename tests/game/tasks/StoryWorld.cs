/// <summary>A game with money and missions. What the panel does is written down.</summary>
internal sealed class StoryWorld : IDisposable
{
    /// <param name="missions">The story.</param>
    /// <param name="stored">What was saved before.</param>
    /// <param name="bind">Brings the rider, the camera, the line and the arrow, if they matter.</param>
    public StoryWorld(TaskObjective[] missions, Dictionary<string, byte[]>? stored = null, Action<Container>? bind = null)
    {
        // The panel and the hints are bound before the installers run. Diary already exists at
        // this point, because property initializers run before the constructor's body.
        Economy = new EconomyWorld(stored, bind: game =>
        {
            game.BindExisting<ITaskUI>(new Panel(Diary));
            // A caller's bind takes the place of the silent hints, so it must bring the rider,
            // camera, line and arrow itself.
            if (bind == null) BindSilentHints(game, Silent.Of<IPlayer>());
            else bind(game);
            game.Bind<AnalyticsEvents>();
            game.Install(new TaskServiceInstaller(), new TutorialServiceInstaller(), new TaskRunnerInstaller(), new TutorialRunnerInstaller());
        });
        // Subscribed before the services start, so no completion is missed.
        Economy.Get<IMessagingClient>().Subscribe<CompleteTaskMessage>(message => Diary.Add($"told {message.TaskID}"), SubscriptionType.Permanent);
        Missions = Economy.Get<ITaskService>();
        Missions.Initialize();
        Economy.Get<ITutorialService>().Initialize();
        // The leading null sequence is there to be skipped: the first mission still gets number 1.
        Loader = new TaskLoader { UniqueID = "story", SequenceGroup = new() { Sequences = [null, new() { Objectives = missions }] } };
        // The loader is put into the world but not initialized. Tests call Initialize themselves,
        // after they have placed objects or marked missions as done.
        Economy.Put(Loader);
    }

    public List<string> Diary { get; } = [];
    public EconomyWorld Economy { get; }
    public ITaskService Missions { get; }
    public TaskLoader Loader { get; }

    /// <summary>What has happened since the last look.</summary>
    public string TakeDiary()
    {
        var text = string.Join(", ", Diary);
        Diary.Clear();
        return text;
    }

    /// <summary>What measures a mission, at work without a panel.</summary>
    public ITaskTarget Track(TaskObjective mission)
    {
        // Goes past the loader and the panel, so progress made here writes no panel entries. The
        // target starts tracking at once and is not stopped here.
        var target = mission.CreateTarget(Economy.Get<TaskTargetFactory>());
        target.StartTracking();
        return target;
    }

    public void Gain(CurrencyType currency, int amount) => Economy.Wallet.AddResource(new(currency, amount));

    public void Dispose() => Economy.Dispose();

    public static void BindSilentHints(Container game, IPlayer player)
    {
        game.BindExisting(player);
        game.BindExisting(Silent.Of<ICameraController>());
        game.BindExisting(Silent.Of<IPathRendererQueue>());
        game.BindExisting(Silent.Of<IPointerRenderer>());
    }

    /// <summary>Every animation takes a frame.</summary>
    private sealed class Panel(List<string> diary) : ITaskUI
    {
        public event Action? OnShowTaskClicked { add { } remove { } }

        public void Initialize() { }

        /// <summary>
        /// Showing a mission is noted here and not in Show, so the diary has one entry for it.
        /// </summary>
        public void SetupPreview(TaskConfig taskData, int taskNumber, bool isShowResources, bool isShowMagnifier) => diary.Add($"mission {taskNumber}");

        public Wait Show() => Wait.Frame;

        public Wait Hide() => Note("hidden");

        public Wait Complete() => Note("done");

        public Wait SetProgress(int currentProgress, int maxProgress) => Note($"{currentProgress}/{maxProgress}");

        public void UpdateResourcesProgress(List<TaskResource>? resources) { }

        /// <summary>
        /// Leaves no entry, which is why a mission's starting progress, such as "0/50", does not
        /// turn up in the diary.
        /// </summary>
        public void SetupProgress(int currentProgress, int maxProgress) { }

        /// <summary>
        /// Writes at once and then makes the caller wait a frame, so entries stand in the order of
        /// the calls and a test can step in between two animations.
        /// </summary>
        private Wait Note(string text)
        {
            diary.Add(text);
            return Wait.Frame;
        }
    }
}
