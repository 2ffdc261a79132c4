/*
 * Turns each show request into a message on screen: RequestShowPopUp takes an inactive message of
 * the wanted type from _pool, or copies one from its template while the pool has room. Construct
 * has to supply the client before Initialize, which fills the pool and subscribes. OnDestroyed
 * ends that subscription.
 */
namespace Kestrum.Modules.PopUpMessages;

/// <summary>Shows short messages, each at the place that it speaks of. When too many are about, another one is left out.</summary>
public sealed class PopUpMessageService : Component, IPopUpMessageService
{
    private readonly List<PopUpMessage> _pool = [];
    private IMessagingClient _messagingClient = null!;

    public SceneObject? MessagesParent { get; init; }

    /// <summary>One for each type.</summary>
    public IReadOnlyDictionary<MessageType, Template> PopUps { get; init; } = new Dictionary<MessageType, Template>();

    public PopUpServicePoolData[] PoolData { get; init; } = [];
    public int MaxPoolSize { get; init; } = 20;

    public void Initialize()
    {
        foreach (var data in PoolData)
            for (var i = 0; i < data.PoolSize; i++) CreatePopUpText(data.MessageType);
        _messagingClient.Subscribe<ShowPopUpRequest>(RequestShowPopUp, SubscriptionType.Permanent);
    }

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<ShowPopUpRequest>(RequestShowPopUp);

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    private void RequestShowPopUp(ShowPopUpRequest request)
    {
        // With no free message and a full pool the request is dropped, not queued.
        if (GetPopUpText(request.MessageType) is not { } message) return;
        if (request is ShowPopUpRectSizeRequest sized) message.Show(request.Position, sized.RectSize);
        else message.Show(request.Position);
        if (request is ShowPopUpTextRequest text && message is IObjectWithText label) label.SetText(text.MessageText);
    }

    /// <summary>
    /// The limit counts messages of all types together: with 20 busy ones of one type, a type that
    /// has none yet gets null.
    /// </summary>
    private PopUpMessage? GetPopUpText(MessageType type) =>
        _pool.Find(message => message.MessageType == type && !message.Object.Active) ?? (_pool.Count < MaxPoolSize ? CreatePopUpText(type) : null);

    private PopUpMessage CreatePopUpText(MessageType type)
    {
        var message = PopUps[type].Copy(Object.Container, MessagesParent ?? Object).Get<PopUpMessage>();
        // Inactive is what marks a message as free, so a new one has to start that way.
        message.Object.Active = false;
        _pool.Add(message);
        return message;
    }
}
