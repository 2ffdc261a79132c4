/*
 * Plays a burst of particles for each gain of the currency that the panel shows. Initialize gives
 * the burst the panel's icon. The subscription lasts only while the component is enabled, so gains
 * made in the meantime play nothing.
 */
namespace GameCore;

/// <summary>Little pictures of its currency spring out of a panel whenever there is more of it.</summary>
public sealed class ShopResourceFeel : Component, IInitializable
{
    private IMessagingClient _messagingClient = null!;

    public required ResourcePanelUI ResourcePanelUI { get; init; }
    public required IconBurst Particles { get; init; }

    public void Initialize() => Particles.Sprite = ResourcePanelUI.ParticleIcon;

    protected override void OnEnabled() => _messagingClient.Subscribe<ResourceUpdateMessage>(Burst, SubscriptionType.Disposable);

    protected override void OnDisabled() => _messagingClient.Unsubscribe<ResourceUpdateMessage>(Burst);

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    private void Burst(ResourceUpdateMessage message)
    {
        // Other currencies and changes of zero or less pass without a burst.
        if (message.ResourceType == ResourcePanelUI.CurrencyType && message.ChangeAmount > 0) Particles.Play();
    }
}
