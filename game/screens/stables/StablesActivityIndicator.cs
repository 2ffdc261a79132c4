/*
 * Keeps the ids of horses whose stage is among TrackedStages, and raises an event when that set
 * becomes empty or stops being so. Initialize fills the set and subscribes to messages about added
 * and grown horses. Both messages go through Look, which takes the horse's present stage from the
 * stable service.
 */
namespace GameCore.UI;

/// <summary>Knows whether any horse is of an age that calls for the player.</summary>
public sealed class StablesActivityIndicator : Component, IInitializable
{
    private readonly HashSet<string> _trackedHorsesIds = [];
    private IStableService _stableService = null!;
    private IMessagingClient _messagingClient = null!;

    /// <summary>
    /// Left empty, no horse is tracked and the event stays silent.
    /// </summary>
    public IReadOnlyList<GrownStage> TrackedStages { get; init; } = [];

    public bool HasTrackedHorses => _trackedHorsesIds.Count > 0;

    public event Action<bool>? OnTrackedHorsesPresenceChanged;

    public void Initialize()
    {
        _trackedHorsesIds.Clear();
        // This first filling raises no event, so a listener has to read HasTrackedHorses for the
        // state at the start.
        _trackedHorsesIds.UnionWith(_stableService.GetAllHorses().Where(IsTracked).Select(horse => horse.UniqueID));
        _messagingClient.Subscribe<AddNewHorseMessage>(OnHorseAdded, SubscriptionType.Permanent);
        _messagingClient.Subscribe<GrowUpHorseMessage>(OnHorseGrown, SubscriptionType.Permanent);
    }

    protected override void OnDestroyed()
    {
        _messagingClient.Unsubscribe<AddNewHorseMessage>(OnHorseAdded);
        _messagingClient.Unsubscribe<GrowUpHorseMessage>(OnHorseGrown);
    }

    [Inject]
    private void Construct(IStableService stableService, IMessagingClient messagingClient)
    {
        _stableService = stableService;
        _messagingClient = messagingClient;
    }

    /// <summary>
    /// Null is a horse that the service does not have; Look then drops its id.
    /// </summary>
    private bool IsTracked(HorseSaveData? horse) => horse != null && TrackedStages.Contains(horse.Personal.GrownStage);

    private void OnHorseAdded(AddNewHorseMessage message) => Look(message.UniqueID);

    private void OnHorseGrown(GrowUpHorseMessage message) => Look(message.UniqueID);

    private void Look(string id)
    {
        var before = HasTrackedHorses;
        if (IsTracked(_stableService.GetHorseOrDefault(id))) _trackedHorsesIds.Add(id);
        else _trackedHorsesIds.Remove(id);
        // From 1 tracked horse to 2 nothing is raised; from 1 to 0 the event carries false.
        if (HasTrackedHorses != before) OnTrackedHorsesPresenceChanged?.Invoke(HasTrackedHorses);
    }
}
