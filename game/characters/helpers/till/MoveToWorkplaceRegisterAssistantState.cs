namespace GameCore.Gameplay.AI.States;

/// <summary>Goes behind a till and serves, until a guest has been served or somebody else takes over.</summary>
internal sealed class MoveToWorkplaceRegisterAssistantState(
    RegisterAssistantStateMachine stateMachine,
    RegisterAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    private RegistrationSpot _spot = null!;
    private int _maxClientCount;
    private Action? _leave;

    public void Enter()
    {
        _spot = assistant.TargetSpot!;
        _maxClientCount = _spot.GuestsCount;
        _spot.InteractableArea.OnAreaHide += _leave ??= Leave;
        navigator.MoveTo(_spot.InteractableArea.Object);
    }

    public void Update()
    {
        animator.PlayMoveAnimation(navigator.Velocity);
        var count = _spot.GuestsCount;
        _maxClientCount = Math.Max(_maxClientCount, count);
        if (count > 0 && count == _maxClientCount && _spot.IsFree) return;
        if (count < _maxClientCount) _spot.Priority++;
        Leave();
    }

    public void Exit() => _spot.InteractableArea.OnAreaHide -= _leave;

    private void Leave() => stateMachine.Enter<FindWorkplaceRegisterAssistantState>();
}
