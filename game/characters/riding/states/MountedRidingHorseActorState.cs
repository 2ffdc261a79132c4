namespace GameCore.Gameplay.AI.States;

/// <summary>Goes where its rider steers it, from the rider's first step into the stirrup to the last one out of it.</summary>
internal sealed class MountedRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    IInputProvider input,
    IMessagingClient messages,
    NavMeshNavigator navigator,
    RidingMoveController riding,
    RidingHorseAnimatorController animator) : IState, IUpdateableState, IFixedUpdateableState
{
    private Vector2 _input;

    public void Enter()
    {
        horse.Context.Obstacle = null;
        navigator.DisableAgent();
        messages.Subscribe<HorseDismountRequestMessage>(Dismount, SubscriptionType.Disposable);
    }

    public void Update()
    {
        _input = new(input.GetAxis("Horizontal"), input.GetAxis("Vertical"));
        if (!riding.IsMounted)
        {
            animator.SetVelocity(0);
            animator.SetAngularVelocity(0);
            machine.Enter<StandbyRidingHorseActorState, Standing>(Standing.Left);
        }
        else if (horse.Context.Obstacle != null) machine.Enter<JumpRidingHorseActorState>();
        else if (riding.IsEnabled)
        {
            riding.Tilt(_input);
            animator.SetVelocity(riding.MoveSpeed > 0 ? riding.Velocity / riding.MoveSpeed : 0);
            animator.SetAngularVelocity(riding.GetAngularVelocity(_input));
        }
    }

    public void FixedUpdate()
    {
        if (riding.IsEnabled) riding.Move(_input);
    }

    public void Exit() => messages.Unsubscribe<HorseDismountRequestMessage>(Dismount);

    private void Dismount(HorseDismountRequestMessage message) => riding.Dismount();
}
