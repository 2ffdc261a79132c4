namespace GameCore.Gameplay.Breeding;

/// <summary>Brings the mother horse into the stable, once in a game: when its chain is first made ready.</summary>
public sealed class OpenOfferInteractionBehavior : InteractionBehaviorBase
{
    private IStableService _stableService = null!;

    /// <summary>The area at her spot. It is not there until she is.</summary>
    public required InteractableArea InteractableArea { get; init; }

    public required HorseData HorseData { get; init; }

    public event Action? OnHorseJoined;

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        if (_stableService.GetStablesSpotsSaveData().SpecialSpotState == SpecialSpotState.Full) return;
        InteractableArea.HideImmediately();
        _stableService.AddHorse(HorseData, HorseType.Mother);
        _stableService.SetSpecialStablesSpotsStateSaveData(SpecialSpotState.Full);
        OnHorseJoined?.Invoke();
    }

    public override void StartInteraction() => CompleteInteraction();

    [Inject]
    private void Construct(IStableService stableService) => _stableService = stableService;
}
