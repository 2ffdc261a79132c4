namespace GameCore.Gameplay.Breeding;

/// <summary>The box of one horse. The horse is seen there while it is at home, and who stops in front of it opens the stables screen.</summary>
public sealed class StablePlace : Component
{
    private IHorseFactory _horseFactory = null!;
    private IMessagingClient _messagingClient = null!;
    private IPoolService _poolService = null!;
    private bool _hasComeIn;

    public required InteractableArea InteractableArea { get; init; }

    /// <summary>With a <see cref="BreedingHorse"/>.</summary>
    public required Template HorseActorTemplate { get; init; }

    public required SceneObject SpawnPoint { get; init; }

    /// <summary>Whose box it is: the live record.</summary>
    public HorseSaveData? Horse { get; private set; }

    public IHorseActor? HorseActor { get; private set; }

    /// <summary>The one that is ridden waits outside, unless it was let in.</summary>
    public bool IsHorseSeen => Horse is { Personal: var horse } && (horse.IsAtHome || _hasComeIn && horse.IsAvailable);

    /// <summary>Its horse was not seen here, and now it is.</summary>
    public event Action? OnHorseCame;

    public void Initialize() => InteractableArea.OnAreaEnter += OpenScreen;

    public void Spawn(HorseSaveData horse)
    {
        Horse = horse;
        InteractableArea.Show();
        HorseActor = _horseFactory.ShowHorse(HorseActorTemplate, horse, SpawnPoint);
        UpdateState();
    }

    /// <summary>Its horse comes in although it is ridden, and stays until the player leaves or chooses anew.</summary>
    public void LetIn()
    {
        _hasComeIn = true;
        UpdateState();
    }

    /// <summary>Its horse has left for good.</summary>
    public void Clear()
    {
        if (HorseActor != null) _poolService.Despawn(HorseActor.Transform);
        Horse = null;
        HorseActor = null;
        InteractableArea.HideImmediately();
        UpdateState();
    }

    public void UpdateState()
    {
        HorseActor?.VisualController.SetGrowingStageImmediately(Horse!.Personal.GrownStage);
        if (Horse?.Personal.IsAtHome != false) _hasComeIn = false; // whoever is ridden from now on leaves again
        if (SpawnPoint.Active == IsHorseSeen) return;
        SpawnPoint.Active = IsHorseSeen;
        if (IsHorseSeen) OnHorseCame?.Invoke();
    }

    protected override void OnCreated()
    {
        InteractableArea.HideImmediately();
        SpawnPoint.Active = false;
    }

    protected override void OnDestroyed() => InteractableArea.OnAreaEnter -= OpenScreen;

    [Inject]
    private void Construct(IHorseFactory horseFactory, IMessagingClient messagingClient, IPoolService poolService)
    {
        _horseFactory = horseFactory;
        _messagingClient = messagingClient;
        _poolService = poolService;
    }

    private void OpenScreen(IInteractionEntity entity) =>
        _messagingClient.Publish(new OpenStablesUIMessage(Horse?.UniqueID), MessagingRoute.SenderAndAllLocals);
}
