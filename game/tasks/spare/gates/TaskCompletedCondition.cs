/*
 * Answers from TaskCompletion whether a mission is done, and has it raise Changed when that
 * happens. Construct must have run first, since the other methods all use the object it makes.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Met once a mission is done.</summary>
internal sealed class TaskCompletedCondition : ShowCondition
{
    private TaskCompletion _completion = null!;

    public required TaskObjective TaskObjective { get; init; }

    public override void Initialize() => _completion.Await(TaskObjective, CallChanged);

    public override bool IsMet() => _completion.Has(TaskObjective);

    protected override void OnDestroyed() => _completion.Stop();

    [Inject]
    private void Construct(ITaskService taskService, IMessagingClient messagingClient) => _completion = new(taskService, messagingClient);
}
