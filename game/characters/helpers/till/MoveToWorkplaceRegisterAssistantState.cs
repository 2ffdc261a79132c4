/*
 * Sends the register assistant to the till in TargetSpot, which must be set before entering, and
 * keeps him there while guests remain and the till is left to him. Update watches the guest count,
 * and the area's hide event ends the stay too. Each way out leads back to the searching state.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Goes behind a till and serves, until a guest has been served or somebody else takes over.</summary>
internal sealed class MoveToWorkplaceRegisterAssistantState(
    RegisterAssistantStateMachine stateMachine,
    RegisterAssistant assistant,
    NavMeshNavigator navigator,
    ActorAnimatorController animator)
    : IState, IUpdateableState
{
    private const float Step = 0.3f; // metres

    /// <summary>
    /// Kept apart from TargetSpot, which BeginWork clears: Exit must unsubscribe from the same till
    /// that Enter subscribed to.
    /// </summary>
    private RegistrationSpot _spot = null!;
    private int _maxClientCount;
    private Action? _leave;
    private Vector3 _footing;

    public void Enter()
    {
        _spot = assistant.TargetSpot!;
        _maxClientCount = _spot.GuestsCount;
        _spot.InteractableArea.OnAreaHide += _leave ??= Leave;
        GoThere();
    }

    public void Update()
    {
        // Footing shifts when a rider halts on the mark or rides off, so he is sent again once it
        // has moved by more than Step.
        if (Vector3.Distance(_footing, _spot.Footing) > Step) GoThere();
        animator.PlayMoveAnimation(navigator.Velocity);
        var count = _spot.GuestsCount;
        _maxClientCount = Math.Max(_maxClientCount, count);
        if (count > 0 && count == _maxClientCount && _spot.IsLeftToHelper) return;
        // A count below the highest seen means a guest has gone. With 2 guests and then 3 the
        // highest is 3; back at 2, Priority grows by one and he leaves. If the player takes over
        // at 3, he leaves with Priority unchanged.
        if (count < _maxClientCount) _spot.Priority++;
        Leave();
    }

    public void Exit() => _spot.InteractableArea.OnAreaHide -= _leave;

    private void GoThere()
    {
        _footing = _spot.Footing;
        navigator.MoveTo(_footing, _spot.InteractableArea.Object.Forward);
    }

    private void Leave() => stateMachine.Enter<FindWorkplaceRegisterAssistantState>();
}
