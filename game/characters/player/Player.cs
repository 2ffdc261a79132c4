/*
 * Carries out what the rider is told by the stick and by other game code: walking, being carried,
 * being moved elsewhere, and losing or regaining control. Construct takes the injected services,
 * Initialize then makes his own movement controller the current one, and FrameStep does nothing
 * before that. Two controllers matter: his own, which gets the stick and feeds the walking
 * animation, and the current one, which answers whether he moves and is switched by EnableControl
 * and DisableControl. They are the same on foot and differ while something else carries him.
 */
namespace GameCore.Gameplay;

/// <summary>The rider, whom the player steers.</summary>
public sealed partial class Player : Component, IPlayer, IRider, IInteractionEntity, IMovableObject, IItemHolderOwner, IFrameStep
{
    private const float TeleportLift = 0.2f, SmokeReturn = 0.5f;
    private const float HeldUp = 1; // seconds

    private PlayerMovementController _moveController = null!;
    private IInputProvider _inputProvider = null!;
    private IBreakableToolFactory _toolFactory = null!;
    private IPoolService _poolService = null!;
    private CharacterItemHolderController? _arms;

    public required CharacterAnimatorController Animator { get; init; }
    public required PlayerIKController IkController { get; init; }
    public required Interactor Interactor { get; init; }
    public required BreakableController BreakableController { get; init; }
    public required CharacterFootstepController FootstepController { get; init; }
    public required SceneObject CameraTarget { get; init; }

    /// <summary>The dust behind him.</summary>
    public SceneObject? SmokeTrail { get; init; }

    public PlayerInteractionState CurrentInteractionState { get; private set; }
    public IPlayerAnimatorController AnimatorController => Animator;
    public IRiderAnimatorController RiderAnimator => Animator;
    public IRiderIKController RiderIK => IkController;
    public IPlayerMoveController MoveController => _moveController;
    /// <summary>
    /// Null until Initialize, so IsMoving, IsCanBreak and the control methods must not be used
    /// earlier.
    /// </summary>
    public IPlayerMoveController CurrentMoveController { get; private set; } = null!;
    public IItemHolder ItemHolder { get; private set; } = null!;
    public SceneObject Transform => Object;
    public Intent Intent => field ??= Object.Get<Intent>();
    public bool IsMoving => CurrentMoveController.IsMoving;

    /// <summary>A horse that is held up on a mark stands there, whatever key is pressed, as he does on foot.</summary>
    bool IMovableObject.IsMoving => IsMoving && (CurrentMoveController == _moveController || Intent.Stood() < HeldUp);

    public bool IsSteered => Axis != default;
    /// <summary>
    /// A load that lies elsewhere still fills ItemHolder, yet his arms are free: with three things
    /// behind the saddle ItemHolder.IsEmpty is false and this is true.
    /// </summary>
    public bool IsHandsEmpty => ItemHolder.IsEmpty || _arms is { IsLoadElsewhere: true };
    public bool IsInArea => Interactor.IsInArea;
    public bool IsAtWork => Interactor.IsInAreaFor(InteractionEntityType.Player | InteractionEntityType.Assistant);
    /// <summary>
    /// A load stands in the way on foot but not in the saddle. IsMoving is the public property
    /// here, so a horse that is held up but still reports moving keeps this false.
    /// </summary>
    public bool IsCanBreak => CurrentMoveController.IsEnabled && !IsMoving && (IsHandsEmpty || !Intent.IsOnFoot) && !Intent.IsInGreatMoment;

    /// <summary>He has been put somewhere else; tells where he was meant to stand.</summary>
    public event Action<Vector3>? OnPositionChanged;

    private Vector2 Axis => _inputProvider.Stick;

    public void Initialize()
    {
        ItemHolder = Object.Get<IItemHolder>();
        _arms = Object.Find<CharacterItemHolderController>();
        CurrentMoveController = _moveController;
        Interactor.Bind(this);
        _moveController.Initialize();
        BreakableController.Initialize(this, _toolFactory);
        StartFeedback();
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (CurrentMoveController == null) return; // not initialised yet
        _moveController.Move(Axis);
        Animator.PlayMoveAnimation(_moveController.GetRelativeSpeed(), _moveController.IsMoving);
    }

    public void ChangeInteractionState(PlayerInteractionState state) => CurrentInteractionState = state;

    public void StepUpTo(Vector3 spot) => CurrentMoveController.StepUpTo(spot);

    public void EnableFullBodyLookAt(IDynamicPosition target) => CurrentMoveController.EnableFullBodyLookAt(target);

    public void DisableFullBodyLookAt()
    {
        // The target was given to whichever controller was current then. Both let go, or his own
        // would keep looking if he has mounted since.
        _moveController.DisableLookAtTarget();
        CurrentMoveController.DisableLookAtTarget();
    }

    public void ShowTool(bool isSeen) => BreakableController.ShowTool(isSeen);

    public void Hide() => Object.Active = false;

    public void Show() => Object.Active = true;

    /// <summary>Something else carries him now: a horse.</summary>
    public void ChangeMoveController(IPlayerMoveController controller)
    {
        // His own controller has to be switched off here: once replaced, it is out of reach of
        // EnableControl and DisableControl. The new one keeps its own IsEnabled.
        _moveController.IsEnabled = false;
        CurrentMoveController = controller;
    }

    public void ResetMoveController()
    {
        _moveController.IsEnabled = true;
        CurrentMoveController = _moveController;
    }

    public void EnableControl()
    {
        Enabled = true;
        CurrentMoveController.IsEnabled = true;
        IkController.EnableInertia();
    }

    public void DisableControl()
    {
        Enabled = false;
        CurrentMoveController.IsEnabled = false;
        IkController.DisableInertia();
        Animator.PlayMoveAnimation(0, false);
    }

    public void SmokeTrailControl(bool enabled) => SmokeTrail?.Active = enabled;

    /// <summary>Takes him elsewhere, without a trail of dust across the scene.</summary>
    public void SetPosition(SceneObject spawnPoint, bool enableControl)
    {
        SmokeTrailControl(false);
        ChangePosition(spawnPoint.Position, spawnPoint.LocalRotation);
        World.Tweens.Call(SmokeReturn, () =>
        {
            // False leaves control as it was; nothing here takes it away.
            if (enableControl) EnableControl();
            SmokeTrailControl(true);
        }).InRealTime().TiedTo(Object);
    }

    public void ChangePosition(Vector3 position, Quaternion rotation)
    {
        // Going to (3, 0, 5) puts him at (3, 0.2, 5), while listeners get the spot without the
        // lift.
        Object.Place(position + Vector3.UnitY * TeleportLift, rotation);
        OnPositionChanged?.Invoke(position);
    }

    /// <summary>
    /// Must run before Initialize, which uses the movement controller found here and the tool
    /// factory.
    /// </summary>
    [Inject]
    private void Construct(IInputProvider inputProvider, IBreakableToolFactory toolFactory, IPoolService poolService)
    {
        _moveController = Object.Get<PlayerMovementController>();
        _inputProvider = inputProvider;
        _toolFactory = toolFactory;
        _poolService = poolService;
    }
}
