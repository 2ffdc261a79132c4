namespace GameCore.Gameplay.AI.States;

/// <summary>Is in the air. Who wants to get off there does so once it has landed.</summary>
internal sealed class JumpRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    IMessagingClient messages,
    RidingMoveController riding,
    RidingHorseAnimatorController animator) : IState, IUpdateableState
{
    private bool _isJumping;

    public void Enter()
    {
        _isJumping = true;
        messages.Subscribe<HorseDismountRequestMessage>(Dismount, SubscriptionType.Disposable);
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

    public void Exit() => messages.Unsubscribe<HorseDismountRequestMessage>(Dismount);

    private void Dismount(HorseDismountRequestMessage message) => riding.Dismount();
}
