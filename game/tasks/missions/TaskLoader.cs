namespace GameCore.Gameplay.Tasks;

/// <summary>The chain of missions: runs the first one that nobody has completed, then the next.</summary>
public sealed class TaskLoader : Component, ISendsRider
{
    private ILevelsService _levelsService = null!;
    private ITaskRunner _taskRunner = null!;
    private ITaskService _taskService = null!;
    private TaskTargetFactory _factory = null!;
    private AnalyticsEvents _analytics = null!;
    private IReadOnlyList<TaskObjective> _objectives = [];
    private TaskUnit? _currentTask;
    private TaskOperationToken _token = new();

    public required string UniqueID { get; init; }
    public required TaskSequenceGroup SequenceGroup { get; init; }

    /// <summary>The mission that runs now, wherever its scene is.</summary>
    public TaskUnit? CurrentTask => _currentTask;

    public SceneObject? Goal => _currentTask?.Target is { IsCompleted: false } target ? target.GetWaypoint() : null;

    public bool IsOver => _currentTask is null or { Objective: FoalsOfEachRarityObjective };

    /// <summary>This mission, or the first after it for which he pays, if there is one.</summary>
    public SpendAreaObjective? NextPayment { get; private set; }

    /// <summary>Its place in the story, or -1.</summary>
    public int ObjectiveIndex
    {
        get
        {
            for (var i = 0; i < _objectives.Count; i++)
                if (ReferenceEquals(_objectives[i], _currentTask?.Objective)) return i;
            return -1;
        }
    }

    /// <summary>The running mission is done and stored, and nobody has been told yet.</summary>
    internal bool IsCelebrating => _currentTask != null && _taskService.ContainsTask(_currentTask.Objective);

    /// <summary>That mission has reached its goal a moment ago, and the next one has not begun.</summary>
    public bool HasJustReached(string missionId) => _currentTask is { Target.IsCompleted: true } task && task.Objective.UniqueID == missionId;

    public void Initialize()
    {
        _objectives = SequenceGroup.GetObjectives();
        if (_levelsService.IsOpening) Run(BeginAfterOpening());
        else RunNext();
    }

    /// <summary>Switches to a chosen mission. The one that ran is not done by that, and comes again.</summary>
    public void ChangeTask(TaskObjective objective)
    {
        if (_taskService.ContainsTask(UniqueID, objective.UniqueID))
        {
            World.Log.Error("Selected task has already completed! Try another task.");
            return;
        }
        if (_currentTask == null)
        {
            RunObjective(objective);
            return;
        }
        _token.Register(() =>
        {
            if (IsCelebrating) Announce();
            RunObjective(objective);
        });
        _taskRunner.StopTask();
    }

    protected override void OnCreated() => World.Scenes.Unloading += CutCelebrationShort;

    protected override void OnDestroyed() => World.Scenes.Unloading -= CutCelebrationShort;

    [Inject]
    private void Construct(
        ILevelsService levelsService, ITaskRunner taskRunner, ITaskService taskService, TaskTargetFactory factory, AnalyticsEvents analytics)
    {
        _levelsService = levelsService;
        _taskRunner = taskRunner;
        _taskService = taskService;
        _factory = factory;
        _analytics = analytics;
    }

    private IEnumerator<Wait> BeginAfterOpening()
    {
        while (_levelsService.IsOpening) yield return Wait.Frame;
        if (_currentTask == null) RunNext();
    }

    private void RunNext()
    {
        _currentTask = null;
        foreach (var objective in _objectives)
        {
            if (_taskService.ContainsTask(objective)) continue;
            RunObjective(objective);
            return;
        }
    }

    private void RunObjective(TaskObjective objective)
    {
        _currentTask = new TaskUnit(objective, objective.CreateTarget(_factory));
        NextPayment = _objectives.Skip(ObjectiveIndex).OfType<SpendAreaObjective>().FirstOrDefault();
        _token = new TaskOperationToken { Fulfilled = () => _taskService.FulfilTask(UniqueID, objective.UniqueID) };
        _token.Register(Complete);
        _taskRunner.RunTask(_currentTask, _token, ObjectiveIndex + 1);
        _analytics.SendStartTask(ObjectiveIndex + 1, objective.UniqueID);
    }

    private void Complete()
    {
        Announce();
        RunNext();
    }

    /// <summary>The next mission begins in the next scene.</summary>
    private void CutCelebrationShort(Scene scene)
    {
        if (scene == World.Scenes.Current && IsCelebrating) Announce();
    }

    private void Announce()
    {
        var id = _currentTask!.Objective.UniqueID;
        _taskService.CompleteTask(UniqueID, id);
        _analytics.SendCompleteTask(ObjectiveIndex + 1, id);
    }
}
