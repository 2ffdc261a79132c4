using Content.Tables;

namespace Content.Economy;

/// <summary>Lets the price of a place appear when the mission before it is done.</summary>
internal sealed class PriceOpener(IReadOnlyList<Mission> payments) : Component
{
    private IMessagingClient _messagingClient = null!;
    private ITaskService _taskService = null!;
    private IProgressController _progressController = null!;
    private Prices _prices = null!;

    [Inject]
    private void Construct(IMessagingClient messagingClient, ITaskService taskService, IProgressController progressController, Prices prices)
    {
        _messagingClient = messagingClient;
        _taskService = taskService;
        _progressController = progressController;
        _prices = prices;
    }

    protected override void OnStarted()
    {
        _messagingClient.Subscribe<CompleteTaskMessage>(Open, SubscriptionType.Disposable);
        foreach (var payment in payments)
            if (payment.Opener is { } opener && _taskService.ContainsTask(opener.Id)) Open(payment);
    }

    private void Open(CompleteTaskMessage message)
    {
        foreach (var payment in payments)
            if (payment.Opener?.Id == message.TaskID) Open(payment);
    }

    private void Open(Mission payment) => _progressController.Open(_prices[payment]);
}
