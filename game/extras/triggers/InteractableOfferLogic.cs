/*
 * Publishes an offer request and routes its answer. OfferTrigger hands over the messaging client,
 * commands and callbacks through Initialize; StartOffer then fills a fresh container, and whoever
 * shows the window answers through its Callback. IsRunning spans the time between, so a second
 * start is ignored.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>The request of a trigger: it has at most one of them out, and runs its commands when that is taken.</summary>
public sealed class InteractableOfferLogic
{
    private IMessagingClient? _messagingClient;
    private IReadOnlyList<MonoCommand> _commands = [];
    private Func<ShowRvOfferContainer> _createContainer = static () => new();
    private Action? _onAccepted, _onDeclined;

    public RvOfferWindowType WindowType { get; init; } = RvOfferWindowType.RainbowHorse;
    public bool IsFreeFirstUse { get; init; } = true;
    public string WindowName { get; set; } = "";
    public string RewardText { get; set; } = "";

    /// <summary>A window has taken its request and not answered yet.</summary>
    public bool IsRunning { get; private set; }

    public void Initialize(
        IMessagingClient messagingClient,
        IReadOnlyList<MonoCommand> commands,
        Func<ShowRvOfferContainer> createContainer,
        Action onAccepted,
        Action onDeclined)
    {
        _messagingClient = messagingClient;
        _commands = commands;
        _createContainer = createContainer;
        _onAccepted = onAccepted;
        _onDeclined = onDeclined;
    }

    public void StartOffer()
    {
        if (IsRunning || _messagingClient == null) return;
        var request = _createContainer();
        request.WindowName = WindowName;
        request.RewardText = RewardText;
        request.IsFreeFirstUse = IsFreeFirstUse;
        request.Callback = Answer;
        _messagingClient.Publish(new ShowRvOfferMessage(WindowType, request));
        // Read after Publish, because the receiver marks the request while it handles the message.
        // If nobody takes it, IsRunning stays false and the next StartOffer may try again.
        IsRunning = request.IsAccepted;
    }

    private void Answer(bool isTaken)
    {
        // Cleared first, so that a callback or command can start the next offer from here.
        IsRunning = false;
        (isTaken ? _onAccepted : _onDeclined)?.Invoke();
        if (!isTaken) return;
        foreach (var command in _commands) command.Execute();
    }
}
