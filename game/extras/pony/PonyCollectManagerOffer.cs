/*
 * Creates the pony assistant once PlaceBuilder reports his place, sets him to work and adds his
 * coins to a saved sum. A fresh placement goes through Welcome, which also calls up his button; a
 * restored one only sets _isRestored, and OnStarted then builds him without that message. Both
 * ways end in Build, which keeps to one assistant and puts the offer's area away. Messages drive
 * the rest: collected money goes to Count, a focus request to Focus and an offer request to
 * StartOffer.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>Brings the pony who collects coins as soon as his place stands, and adds up what he has collected. He works for good.</summary>
public sealed class PonyCollectManagerOffer : Component
{
    /// <summary>
    /// PonyCollectedMoneyText loads by this key unless given another, so both must agree on it to
    /// show the same sum.
    /// </summary>
    public const string PonyCollectSaveKey = "SaveCollectedData";

    private const float FocusSeconds = 2;

    private IMessagingClient _messagingClient = null!;
    private ISaveService _saveService = null!;
    private ICameraController _cameraController = null!;
    private IPopupOutcomeService _outcomeService = null!;
    private IncomeCollectorAssistant? _assistant;
    private SaveCollectedData _collected = new();
    private bool _isRestored;

    public required PlaceBuilder PlaceBuilder { get; init; }
    public required IncomeCollectorAssistantFactory AssistantFactory { get; init; }

    /// <summary>Offers him for as long as he is not there.</summary>
    public PonyCollectManagerInteractableOffer? Offer { get; init; }

    /// <summary>Whether it tells of coins that the pony has brought in.</summary>
    public static bool IsCollection(ResourceUpdateMessage message) =>
        message is { EntityType: InteractionEntityType.CollectAssistant, ResourceType: CurrencyType.Money };

    [Inject]
    private void Construct(IMessagingClient messagingClient, ISaveService saveService, ICameraController camera, IPopupOutcomeService outcomeService)
    {
        _messagingClient = messagingClient;
        _saveService = saveService;
        _cameraController = camera;
        _outcomeService = outcomeService;
    }

    protected override void OnCreated()
    {
        _collected = _saveService.Load<SaveCollectedData>(PonyCollectSaveKey);
        PlaceBuilder.OnPlaced += (_, _) => Welcome();
        PlaceBuilder.OnPlacedImmediately += (_, _) => _isRestored = true;
        _outcomeService.Subscribe(RvOfferWindowType.PonyManager, SetToWork);
        _messagingClient.Subscribe<ResourceUpdateMessage>(Count, SubscriptionType.Disposable);
        _messagingClient.Subscribe<OnCameraFocusOnPonyMessage>(Focus, SubscriptionType.Disposable);
        _messagingClient.Subscribe<ShowPonyOfferMessage>(StartOffer, SubscriptionType.Disposable);
    }

    /// <summary>Only now does all that he walks on stand.</summary>
    protected override void OnStarted()
    {
        // A restored place has only set the flag so far; without this call the pony would be
        // missing after a load.
        if (_isRestored) Build();
    }

    protected override void OnDestroyed()
    {
        _outcomeService.Unsubscribe(RvOfferWindowType.PonyManager, SetToWork);
        _messagingClient.Unsubscribe<ResourceUpdateMessage>(Count);
        _messagingClient.Unsubscribe<OnCameraFocusOnPonyMessage>(Focus);
        _messagingClient.Unsubscribe<ShowPonyOfferMessage>(StartOffer);
    }

    private void Welcome()
    {
        // Once he exists, a further placement publishes nothing and builds nothing.
        if (_assistant != null) return;
        _messagingClient.Publish(new ShowPonyButtonMessage());
        Build();
    }

    private void Build()
    {
        _assistant ??= (IncomeCollectorAssistant)AssistantFactory.Create();
        SetToWork();
        Offer?.InteractableArea.Object.Active = false;
    }

    private void StartOffer(ShowPonyOfferMessage message) => Offer?.StartOffer();

    /// <summary>
    /// Does nothing before he is created. Build calls it right after creation, so an outcome that
    /// came earlier is not lost.
    /// </summary>
    private void SetToWork() => _assistant?.IsActive = true;

    private void Count(ResourceUpdateMessage message)
    {
        if (!IsCollection(message)) return;
        // With 120 stored, a change of 30 makes 150. It is saved at once because
        // PonyCollectedMoneyText reads the sum back from the save service on the same message.
        _collected.AssistantMoneyCollected += message.ChangeAmount;
        _saveService.Save(PonyCollectSaveKey, _collected);
    }

    private void Focus(OnCameraFocusOnPonyMessage message)
    {
        if (_assistant != null) _cameraController.FocusTarget(_assistant.Object, FocusSeconds);
    }

    [StoredAs("GameCore.Gameplay.Advertisement.PonyCollectManagerOffer+SaveCollectedData")]
    public sealed class SaveCollectedData : RootSaveData
    {
        public PlaceValueNumberInt AssistantMoneyCollected;
    }
}
