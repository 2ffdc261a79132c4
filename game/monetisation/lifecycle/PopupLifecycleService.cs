/*
 * Takes each configured offer through its rounds: Ready, Active, Inactive and Ready again.
 * Initialize loads the save data, catches each state up with the clock and subscribes to taken
 * offers and purchases; until it has run, each window counts as having no lifecycle. Activate,
 * timer ends and messages go through ForceSetState, which publishes the change, while ApplyState
 * is the one place that sets a runtime's state and stores it.
 */
using static GameCore.Gameplay.Advertisement.PopupLifecycle.PopupLifecycleState;

namespace GameCore.Gameplay.Advertisement.PopupLifecycle;

internal sealed class PopupLifecycleService(
    PopupLifecycleConfig config,
    ISaveService saveService,
    IMessagingClient messagingClient,
    UserTimeTracker userTimeTracker,
    World world)
    : IPopupLifecycleService
{
    private readonly Dictionary<RvOfferWindowType, PopupLifecycleRuntime> _runtimes = [];
    private PopupLifecycleSaveData _saveData = new();

    public void Initialize()
    {
        _saveData = saveService.Load<PopupLifecycleSaveData>(PopupLifecycleSaveData.SaveKey);
        // The last entry of a window type wins, so A1, B, A2 leaves B, A2. Restoring both A
        // entries would hook up two sets of timers under the same keys.
        var lastOfEach = config.Entries.Reverse().DistinctBy(static entry => entry.WindowType).Reverse();
        foreach (var entry in lastOfEach) Restore(entry);
        messagingClient.Subscribe<RvOfferWindowCompletedMessage>(OnOfferTaken, SubscriptionType.Permanent);
        messagingClient.Subscribe<ProductPurchasedMessage>(OnProductPurchased, SubscriptionType.Permanent);
    }

    public bool HasLifecycle(RvOfferWindowType windowType) => _runtimes.ContainsKey(windowType);

    /// <summary>
    /// Window types without a runtime count as Active, so Step can pass its check for them, but
    /// ForceSetState then finds no runtime and returns.
    /// </summary>
    public PopupLifecycleState GetState(RvOfferWindowType windowType) => _runtimes.GetValueOrDefault(windowType)?.CurrentState ?? Active;

    public bool IsOnOffer(string productId) =>
        config.ExternalPurchaseEntries.Any(entry => entry.Product.Id == productId && GetState(entry.WindowType) == Active);

    public bool TryGetActiveTimer(RvOfferWindowType windowType, [NotNullWhen(true)] out SavableTimer? timer)
    {
        timer = _runtimes.GetValueOrDefault(windowType)?.Timer is { IsRunning: true } running ? running : null;
        return timer != null;
    }

    public void Activate(RvOfferWindowType windowType) => Step(windowType, Ready, Active, PopupLifecycleReason.Activated);

    public void ForceSetState(RvOfferWindowType windowType, PopupLifecycleState state, PopupLifecycleReason reason)
    {
        if (!_runtimes.TryGetValue(windowType, out var runtime) || runtime.CurrentState == state) return;
        var previous = runtime.CurrentState;
        // The new state is set and saved before the message goes out, so a listener that calls
        // GetState already sees it.
        ApplyState(runtime, state, runtime.Entry.SecondsOf(state));
        messagingClient.Publish(new PopupLifecycleStateChangedMessage(windowType, previous, state, reason));
    }

    private void Restore(PopupLifecycleEntry entry)
    {
        var type = entry.WindowType;
        var runtime = _runtimes[type] = new(entry, MakeTimer(type, Active), MakeTimer(type, Inactive));
        runtime.ActiveTimer.OnComplete += (_, _) => Step(type, Active, Inactive, PopupLifecycleReason.ActiveExpired);
        runtime.InactiveTimer.OnComplete += (_, _) => Step(type, Inactive, Ready, PopupLifecycleReason.InactiveExpired);
        runtime.ActiveTimer.OnStart += (_, left) => Limit(runtime, left);
        runtime.InactiveTimer.OnStart += (_, left) => Limit(runtime, left);
        // With 300 seconds of Inactive, an Active state that ended 100 seconds ago comes back as
        // Inactive for 200 seconds; one that ended 400 seconds ago comes back as Ready. No message
        // is published for this.
        var (state, seconds) = runtime.CatchUp(_saveData.Find(type), world.Clock.UtcNow);
        ApplyState(runtime, state, seconds);
    }

    private SavableTimer MakeTimer(RvOfferWindowType type, PopupLifecycleState state) =>
        new(saveService, messagingClient, $"PopupLifecycle_{type}_{state}", userTimeTracker);

    /// <summary>A timer starts again by the wall clock whenever the window has been away, and that clock may have been set back.</summary>
    private void Limit(PopupLifecycleRuntime runtime, TimeSpan left)
    {
        // If the state may last 600 seconds and the timer starts with 900 left, it is begun again
        // with 600. That is no longer above the limit, so this does not repeat.
        var most = runtime.Entry.SecondsOf(runtime.CurrentState);
        if (left.TotalSeconds > most) ApplyState(runtime, runtime.CurrentState, most);
    }

    private void Step(RvOfferWindowType type, PopupLifecycleState from, PopupLifecycleState to, PopupLifecycleReason reason)
    {
        // An event that comes too late is dropped here: once an offer is Inactive, the end of its
        // Active timer changes nothing.
        if (GetState(type) == from) ForceSetState(type, to, reason);
    }

    private void ApplyState(PopupLifecycleRuntime runtime, PopupLifecycleState state, int seconds)
    {
        runtime.Enter(state, seconds);
        var end = seconds > 0 ? world.Clock.UtcNow.AddSeconds(seconds).Ticks : 0;
        _saveData.Set(runtime.Entry.WindowType, new() { State = state, StateEndsAtTicks = end });
        saveService.Save(PopupLifecycleSaveData.SaveKey, _saveData);
    }

    private void OnOfferTaken(RvOfferWindowCompletedMessage message) => Step(message.WindowType, Active, Inactive, PopupLifecycleReason.ActiveExpired);

    private void OnProductPurchased(ProductPurchasedMessage message)
    {
        // If several entries name the product, the last one decides which offer is withdrawn.
        if (message.IsSuccess && config.ExternalPurchaseEntries.LastOrDefault(entry => entry.Product.Id == message.ProductId) is { } bought)
            ForceSetState(bought.WindowType, Inactive, PopupLifecycleReason.ExternalPurchase);
    }
}
