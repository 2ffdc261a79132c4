namespace GameCore;

/// <summary>How long the stronger tool lasts.</summary>
public sealed class DamageTimeInUI : Component
{
    private IMessagingClient? _messagingClient;
    private int _shown = -1;

    public required Text TimeText { get; init; }

    public void Initialize()
    {
        Object.Active = false;
        _messagingClient?.Subscribe<RvDamageMultiplyState>(OnState, SubscriptionType.Permanent);
    }

    protected override void OnDestroyed() => _messagingClient?.Unsubscribe<RvDamageMultiplyState>(OnState);

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    private void OnState(RvDamageMultiplyState state)
    {
        Object.Active = state is { IsActive: true, TimeLeft: > 0 };
        if (!Object.Active || _shown == (int)state.TimeLeft) return;
        _shown = (int)state.TimeLeft;
        TimeText.Value = GameCore.TimeText.Of(state.TimeLeft);
    }
}
