namespace GameCore.Gameplay.AI.States;

/// <summary>Is in the air. Who wants to get off or to turn there does so once it has landed.</summary>
internal sealed class JumpRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    IInputProvider input,
    IMessagingClient messages,
    RidingMoveController riding,
    RidingHorseAnimatorController animator) : IState, IUpdateableState
{
    private Vector2 _ahead; // the stick as it was when it took off
    private bool _isJumping;

    public void Enter()
    {
        _isJumping = true;
        _ahead = input.Stick;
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
        var stick = input.Stick;
        riding.Wanted = riding.ToWorld(stick);
        if (Vector2.Dot(stick, _ahead) <= 0) horse.Missed.Note(stick);
        if (!_isJumping) machine.Enter<MountedRidingHorseActorState>();
    }

    public void Exit() => messages.Unsubscribe<HorseDismountRequestMessage>(Dismount);

    private void Dismount(HorseDismountRequestMessage message) => riding.Dismount();
}
