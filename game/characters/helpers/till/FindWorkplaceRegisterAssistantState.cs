namespace GameCore.Gameplay.AI.States;

/// <summary>Looks for guests who wait, and rests while there are none.</summary>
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
    private bool _isMovingToDefault;

    private double Now => assistant.World.Clock.Time;

    public void Enter()
    {
        _nextSearchTime = 0;
        _isMovingToDefault = false;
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
        if (!_isMovingToDefault) navigator.MoveTo(assistant.Context.DefaultLocation);
        _isMovingToDefault = true;
        animator.PlayMoveAnimation(navigator.Velocity);
    }

    public void Exit() { }

    private bool IsAllowed(RegistrationSpot spot) => (spot != _lastRejectedSpot || Now >= _spotBlockUntil) && spot.IsInNeed;
}
