namespace GameCore.Gameplay.Advertisement;

/// <summary>Opens an offer. When that is taken, the commands on its own object run in their order.</summary>
public abstract class OfferTrigger : Component
{
    private IMessagingClient _messagingClient = null!;

    public InteractableOfferLogic Offer { get; init; } = new();

    /// <summary>The offer was taken.</summary>
    public event Action? OnOffered;

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    public void StartOffer()
    {
        if (Offer.IsRunning) return;
        BeforeShow();
        Offer.StartOffer();
    }

    protected virtual void BeforeShow() { }

    protected virtual ShowRvOfferContainer CreateContainer() => new();

    protected virtual void OnOfferDeclined() { }

    protected virtual void OnOfferAccepted() { }

    protected override void OnCreated() =>
        Offer.Initialize(_messagingClient, [.. Object.Components.ToArray().OfType<MonoCommand>()], CreateContainer, Accept, OnOfferDeclined);

    private void Accept()
    {
        OnOfferAccepted();
        OnOffered?.Invoke();
    }
}
