namespace GameCore.Gameplay.Tasks;

/// <summary>Gives a button its look of being in use once a mission is done.</summary>
internal sealed class TaskGatedButtonStateView : Component, IInitializable
{
    private TaskCompletion _completion = null!;

    public required TaskObjective TaskObjective { get; init; }
    public required ButtonStateView StateView { get; init; }

    public void Initialize()
    {
        StateView.Set(_completion.Has(TaskObjective));
        _completion.Await(TaskObjective, () => StateView.Set(true));
    }

    protected override void OnDestroyed() => _completion.Stop();

    [Inject]
    private void Construct(ITaskService taskService, IMessagingClient messagingClient) => _completion = new(taskService, messagingClient);
}
