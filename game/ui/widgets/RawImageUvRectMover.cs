/*
 * Scrolls an image with each TickData message while it is both enabled and initialized. Either may
 * come first: OnEnabled does nothing before Initialize, and Initialize makes up for it by calling
 * OnEnabled if the component already works. The messaging client must be injected before that.
 */
namespace GameCore.UI.Patterns;

/// <summary>Lets a pattern run through its image, frame by frame of the game's own tick.</summary>
public sealed class RawImageUvRectMover : Component
{
    private IMessagingClient _messagingClient = null!;
    private bool _isInitialized;

    public Image? RawImage { get; init; }

    /// <summary>Shares of the picture a second.</summary>
    public Vector2 Speed { get; init; } = new(0.2f, 0);

    public bool UseUnscaledDelta { get; init; }
    public bool ResetOnEnable { get; init; }
    public Vector2 StartOffset { get; init; }

    private Image Image => RawImage ?? Object.Get<Image>();

    public void Initialize()
    {
        // Without this, a second call would run OnEnabled again and subscribe Move once more.
        if (_isInitialized) return;
        _isInitialized = true;
        if (IsWorking) OnEnabled();
    }

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    protected override void OnEnabled()
    {
        if (!_isInitialized) return;
        if (ResetOnEnable) Image.Part = Image.Part with { X = StartOffset.X, Y = StartOffset.Y };
        _messagingClient.Subscribe<TickData>(Move, SubscriptionType.Disposable);
    }

    protected override void OnDisabled() => _messagingClient.Unsubscribe<TickData>(Move);

    private void Move(TickData tick) => Image.Scroll(Speed * (UseUnscaledDelta ? tick.DeltaRealTime : tick.Delta));
}
