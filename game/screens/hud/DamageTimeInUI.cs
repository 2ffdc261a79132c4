/*
 * Follows RvDamageMultiplyState messages from Initialize until destruction, and shows the time
 * left that they carry.
 */
namespace GameCore;

/// <summary>How long the stronger tool lasts.</summary>
public sealed class DamageTimeInUI : Component
{
    private IMessagingClient? _messagingClient;

    public required Text TimeText { get; init; }

    public void Initialize()
    {
        // Stays hidden until a message reports a running boost.
        Object.Active = false;
        _messagingClient?.Subscribe<RvDamageMultiplyState>(OnState, SubscriptionType.Permanent);
    }

    protected override void OnDestroyed() => _messagingClient?.Unsubscribe<RvDamageMultiplyState>(OnState);

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    private void OnState(RvDamageMultiplyState state)
    {
        // Both conditions must hold: a state that is still active but has 0 left hides the object.
        Object.Active = state is { IsActive: true, TimeLeft: > 0 };
        if (Object.Active) TimeText.WriteTime(state.TimeLeft);
    }
}
