/*
 * Waits for one mission to complete and then publishes a request to show an offer window.
 * Initialize subscribes only if the mission is still open, so one that was done earlier brings up
 * nothing. The subscription ends with the first matching message or when the component is
 * destroyed.
 */
namespace GameCore.UI;

/// <summary>Brings up an offer in the moment in which a mission is done. What it grants is the offer's business.</summary>
public sealed class TaskGatedRvOfferPopup : Component, IInitializable
{
    private ITaskService _taskService = null!;
    private IMessagingClient _messagingClient = null!;

    public required TaskObjective TaskObjective { get; init; }
    public required RvOfferWindowType WindowType { get; init; }
    public bool RewardButtonActive { get; init; } = true;
    public bool IsFreeFirstUse { get; init; } = true;

    [Inject]
    private void Construct(ITaskService taskService, IMessagingClient messagingClient)
    {
        _taskService = taskService;
        _messagingClient = messagingClient;
    }

    public void Initialize()
    {
        if (!_taskService.ContainsTask(TaskObjective.UniqueID)) _messagingClient.Subscribe<CompleteTaskMessage>(OnCompleteTask, SubscriptionType.Disposable);
    }

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<CompleteTaskMessage>(OnCompleteTask);

    private void OnCompleteTask(CompleteTaskMessage message)
    {
        // The message comes for other missions too, so those are passed over and the wait goes on.
        if (message.TaskID != TaskObjective.UniqueID) return;
        // Unsubscribing comes before publishing, so a repeated message for the same mission cannot
        // ask for the offer again.
        _messagingClient.Unsubscribe<CompleteTaskMessage>(OnCompleteTask);
        _messagingClient.Publish(new ShowRvOfferMessage(WindowType, new() { RewardButtonActive = RewardButtonActive, IsFreeFirstUse = IsFreeFirstUse }));
    }
}
