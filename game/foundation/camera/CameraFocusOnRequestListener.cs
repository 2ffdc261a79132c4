/*
 * Waits for focus requests and answers those whose key equals its own by having the camera
 * controller look at its place. It listens from OnStarted until OnDestroyed.
 */
namespace GameCore.CameraFocus;

/// <summary>Shows its place when somebody asks for it by its key.</summary>
public sealed class CameraFocusOnRequestListener : Component
{
    private IMessagingClient _messagingClient = null!;
    private ICameraController _cameraController = null!;

    public required string Key { get; init; }

    /// <summary>Its own object, if there is none.</summary>
    public SceneObject? Target { get; init; }

    public float Duration { get; init; } = 2;
    public float Delay { get; init; }

    [Inject]
    private void Construct(IMessagingClient messagingClient, ICameraController cameraController)
    {
        _messagingClient = messagingClient;
        _cameraController = cameraController;
    }

    protected override void OnStarted() => _messagingClient.Subscribe<CameraFocusRequestMessage>(OnRequest, SubscriptionType.Disposable);

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<CameraFocusRequestMessage>(OnRequest);

    private void OnRequest(CameraFocusRequestMessage message)
    {
        // Target is checked when the request arrives, so one destroyed since then also gives way
        // to the listener's own object. If several listeners share a key, the controller refuses
        // the later ones while the first look is under way.
        if (message.Key == Key) _cameraController.FocusTarget(Target.IsAlive() ? Target : Object, Duration, Delay);
    }
}
