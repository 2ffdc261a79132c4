namespace GameCore.Gameplay.AI.States;

/// <summary>Is in the air.</summary>
internal sealed class JumpRidingHorseActorState(
    RidingHorseStateMachine machine, RidingHorseActor horse, RidingMoveController riding, RidingHorseAnimatorController animator) : IState, IUpdateableState
{
    private bool _isJumping;

    public void Enter()
    {
        _isJumping = true;
        animator.Jump();
        riding.Jump(horse.Context.Obstacle!, () =>
        {
            _isJumping = false;
            horse.Context.Obstacle = null;
        });
    }

    public void Update()
    {
        if (!_isJumping) machine.Enter<MountedRidingHorseActorState>();
    }

    public void Exit() { }
}
