namespace GameCore.Gameplay.AI.States;

/// <summary>
/// Goes where its rider steers it, from the rider's first step into the stirrup to the last one out of it. What he asks for while he gets on
/// or off follows as soon as that has ended.
/// </summary>
internal sealed class MountedRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    IInputProvider input,
    IMessagingClient messages,
    NavMeshNavigator navigator,
    RidingMoveController riding,
    RidingHorseAnimatorController animator,
    IPlayer player) : IState, IUpdateableState, IFixedUpdateableState
{
    private readonly HurdleSense _hurdles = new(riding, player);
    private Vector2 _input;
    private bool _isCalledBack;

    private Balk Balk => field ??= new(riding, _hurdles, player);

    public void Enter()
    {
        horse.Context.Obstacle = null;
        _hurdles.SetOut();
        _isCalledBack = false;
        navigator.DisableAgent();
        messages.Subscribe<HorseDismountRequestMessage>(Dismount, SubscriptionType.Disposable);
        messages.Subscribe<HorseCallRequestMessage>(CallBack, SubscriptionType.Disposable);
        Listen(); // who has landed no longer goes where he wanted to before he leapt
    }

    public void Update()
    {
        Listen();
        if (!riding.IsMounted)
        {
            animator.SetVelocity(0);
            animator.SetAngularVelocity(0);
            WalkOn();
            if (_isCalledBack)
            {
                horse.Wish.Begin();
                machine.Enter<FollowPlayerRidingHorseActorState, HorseCallRequestMessage>(default);
            }
            else machine.Enter<StandbyRidingHorseActorState, Standing>(Standing.Left);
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
        if (!riding.IsEnabled) return;
        riding.Move(_input);
        var way = riding.ToWorld(_input);
        var wasEager = _hurdles.IsEager;
        var hurdle = _hurdles.Find(way, Clock.FixedDelta);
        if (_hurdles.IsEager && !wasEager) animator.Gather(); // so he sees that she will leap, and may still turn away
        riding.IsGathered = _hurdles.IsGathered;
        if (hurdle != null)
        {
            horse.PassObstacle(hurdle);
            return;
        }
        Balk.Note(way, Clock.FixedDelta);
        if (Balk.Shakes) animator.Refuse();
        if (Balk.Refuses) messages.Publish(new HorseRefusedMessage(way));
    }

    public void Exit()
    {
        messages.Unsubscribe<HorseDismountRequestMessage>(Dismount);
        messages.Unsubscribe<HorseCallRequestMessage>(CallBack);
    }

    private void Listen()
    {
        _input = input.Stick;
        if (riding.IsEnabled) _input = horse.Missed.Follow(_input);
        else horse.Missed.Note(_input);
        riding.Wanted = riding.ToWorld(_input);
    }

    private void Dismount(HorseDismountRequestMessage message) => riding.Dismount();

    private void WalkOn()
    {
        var left = horse.Missed.Left;
        if (left == default) return;
        var way = Vector3.Transform(new(left.X, 0, left.Y), Angles.Turn(0, horse.World.Views.Yaw, 0));
        player.StepUpTo(player.MoveController.Transform.Position + way * player.MoveController.MoveSpeed);
    }

    private void CallBack(HorseCallRequestMessage message) => _isCalledBack = true;
}
