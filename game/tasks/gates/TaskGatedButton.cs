namespace GameCore.Gameplay.Tasks;

/// <summary>Shows something once a mission is done, or hides it then.</summary>
public sealed class TaskGatedButton : Component, IInitializable
{
    private TaskCompletion _completion = null!;

    /// <summary>The component's own object, unless another is named.</summary>
    public SceneObject? Target { get; init; }

    public required TaskObjective TaskObjective { get; init; }
    public bool HideOnComplete { get; init; }

    public void Initialize()
    {
        Apply(_completion.Has(TaskObjective));
        _completion.Await(TaskObjective, () => Apply(isCompleted: true));
    }

    protected override void OnDestroyed() => _completion.Stop();

    private void Apply(bool isCompleted) => (Target ?? Object).Active = isCompleted != HideOnComplete;

    [Inject]
    private void Construct(ITaskService taskService, IMessagingClient messagingClient) => _completion = new(taskService, messagingClient);
}
