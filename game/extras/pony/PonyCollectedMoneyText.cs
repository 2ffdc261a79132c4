namespace GameCore.UI;

/// <summary>Tells what the pony has collected so far, also while he brings in more.</summary>
public sealed class PonyCollectedMoneyText : Component
{
    private ISaveService _saveService = null!;
    private IMessagingClient _messages = null!;

    public required Text Text { get; init; }
    public string Format { get; init; } = "{0}";
    public string SaveKey { get; init; } = PonyCollectManagerOffer.PonyCollectSaveKey;

    /// <summary>Otherwise it hides while that is nothing.</summary>
    public bool ShowInZero { get; init; }

    [Inject]
    private void Construct(ISaveService saveService, IMessagingClient messages) => (_saveService, _messages) = (saveService, messages);

    public void Refresh()
    {
        var sum = _saveService.Load<PonyCollectManagerOffer.SaveCollectedData>(SaveKey).AssistantMoneyCollected;
        Object.LocalScale = sum > 0 || ShowInZero ? Vector3.One : Vector3.Zero;
        Text.Value = string.Format(Format, $"{sum:short}");
    }

    protected override void OnEnabled()
    {
        _messages.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Disposable); // after the one who adds it up
        Refresh();
    }

    protected override void OnDisabled() => _messages.Unsubscribe<ResourceUpdateMessage>(Count);

    private void Count(ResourceUpdateMessage message)
    {
        if (PonyCollectManagerOffer.IsCollection(message)) Refresh();
    }
}
