namespace GameCore.Gameplay.Riding;

/// <summary>
/// The player's horse as its rider steers it. It takes the player's control when they get on and always gives it back:
/// also when the horse vanishes under them, or when someone wants them off while they are still getting on.
/// </summary>
public sealed partial class RidingMoveController : Component, IPlayerMoveController
{
    private ICameraController _cameraController = null!;
    private IMessagingClient _messagingClient = null!;
    private IStableService _stable = null!;
    private IStatService _stats = null!;
    private RideWish _wish = null!;

    public required VelocityBody Body { get; init; }
    public required MountController MountController { get; init; }

    /// <summary>The ground that is under the horse as it seems: a rider stands on all of that.</summary>
    public required Trigger Hooves { get; init; }

    /// <summary>How much faster than a walking player the horse runs.</summary>
    public float SpeedMultiplier { get; init; } = 1.5f;

    /// <summary>How much faster than that, by the Speed on its card.</summary>
    public Curve Haste { get; init; } = Curve.Level(1);

    // Metres per second that are gained and lost in a second.
    public float StartMoveAcceleration { get; init; } = 5;
    public float EndMoveAcceleration { get; init; } = 8;

    /// <summary>How readily the body turns, by the share of the top speed.</summary>
    public Curve RotateSpeedMultiplayerCurve { get; init; } = Curve.Level(1);

    /// <summary>Degrees per second by which its way bends towards the stick, by the share of the top speed. Without it the way changes at once.</summary>
    public Curve? BendSpeed { get; init; }

    /// <summary>The share of its speed that it gives up to turn right round, and less for less.</summary>
    public float SpeedLostInTurns { get; init; }

    public float JumpDuration { get; init; } = 0.9f;
    public float JumpDistance { get; init; } = 6;

    public float DefaultCameraFOV { get; init; } = 60;
    public float CameraFOV { get; init; } = 64;
    public float CameraFOVChangeDuration { get; init; } = 0.25f;

    /// <summary>How much lower the camera looks from, in degrees, so that the horse is seen under its rider.</summary>
    public float CameraTilt { get; init; }
    public float CameraTiltDuration { get; init; } = 1.2f;

    public float CameraLookaheadTime { get; init; } = 3;
    public float CameraLookaheadSpeed { get; init; } = 1;

    /// <summary>What the camera follows: a point that runs ahead of a fast horse.</summary>
    public required SceneObject ForwardPointTransform { get; init; }

    /// <summary>The pivot that leans with speed and into turns.</summary>
    public required SceneObject TiltTarget { get; init; }

    public float TiltLerpSpeed { get; init; } = 5;
    public bool ForwardTiltEnable { get; init; } = true;
    public Vector3 ForwardTiltDirection { get; init; } = Vector3.UnitX;
    public float MaxForwardTilt { get; init; } = 3;
    public bool SideTiltEnable { get; init; } = true;
    public Vector3 SideTiltDirection { get; init; } = Vector3.UnitZ;
    public float MaxSideTilt { get; init; } = 12;

    public SceneObject Transform => Object;

    public SceneObject MountPoint => MountController.MountPoint;

    /// <summary>From the first step of getting on to the last of getting off.</summary>
    public bool IsMounted => _player != null;

    public bool IsEnabled { get; set; }

    // What the stick still rules, for whoever takes the reins for a while.
    public bool IsControlSpeed { get; set; } = true;
    public bool IsControlRotate { get; set; } = true;
    public bool IsControlMove { get; set; } = true;
    public bool IsControlLookaheadTime { get; set; } = true;

    /// <summary>Where its rider steers it; 1 long, or nothing.</summary>
    public Vector3 Wanted
    {
        get;
        set
        {
            NoteAim(field, value);
            field = value;
            if (value != default) _key = value; // be it in the air
        }
    }

    public bool IsMoving => _currentSpeed > Standing;

    public float MoveSpeed => SpeedMultiplier * _haste * (_player?.MoveController.MoveSpeed ?? 0);

    /// <summary>Less than nothing while it steps back.</summary>
    public float Velocity => _isBacking ? -_made.Length() : _made.Length();

    public void Initialize() { }

    /// <summary>Lasts after getting off, too.</summary>
    public void AddSpeed(float delta) => _player?.MoveController.AddSpeed(delta);

    public float GetSpeed() => (_made with { Y = 0 }).Length();

    public float GetRelativeSpeed() => MoveSpeed > 0 ? GetSpeed() / MoveSpeed : 0;

    public void EnablePhysics() => Body.IsHeld = false;

    public void DisablePhysics()
    {
        Body.IsHeld = true;
        _made = default;
    }

    protected override void OnCreated()
    {
        DisablePhysics();
        Hooves.Enabled = false;
    }

    [Inject]
    private void Construct(ICameraController cameraController, IMessagingClient messagingClient, IStableService stable, IStatService stats, RideWish wish)
    {
        _wish = wish;
        _stable = stable;
        _stats = stats;
        _cameraController = cameraController;
        _messagingClient = messagingClient;
    }
}
