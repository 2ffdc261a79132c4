/// <summary>Whether there is a network, looked at every three seconds.</summary>
public sealed class InternetStatusService(World world, IMessagingClient messagingClient, INetwork network)
{
    private const float CheckDelay = 3;

    private double _nextUpdateTime;
    /// <summary>
    /// What the last check found. It starts as false, so the first check that finds a network
    /// raises OnConnected.
    /// </summary>
    private bool _isConnected;

    public event Action<NetworkStatus>? OnConnectionStatusChanged;
    public event Action? OnConnected;

    public bool IsConnected => network.IsReachable;

    public void Initialize()
    {
        // Only handlers added before Initialize hear this first report.
        OnConnectionStatusChanged?.Invoke(GetNetworkStatus());
        messagingClient.Subscribe<TickData>(OnUpdateTick, SubscriptionType.Permanent);
    }

    public NetworkStatus GetNetworkStatus() => IsConnected ? NetworkStatus.Connected : NetworkStatus.NoInternet;

    private void OnUpdateTick(TickData tick)
    {
        if (world.Clock.Time < _nextUpdateTime) return;
        // Counted from now and not from the time that was due, so a long frame is followed by one
        // check, not several.
        _nextUpdateTime = world.Clock.Time + CheckDelay;
        if (IsConnected == _isConnected) return;
        _isConnected = !_isConnected;
        if (_isConnected) OnConnected?.Invoke();
        OnConnectionStatusChanged?.Invoke(GetNetworkStatus());
    }
}
