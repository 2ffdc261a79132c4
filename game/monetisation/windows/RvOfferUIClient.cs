namespace KestrumTemplates.RvPlacements;

/// <summary>Owns one window for each kind of offer in a scene, and hands each request to its window. There is nothing to see of it itself.</summary>
public sealed class RvOfferUIClient : UIRootElementMono, IRvOfferUIClient
{
    private readonly Dictionary<RvOfferWindowType, RvOfferWindow> _activeWindows = [];
    private IMessagingClient _messagingClient = null!;
    private PopupConstructor _popupConstructor = null!;

    public RvOfferWindowsConfig WindowsConfig { get; init; } = new();

    /// <summary>Those that are part of its own template. One that the config defines takes the place of such a one.</summary>
    public IReadOnlyDictionary<RvOfferWindowType, RvOfferWindow> Windows { get; init; } = new Dictionary<RvOfferWindowType, RvOfferWindow>();

    public IReadOnlyDictionary<RvOfferWindowType, RvOfferWindow> ActiveWindows => _activeWindows;

    [Inject]
    private void Construct(IMessagingClient messagingClient, PopupConstructor popupConstructor)
    {
        _messagingClient = messagingClient;
        _popupConstructor = popupConstructor;
    }

    public override IProgressOperation Initialize()
    {
        _messagingClient.Subscribe<ShowRvOfferMessage>(OnShowRvOffer, SubscriptionType.Disposable);
        _popupConstructor.SetLibraries(WindowsConfig);
        foreach (var type in WindowsConfig.GetDefinedTypes()) ForceReset(type);
        foreach (var (type, window) in Windows)
        {
            if (_activeWindows.TryAdd(type, window)) window.Initialize();
            else window.Object.Active = false;
        }
        return base.Initialize();
    }

    /// <summary>Builds the window of a kind anew from its config.</summary>
    public void ForceReset(RvOfferWindowType windowType)
    {
        if (WindowsConfig.Find(windowType) is not { } config) return;
        if (_activeWindows.Remove(windowType, out var old)) old.Object.Destroy();
        var window = config.Prefab.Copy(Object.Container, Object).Get<RvOfferWindow>();
        _popupConstructor.Construct(config, window);
        window.Initialize();
        _activeWindows[windowType] = window;
    }

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<ShowRvOfferMessage>(OnShowRvOffer);

    private void OnShowRvOffer(ShowRvOfferMessage message)
    {
        if (!_activeWindows.TryGetValue(message.WindowType, out var window)) return;
        if (window is { IsShowing: true, IsOpen: true } && message.Container.Callback == null) return; // a reminder of what the player is looking at
        if (!window.IsShowing) window.SetupContainer(message.Container);
        else if (!window.IsOpen) window.SetupNext(message.Container);
        else
            World.Log.Error($"[RvOfferUIClient] Queue contamination detected: window '{message.WindowType}' received ShowRvOfferMessage but IsShowing=true. "
                + "The window is stuck or was not properly closed.");
    }
}
