/*
 * Initialize gives the steps their runner, finds where the saved script stands and starts the step
 * there. From then on each completion drives the next: Complete records the step, lets it clear
 * up, moves the index and calls StartNext.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Runs the script of a scene, and goes on after the last step that was done.</summary>
internal sealed class TaskPlayer : Component, IInitializable
{
    private ITaskService _taskService = null!;
    private ITaskRunner _taskRunner = null!;
    private int _taskIndex;

    public required string UniqueID { get; init; }
    public required IReadOnlyList<SavableTask> Tasks { get; init; }

    public TaskBase? CurrentTask => Tasks.Count == 0 ? null : Tasks[Math.Min(_taskIndex, Tasks.Count - 1)].Task;

    public bool IsCompleted => _taskIndex >= Tasks.Count;

    public void Initialize()
    {
        foreach (var step in Tasks) step.Task.Initialize(_taskRunner);
        // Searches backwards for the last recorded step, so unrecorded ones before it count as
        // done too: of five steps with only the third recorded, the index becomes 3 and the fourth
        // starts.
        _taskIndex = Tasks.Count;
        while (_taskIndex > 0 && !_taskService.ContainsTask(UniqueID, Tasks[_taskIndex - 1].UniqueID)) _taskIndex--;
        for (var i = 0; i < _taskIndex; i++) Tasks[i].Task.DoCompleteTaskImmediately();
        StartNext();
    }

    protected override void OnDestroyed()
    {
        foreach (var step in Tasks) step.Task.Dispose();
    }

    private void StartNext()
    {
        if (IsCompleted) return;
        var task = Tasks[_taskIndex].Task;
        // Must come before DoTask, since a step may complete inside StartTask and the script would
        // stall there.
        task.OnCompleted += Complete;
        task.DoTask();
    }

    private void Complete(TaskBase task)
    {
        task.OnCompleted -= Complete;
        // The index must still point at this step, as it supplies the name to save.
        if (!task.IsDisableSaves) _taskService.CompleteTask(UniqueID, Tasks[_taskIndex].UniqueID);
        task.DoCompleteTask();
        _taskIndex++;
        StartNext();
    }

    [Inject]
    private void Construct(ITaskService taskService, ITaskRunner taskRunner)
    {
        _taskService = taskService;
        _taskRunner = taskRunner;
    }
}
