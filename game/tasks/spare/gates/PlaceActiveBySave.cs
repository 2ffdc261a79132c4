/*
 * Switches its targets by the saved state of the connected places, unless the number of horses
 * already decides. Initialize reads the saves once; after that only the message about a new horse
 * can change the targets from here. Both ways end in ActivationTarget.Apply, which switches the
 * owner itself when no targets are listed.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Shows things whose places are built, or all of them as soon as there is a second horse.</summary>
internal sealed class PlaceActiveBySave : Component, IInitializable
{
    private const int HorsesThatDecide = 2;

    private ISaveService _saveService = null!;
    private IStableService _stableService = null!;
    private IMessagingClient _messagingClient = null!;

    public required IReadOnlyList<string> ConnectedPlaceIDs { get; init; }
    public IReadOnlyList<ActivationTarget> Targets { get; init; } = [];
    public ActivationMode ActivationMode { get; init; }

    public void Initialize()
    {
        // Without connected places nothing is switched, whatever the number of horses.
        if (ConnectedPlaceIDs.Count == 0) return;
        // With two horses the matter is settled, so neither the saves nor a subscription are
        // needed.
        if (ShowForHorses()) return;
        _messagingClient.Subscribe<AddNewHorseMessage>(CountHorses, SubscriptionType.Disposable);
        var isShown = ActivationMode == ActivationMode.AnyPlaced ? ConnectedPlaceIDs.Any(IsPlaced) : ConnectedPlaceIDs.All(IsPlaced);
        ActivationTarget.Apply(Targets, Object, isShown);
    }

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<AddNewHorseMessage>(CountHorses);

    private bool IsPlaced(string id) => id != "" && _saveService.Load<PlaceBuilder.SaveData>(id).IsPlaced;

    private void CountHorses(AddNewHorseMessage message) => ShowForHorses();

    private bool ShowForHorses()
    {
        // The count comes from the stable and not from the message. One horse leaves the targets
        // as they are; from two on they get true, which switches inverted ones off.
        if (_stableService.GetHorsesCount() < HorsesThatDecide) return false;
        ActivationTarget.Apply(Targets, Object, true);
        return true;
    }

    [Inject]
    private void Construct(ISaveService saveService, IStableService stableService, IMessagingClient messagingClient)
    {
        _saveService = saveService;
        _stableService = stableService;
        _messagingClient = messagingClient;
    }
}
