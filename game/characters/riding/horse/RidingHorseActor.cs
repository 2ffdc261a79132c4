namespace GameCore.Gameplay.AI;

/// <summary>
/// The player's own horse. Alone it waits at home or comes along; the player calls it, gets on and rides it over fences.
/// What it does at a time is up to its states.
/// </summary>
public sealed class RidingHorseActor : Actor, INavMeshHorseActor, IServedHorse, IPayerActor, IGreetingHorse, IInteractable, IJumpableEntity, IFixedStep,
    IGivesWay
{
    public const string HorseFollowKey = "HorseFollowSettings";

    private StateMachine _machine = null!;
    private ISaveService _saveService = null!;
    private Wardrobe _wardrobe = null!;
    private IMessagingClient _messagingClient = null!;

    private RoomToPass Room => field ??= new(Object, RidingMoveController.Body);

    /// <summary>Whose company keeps it standing.</summary>
    public InteractionEntityType InteractionEntityType { get; init; } = InteractionEntityType.Player;

    /// <summary>Seconds that it stands alone before it comes along or goes home.</summary>
    public float MaxStandingDuration { get; init; } = 10;

    public NavMeshNavigator NavMeshNavigator { get; private set; } = null!;
    public RidingMoveController RidingMoveController { get; private set; } = null!;
    public HorseVisualController VisualController { get; private set; } = null!;
    public RideWish Wish { get; private set; } = null!;
    public RidingHorseContext Context { get; private set; } = null!;

    /// <summary>What its rider steers while he gets on or off, or while it is in the air.</summary>
    internal MissedSteps Missed => field ??= new(World.Clock);

    public bool IsInteractionEnabled { get; set; } = true;
    public bool IsFollowEnabled { get; private set; } = true;

    public bool IsGreeting => _machine.CurrentState is GreetRidingHorseActorState;

    /// <summary>Nobody sits on it or has called it.</summary>
    public bool IsAtLeisure => !RidingMoveController.IsMounted && _machine.CurrentState is
        ParkRidingHorseActorState
        or StandbyRidingHorseActorState { IsCalled: false }
        or MakeRoomRidingHorseActorState { IsCalled: false }
        or FollowPlayerRidingHorseActorState { IsCalled: false };

    /// <summary>Nobody sits on it, and it waits where it is.</summary>
    public bool IsStanding => !RidingMoveController.IsMounted && _machine.CurrentState is StandbyRidingHorseActorState;

    /// <summary>It has gone somewhere for its own pleasure.</summary>
    public bool IsVisiting => _machine.CurrentState is VisitRidingHorseActorState;

    /// <summary>Something nice is done to it where it stands, so it stays there, whoever would like to pass.</summary>
    public bool IsEnjoying { get; set; }

    /// <summary>It belongs to the house, and pays nowhere.</summary>
    float IPayerActor.RewardMultiply { get => 0; set { } }

    public SceneObject Transform => Object;

    public Vector3 Wanted => RidingMoveController.Wanted;

    public override bool IsMoving => NavMeshNavigator.IsMoving;

    public override void Initialize(IActorContext context)
    {
        base.Initialize(context);
        Context = (RidingHorseContext)context;
        IsFollowEnabled = _saveService.Load<HorseFollowSettingSaveData>(HorseFollowKey).IsFollowEnabled;
        _messagingClient.Subscribe<HorseFollowChangedMessage>(ChangeFollowing, SubscriptionType.Permanent);
        _machine.Enter<ParkRidingHorseActorState>();
    }

    public override void OnDespawn()
    {
        _machine.CurrentState?.Exit(); // a stored horse hears no calls
        _messagingClient.Unsubscribe<HorseFollowChangedMessage>(ChangeFollowing);
        VisualController.Dispose();
        base.OnDespawn();
    }

    public void Interact(IInteractionEntity entity)
    {
        if (IsInteractionEnabled && InteractionEntityType.Admits(entity) && !Context.InteractionEntities.Contains(entity))
            Context.InteractionEntities.Add(entity);
    }

    public void StopInteract(IInteractionEntity entity) => Context.InteractionEntities.Remove(entity);

    public void Greet(HorseHello hello) => _machine.Enter<GreetRidingHorseActorState, HorseHello>(hello);

    /// <summary>Goes there if it has nothing else to do.</summary>
    public bool TryVisit(IHorseVisit visit)
    {
        if (!IsAtLeisure && !IsStanding) return false;
        _machine.Enter<VisitRidingHorseActorState, IHorseVisit>(visit);
        return true;
    }

    /// <summary>Its rider has come in the saddle, and rides on from where he is.</summary>
    public void CarryOn(Player rider)
    {
        NavMeshNavigator.SetToNavMesh(rider.Transform.Position);
        Object.Yaw = rider.Transform.Yaw;
        TakeUp(rider, isSeen: false);
    }

    /// <summary>He has not asked for it, but belongs into the saddle. If nothing lies between them he runs there, and else it comes to him.</summary>
    public void TakeUp(Player rider, bool isSeen)
    {
        if (isSeen && !Wish.IsStraightAhead)
        {
            Wish.Begin();
            _machine.Enter<FollowPlayerRidingHorseActorState, HorseCallRequestMessage>(default);
            return;
        }
        _machine.Enter<MountedRidingHorseActorState>();
        if (isSeen) RidingMoveController.Mount(rider);
        else RidingMoveController.MountImmediately(rider);
    }

    public void SetTrigger(Cue movement)
    {
        if (!IsMoving && RidingMoveController is not { IsMounted: true, IsMoving: true }) VisualController.Root.SetTrigger(movement);
    }

    public void SetBool(Cue pose, bool value) => VisualController.Root.SetBool(pose, value);

    public void Wear(IReadOnlyList<Finery> given)
    {
        VisualController.Wear(given);
        _wardrobe.Remember(given);
    }

    public bool IsRiddenOn => RidingMoveController.IsRiddenOn;

    public void PassObstacle(IJumpObstacle obstacle) => Context.Obstacle = obstacle;

    /// <summary>
    /// Who sits on it may steer it elsewhere at any time, and keeps his place until then. For who comes on foot it rests where it is in nobody's way.
    /// </summary>
    public void Hear(in Approach comer)
    {
        if (comer.Length > 0 && _machine.CurrentState is StandbyRidingHorseActorState { MayMakeRoom: true } state && Room.Find(comer) is { } spot)
            state.MakeRoom(spot);
    }

    /// <summary>Where it has come to rest with its rider in another horse, it takes a few steps out of that.</summary>
    public void StepOut()
    {
        if (Room.FindOut() is { } spot) RidingMoveController.MakeRoom(spot); // what she enjoys goes along
    }

    public void FixedStep(float seconds) => _machine.FixedUpdate();

    protected override void OnDestroyed() => _messagingClient.Unsubscribe<HorseFollowChangedMessage>(ChangeFollowing);

    [Inject]
    private void Construct(StateMachine machine, NavMeshNavigator navigator, RidingMoveController ridingMoveController,
        HorseVisualController visualController, ISaveService saveService, IMessagingClient messagingClient, Wardrobe wardrobe, RideWish wish)
    {
        Wish = wish;
        _wardrobe = wardrobe;
        _machine = machine;
        NavMeshNavigator = navigator;
        RidingMoveController = ridingMoveController;
        VisualController = visualController;
        _saveService = saveService;
        _messagingClient = messagingClient;
    }

    private void ChangeFollowing(HorseFollowChangedMessage message) => IsFollowEnabled = message.IsFollowEnabled;
}
