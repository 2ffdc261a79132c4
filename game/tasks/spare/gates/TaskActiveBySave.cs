namespace GameCore.Gameplay.Tasks;

/// <summary>Decides once, when the scene starts, by whether a mission is done.</summary>
internal sealed class TaskActiveBySave : Component, IInitializable
{
    private ITaskService _taskService = null!;

    public required TaskObjective Objective { get; init; }
    public IReadOnlyList<ActivationTarget> Targets { get; init; } = [];

    public void Initialize() => ActivationTarget.Apply(Targets, Object, _taskService.ContainsTask(Objective));

    [Inject]
    private void Construct(ITaskService taskService) => _taskService = taskService;
}
