namespace GameCore.UI;

/// <summary>Opens the shop, and wears a badge while something waits there.</summary>
public sealed class ShopUIButton : ActionButtonUI
{
    private IMessagingClient _messagingClient = null!;

    /// <summary>Where the shop opens.</summary>
    public required string UnitId { get; init; }

    public required UIShopActivitiesVisibilityListener VisibilityListener { get; init; }

    public override void Initialize() => VisibilityListener.Initialize();

    protected override bool Act()
    {
        _messagingClient.Publish(new OnShopOpenStruct(UnitId));
        return true;
    }

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;
}
