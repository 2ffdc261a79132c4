namespace Content.Monetisation;

/// <summary>What a gift brings flies from its picture to the purses of the chain, which covers those of the shop. These are only pictures.</summary>
internal sealed class GiftFlights(UIShopPopupChainOffer chain, ResourcesUI purses, UIParticleAnimator flights) : Component
{
    private const int MostIcons = 8;
    private const float Scatter = 70;

    private IMessagingClient _messagingClient = null!;

    protected override void OnStarted() => purses.Initialize();

    protected override void OnEnabled() => _messagingClient.Subscribe<ResourceUpdateMessage>(Launch, SubscriptionType.Disposable);

    protected override void OnDisabled() => _messagingClient.Unsubscribe<ResourceUpdateMessage>(Launch);

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    /// <summary>A gift is granted before the chain moves on, so it is still the selected one.</summary>
    private void Launch(ResourceUpdateMessage message)
    {
        if (!purses.TryGetPanel(message.ResourceType, out var purse)) return;
        var (from, to) = (MiddleOf(((BundleReward)chain.SelectedBundle).RewardRect.Rectangle), MiddleOf(purse.IconTransform));
        for (var i = 0; i < MostIcons && message.ChangeAmount > i; i++) flights.PlayLocal(from + new Vector2(Aside(), Aside()), to, purse.Icon.Sprite!, null);
    }

    private float Aside() => float.Lerp(-Scatter, Scatter, World.LookChance.NextSingle());

    private Vector2 MiddleOf(Rectangle thing) => flights.Holder.Rectangle.FromWindow(thing.OnWindow.Middle);
}
