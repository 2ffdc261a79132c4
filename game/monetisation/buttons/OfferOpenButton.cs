/*
 * Publishes a request to show the configured offer whenever its object is touched while this
 * component is enabled.
 */
namespace GameCore.UI.Buttons;

/// <summary>A control that brings up an offer. What it grants is the offer's business.</summary>
public sealed class OfferOpenButton : Component
{
    private IMessagingClient _messagingClient = null!;

    public RvOfferWindowType WindowType { get; init; }
    public string WindowName { get; init; } = "";
    public string RewardText { get; init; } = "";
    public bool IsFreeFirstUse { get; init; } = true;

    /// <summary>
    /// Looked up on first use and then kept; the touch handler has to sit on the same object.
    /// </summary>
    private BaseTouchHandlerMono TouchHandler => field ??= Object.Get<BaseTouchHandlerMono>();

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    protected override void OnEnabled() => TouchHandler.OnTouched += Ask;

    protected override void OnDisabled() => TouchHandler.OnTouched -= Ask;

    /// <summary>
    /// Each touch makes a fresh container, so no answer carries over from an earlier request. The
    /// callback ignores the result.
    /// </summary>
    private void Ask() => _messagingClient.Publish(new ShowRvOfferMessage(WindowType, new ShowRvOfferContainer
    {
        WindowName = WindowName, RewardText = RewardText, IsFreeFirstUse = IsFreeFirstUse, Callback = static _ => { },
    }));
}
