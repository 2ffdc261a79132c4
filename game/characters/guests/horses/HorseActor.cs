namespace GameCore.Gameplay.AI;

/// <summary>A guest's horse. It is the one that queues and is served; its rider pays for it.</summary>
public sealed class HorseActor : QueueingActor<SplineDestination>, ISplineHorseActor, IServedHorse, IRvActor, IPayerActor
{
    private const float SlowestMove = 0.01f;

    private VipRvState _oldVipRvState;

    public MountController MountController { get; private set; } = null!;

    public SplineNavigator SplineNavigator { get; private set; } = null!;

    public HorseVisualController VisualController { get; private set; } = null!;

    public HorseActorAnimatorController AnimatorController { get; private set; } = null!;

    public HorseActorContext Context { get; private set; } = new();

    public SceneObject Transform => Object;

    /// <summary>Who is in the saddle.</summary>
    public IRider? Rider => MountController.Rider;

    public bool IsReward { get; set; }

    /// <summary>That of its rider; the horse remembers it while the saddle is empty.</summary>
    public VipRvState VipState
    {
        get => Rider is IRvActor rider ? rider.VipState : _oldVipRvState;
        set
        {
            if (Rider is IRvActor rider) rider.VipState = value;
            _oldVipRvState = value;
        }
    }

    /// <summary>That of its rider. With an empty saddle nobody pays.</summary>
    public float RewardMultiply
    {
        get => Rider is IPayerActor payer ? payer.RewardMultiply : 0;
        set
        {
            if (Rider is IPayerActor payer) payer.RewardMultiply = value;
        }
    }

    public bool IsGoingHome => Destination?.Place is DespawnActorInteractablePlace;

    public override bool IsMoving => SplineNavigator.Velocity > SlowestMove;

    public override void Initialize(IActorContext context)
    {
        base.Initialize(context);
        Context = (HorseActorContext)context;
        IsReward = false;
        _oldVipRvState = VipRvState.Waiting;
        Enter<FindNextDestinationHorseActorState>();
    }

    public void SetTrigger(Cue movement) => AnimatorController.SetTrigger(movement);

    public void SetBool(Cue pose, bool value) => AnimatorController.SetBool(pose, value);

    public void Wear(IReadOnlyList<Finery> given) => VisualController.Wear(given);

    /// <summary>Lets the legs know how fast it goes.</summary>
    public void ShowPace() => AnimatorController.SetVelocity(IsMoving ? SplineNavigator.AccelerationProgress : 0);

    public override void OnDespawn()
    {
        LeaveQueue();
        SplineNavigator.Halt();
        VisualController.Dispose();
        base.OnDespawn();
    }

    [Inject]
    private void Construct(MountController seat, SplineNavigator navigator, HorseVisualController look, HorseActorAnimatorController animator)
    {
        MountController = seat;
        SplineNavigator = navigator;
        VisualController = look;
        AnimatorController = animator;
    }
}
