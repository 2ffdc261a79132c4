namespace GameCore.Gameplay.Breeding;

/// <summary>Puts the player's horses into the boxes that are built, and keeps that true while horses come, go and grow.</summary>
public sealed class StablesHorseSpotManager : Component
{
    private IMessagingClient _messagingClient = null!;
    private IStableService _stableService = null!;
    private StablesHorseSpawner _stableSpawner = null!;

    /// <summary>Builds the boxes that cost nothing.</summary>
    public required PlaceBuilder FirstPlaceBuilder { get; init; }

    /// <summary>Its first place is the mother horse's, whether it is built or not.</summary>
    public required StableHorseCollectionContainer VipContainer { get; init; }

    /// <summary>All others, in the order in which they are given out.</summary>
    public required IReadOnlyList<StableHorseCollectionContainer> StableHorseCollectionContainers { get; init; }

    public void Initialize()
    {
        VipContainer.Initialize();
        new StablesHorseSpecialSpot(_stableService).Watch(VipContainer);
        if (VipContainer.StablePlaces is [var special, ..]) _stableSpawner.SetVipStablePlace(special);
        if (!FirstPlaceBuilder.IsPlaced) FirstPlaceBuilder.Build();
        foreach (var container in StableHorseCollectionContainers)
        {
            container.Initialize();
            if (container.IsPlaced) _stableSpawner.AddPlaces(container.StablePlaces);
            else container.OnPlaced += MoveIn;
        }
        RecordCount(); // boxes may have been finished just before the game was closed
        _stableSpawner.SpawnAll();
        _messagingClient.Subscribe<AddNewHorseMessage>(OnHorseAdded, SubscriptionType.Disposable);
        _messagingClient.Subscribe<RemoveHorseMessage>(OnHorseRemoved, SubscriptionType.Disposable);
        _messagingClient.Subscribe<GrowUpHorseMessage>(OnHorseChanged, SubscriptionType.Disposable);
        _messagingClient.Subscribe<WelcomeHorseMessage>(OnHorseChanged, SubscriptionType.Disposable);
        _messagingClient.Subscribe<ChangeDefaultHorseMessage>(OnHorseChanged, SubscriptionType.Disposable);
        _messagingClient.Subscribe<CompleteBreedingMessage>(OnHorseChanged, SubscriptionType.Disposable);
    }

    public bool TryGetSpot(string? horseID, [NotNullWhen(true)] out StablePlace? place) => _stableSpawner.TryGetSpot(horseID, out place);

    protected override void OnDestroyed()
    {
        _messagingClient.Unsubscribe<AddNewHorseMessage>(OnHorseAdded);
        _messagingClient.Unsubscribe<RemoveHorseMessage>(OnHorseRemoved);
        _messagingClient.Unsubscribe<GrowUpHorseMessage>(OnHorseChanged);
        _messagingClient.Unsubscribe<WelcomeHorseMessage>(OnHorseChanged);
        _messagingClient.Unsubscribe<ChangeDefaultHorseMessage>(OnHorseChanged);
        _messagingClient.Unsubscribe<CompleteBreedingMessage>(OnHorseChanged);
    }

    [Inject]
    private void Construct(IMessagingClient messagingClient, IStableService stableService)
    {
        _messagingClient = messagingClient;
        _stableService = stableService;
        _stableSpawner = new(stableService);
    }

    /// <summary>Horses that have waited for a box get the new ones at once.</summary>
    private void MoveIn(StableHorseCollectionContainer container)
    {
        container.OnPlaced -= MoveIn;
        _stableSpawner.AddPlaces(container.StablePlaces);
        RecordCount();
        _stableSpawner.SpawnAll();
    }

    private void RecordCount()
    {
        if (_stableService.GetSlotsMaxCount() < _stableSpawner.StablePlaceCount) _stableService.SetStablesSpotsCountSaveData(_stableSpawner.StablePlaceCount);
    }

    private void OnHorseAdded(AddNewHorseMessage message) => _stableSpawner.SpawnHorse(message.UniqueID);

    private void OnHorseRemoved(RemoveHorseMessage message) => _stableSpawner.RemoveHorse(message.UniqueID);

    private void OnHorseChanged<TMessage>(TMessage message)
    {
        _stableSpawner.SpawnAll();
        _stableSpawner.UpdateSpots();
    }
}
