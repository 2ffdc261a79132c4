namespace GameCore.Gameplay.AI;

/// <summary>A guest: queues, is served, pays, and goes on to the next place; or rides along on a horse that does so.</summary>
public sealed class CustomerActor : QueueingActor<ActorInteractablePlace>, IRider, IItemHolderOwner, IRvActor, IPayerActor
{
    private CustomerAnimatorController _animatorController = null!;
    private CharacterFootstepController? _footstepController;
    private Action<Vector3, Quaternion>? _place;

    /// <summary>How many times the usual amount such a guest pays.</summary>
    public float AuthoredRewardMultiply { get; init; } = 1;

    public float RewardMultiply { get; set; }

    public CustomerActorContext Context { get; private set; } = new();

    public bool IsReward { get; set; }

    public VipRvState VipState { get; set; }

    public IItemHolder ItemHolder { get; private set; } = null!;

    public CustomerVisualController VisualController { get; private set; } = null!;

    public NavMeshNavigator NavMeshNavigator { get; private set; } = null!;

    public SceneObject Transform => Object;

    public IRiderAnimatorController RiderAnimator => _animatorController;

    public IRiderIKController RiderIK => field ??= Object.Get<IRiderIKController>();

    /// <summary>To areas that wait for a stop, guests always stand.</summary>
    public override bool IsMoving => false;

    public override void Initialize(IActorContext context)
    {
        base.Initialize(context);
        Context = (CustomerActorContext)context;
        RewardMultiply = AuthoredRewardMultiply;
        IsReward = false;
        VipState = VipRvState.Waiting;
        _footstepController?.Enable();
        Interactor.Enable();
        Enter<FindNextDestinationCustomerActorState>();
    }

    /// <summary>In the saddle they neither walk nor leave steps, and it is their horse that doors and plants notice.</summary>
    public void SetOnFoot(bool isOnFoot)
    {
        _footstepController?.Enabled = isOnFoot;
        _animatorController.PlayMoveAnimation(0);
        if (isOnFoot)
        {
            Interactor.Enable();
            NavMeshNavigator.SetToNavMesh(Object.Position);
        }
        else
        {
            Interactor.Disable();
            NavMeshNavigator.DisableAgent();
        }
    }

    protected override void OnEnabled() => _animatorController.OnRootMove += _place ??= Object.Place;

    protected override void OnDisabled() => _animatorController.OnRootMove -= _place;

    [Inject]
    private void Construct(NavMeshNavigator navigator, CustomerVisualController look, IItemHolder hands, CustomerAnimatorController animator)
    {
        NavMeshNavigator = navigator;
        VisualController = look;
        ItemHolder = hands;
        _animatorController = animator;
        _footstepController = Object.Find<CharacterFootstepController>();
    }
}
