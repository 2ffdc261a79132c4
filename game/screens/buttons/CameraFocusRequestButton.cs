/*
 * Publishes a focus request with its key at each touch. It listens to the handler from creation
 * until destruction.
 */
namespace GameCore.UI;

/// <summary>A touch makes the camera look at a place.</summary>
public sealed class CameraFocusRequestButton : Component
{
    private BaseTouchHandlerMono? _touchHandler;
    private IMessagingClient _messagingClient = null!;

    public BaseTouchHandlerMono? TouchHandler
    {
        // A handler not given at construction is looked up on first read and then kept; a search
        // that finds none is repeated at the next read.
        get => _touchHandler ??= Object.Find<BaseTouchHandlerMono>();
        init => _touchHandler = value;
    }

    public required string Key { get; init; }

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    protected override void OnCreated()
    {
        if (TouchHandler is { } handler) handler.OnTouched += Ask;
    }

    protected override void OnDestroyed()
    {
        if (TouchHandler is { } handler) handler.OnTouched -= Ask;
    }

    private void Ask() => _messagingClient.Publish(new CameraFocusRequestMessage(Key));
}
