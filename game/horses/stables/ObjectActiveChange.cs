namespace GameCore.Gameplay.Breeding;

/// <summary>Is there if the special spot is in one of these states when it starts.</summary>
public sealed class ObjectActiveChange(params SpecialSpotState[] specialSpotStates) : Component
{
    private IStableService _stableService = null!;

    protected override void OnStarted() => Object.Active = specialSpotStates.Contains(_stableService.GetStablesSpotsSaveData().SpecialSpotState);

    [Inject]
    private void Construct(IStableService stableService) => _stableService = stableService;
}
