/*
 * Links a component to the offer states: Construct receives the services, Initialize subscribes to
 * later changes, and OnDestroyed ends that. Both messages and ApplyPresentState lead to Apply,
 * where a subclass does the showing.
 */
namespace GameCore.UI;

/// <summary>Something on a screen that follows the states of offers.</summary>
public abstract class PopupLifecycleView : Component, IInitializable
{
    private IMessagingClient _messagingClient = null!;

    protected IPopupLifecycleService LifecycleService { get; private set; } = null!;

    [Inject]
    private void Construct(IPopupLifecycleService lifecycleService, IMessagingClient messagingClient)
    {
        LifecycleService = lifecycleService;
        _messagingClient = messagingClient;
    }

    /// <summary>
    /// Brings later changes only, so a subclass that needs the present state calls
    /// ApplyPresentState itself.
    /// </summary>
    public virtual void Initialize() => _messagingClient.Subscribe<PopupLifecycleStateChangedMessage>(OnStateChanged, SubscriptionType.Disposable);

    /// <summary>
    /// Called for changes of any window type, so the subclass has to filter; Ready and Inactive
    /// both arrive as false.
    /// </summary>
    protected abstract void Apply(RvOfferWindowType windowType, bool isActive);

    protected void ApplyPresentState(RvOfferWindowType windowType) => Apply(windowType, LifecycleService.GetState(windowType) == PopupLifecycleState.Active);

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<PopupLifecycleStateChangedMessage>(OnStateChanged);

    private void OnStateChanged(PopupLifecycleStateChangedMessage message) => Apply(message.WindowType, message.CurrentState == PopupLifecycleState.Active);
}
