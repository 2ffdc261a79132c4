namespace GameCore.Gameplay.AI.States;

/// <summary>Looks for guests who can be served. Meanwhile he waits beside one who will be soon, and rests while there are none.</summary>
internal sealed class FindWorkplaceRegisterAssistantState(
    RegisterAssistantStateMachine stateMachine,
    RegisterAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    private const float SEARCH_INTERVAL = 0.1f, SpotRetryCooldown = 2;

    private RegistrationSpot? _lastRejectedSpot;
    private double _nextSearchTime, _spotBlockUntil;
    private SceneObject? _resting;

    private double Now => assistant.World.Clock.Time;

    public void Enter()
    {
        _nextSearchTime = 0;
        _resting = null;
        if (assistant.TargetSpot is { } left && !IsAllowed(left))
        {
            _lastRejectedSpot = left;
            _spotBlockUntil = Now + SpotRetryCooldown;
        }
    }

    public void Update()
    {
        if (Now < _nextSearchTime) return;
        _nextSearchTime = Now + SEARCH_INTERVAL;
        if (assistant.Context.Spots.FirstByPriority(this, static (spot, search) => search.IsAllowed(spot)) is { } spot)
        {
            assistant.TargetSpot = spot;
            stateMachine.Enter<MoveToWorkplaceRegisterAssistantState>();
            return;
        }
        Rest(assistant.Context.Spots.FirstByPriority(this, static (spot, _) => spot.IsAboutToOpen)?.InteractableArea.Object);
        animator.PlayMoveAnimation(navigator.Velocity);
    }

    public void Exit() { }

    private void Rest(SceneObject? besideGuest)
    {
        var place = besideGuest ?? assistant.Context.DefaultLocation;
        if (place == _resting) return;
        _resting = place;
        navigator.MoveTo(place);
    }

    private bool IsAllowed(RegistrationSpot spot) => (spot != _lastRejectedSpot || Now >= _spotBlockUntil) && spot.IsInNeed;
}
