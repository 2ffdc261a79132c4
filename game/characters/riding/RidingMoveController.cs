namespace GameCore.Gameplay.Riding;

/// <summary>
/// The player's horse as its rider steers it. It takes the player's control when they get on and always gives it back:
/// also when the horse vanishes under them, or when someone wants them off while they are still getting on.
/// </summary>
public sealed partial class RidingMoveController : Component, IPlayerMoveController
{
    private const float Standing = 0.05f;
    private const float StoppedByWall = 0.6f; // the share of its speed that a running horse never loses by itself

    private ICameraController _cameraController = null!;
    private IMessagingClient _messagingClient = null!;
    private Vector3 _lastDelta;
    private float _currentSpeed, _lookaheadTimeMin;
    private bool _isGalloping;

    public required VelocityBody Body { get; init; }
    public required MountController MountController { get; init; }

    /// <summary>How much faster than a walking player the horse runs.</summary>
    public float SpeedMultiplier { get; init; } = 1.5f;

    // Metres per second that are gained and lost in a second.
    public float StartMoveAcceleration { get; init; } = 5;
    public float EndMoveAcceleration { get; init; } = 8;

    /// <summary>How readily the body turns, by the share of the top speed.</summary>
    public Curve RotateSpeedMultiplayerCurve { get; init; } = Curve.Level(1);

    /// <summary>Degrees per second by which the way of a running horse bends towards the stick. 0 lets it turn on the spot.</summary>
    public float BendSpeed { get; init; }

    public float JumpDuration { get; init; } = 0.9f;
    public float JumpDistance { get; init; } = 6;

    public float DefaultCameraFOV { get; init; } = 60;
    public float CameraFOV { get; init; } = 64;

    /// <summary>The view opens a little more in a gallop.</summary>
    public float GallopCameraFOV { get; init; } = 67;

    /// <summary>What a galloping horse leaves behind.</summary>
    public ParticleEmitter? GallopDust { get; init; }

    public float CameraFOVChangeDuration { get; init; } = 0.25f;
    public float CameraLookaheadTime { get; init; } = 3;
    public float CameraLookaheadSpeed { get; init; } = 1;

    /// <summary>What the camera follows: a point that runs ahead of a fast horse.</summary>
    public required SceneObject ForwardPointTransform { get; init; }

    /// <summary>The pivot that leans with speed and into turns.</summary>
    public required SceneObject TiltTarget { get; init; }

    public float TiltLerpSpeed { get; init; } = 5;
    public Vector3 ForwardTiltDirection { get; init; } = Vector3.UnitX;
    public float MaxForwardTilt { get; init; } = 3;
    public Vector3 SideTiltDirection { get; init; } = Vector3.UnitZ;
    public float MaxSideTilt { get; init; } = 12;

    public SceneObject Transform => Object;

    public SceneObject MountPoint => MountController.MountPoint;

    /// <summary>From the first step of getting on to the last of getting off.</summary>
    public bool IsMounted => _player != null;

    public bool IsEnabled { get; set; }

    public bool IsMoving => _currentSpeed > Standing;

    public float MoveSpeed => SpeedMultiplier * (_player?.MoveController.MoveSpeed ?? 0);

    public float Velocity => Body.Velocity.Length();

    [Inject]
    private void Construct(ICameraController cameraController, IMessagingClient messagingClient) =>
        (_cameraController, _messagingClient) = (cameraController, messagingClient);

    public void Initialize() { }

    /// <summary>Lasts after getting off, too.</summary>
    public void AddSpeed(float delta) => _player?.MoveController.AddSpeed(delta);

    public float GetSpeed() => (Body.Velocity with { Y = 0 }).Length();

    public float GetRelativeSpeed() => MoveSpeed > 0 ? GetSpeed() / MoveSpeed : 0;

    public void EnableFullBodyLookAt(IDynamicPosition target) { }

    public void DisableLookAtTarget() { }

    public void EnablePhysics() => Body.IsHeld = false;

    public void DisablePhysics() => Body.IsHeld = true;

    /// <summary>One physics step in the direction of the stick.</summary>
    public void Move(Vector2 input)
    {
        var seconds = World.Clock.FixedDelta;
        var direction = ToWorld(input);
        if (GetSpeed() < _currentSpeed * StoppedByWall) _currentSpeed = GetSpeed();
        _currentSpeed = Math.Clamp(_currentSpeed + (direction != default ? StartMoveAcceleration : -EndMoveAcceleration) * seconds, 0, MoveSpeed);
        if (direction != default) _lastDelta = Bend(_lastDelta, direction, seconds);
        Body.Velocity = _lastDelta * _currentSpeed;

        var share = MoveSpeed > 0 ? Math.Clamp(_currentSpeed / MoveSpeed, 0, 1) : 0;
        if (_lastDelta != default)
            Object.Rotation = Quaternion.Slerp(Object.Rotation, Angles.Look(_lastDelta),
                Math.Clamp(_currentSpeed * RotateSpeedMultiplayerCurve.At(share) * seconds, 0, 1));

        var point = ForwardPointTransform.LocalPosition;
        point.Z = float.Lerp(point.Z, float.Lerp(_lookaheadTimeMin, CameraLookaheadTime, Math.Clamp(GetRelativeSpeed(), 0, 1)),
            Math.Clamp(CameraLookaheadSpeed * seconds, 0, 1));
        ForwardPointTransform.LocalPosition = point;
        Breathe(share);
    }

    /// <summary>Leans forward with speed and into turns.</summary>
    public void Tilt(Vector2 input)
    {
        var direction = ToWorld(input);
        var side = direction == default ? 0
            : Math.Clamp(Angles.Between(Angles.YawOf(direction), Angles.YawOf(Object.Forward)), -MaxSideTilt, MaxSideTilt);
        var forward = MaxForwardTilt * Math.Clamp(GetRelativeSpeed(), 0, 1);
        TiltTarget.LocalRotation = Quaternion.Slerp(TiltTarget.LocalRotation, Angles.Turn(ForwardTiltDirection * forward + SideTiltDirection * side),
            Math.Clamp(World.Clock.Delta * TiltLerpSpeed, 0, 1));
    }

    /// <summary>Where the stick points as the horse sees it: 0 ahead, 1 to its right or behind it, -1 to its left.</summary>
    public float GetAngularVelocity(Vector2 input)
    {
        var direction = Vector3.Transform(ToWorld(input), Quaternion.Inverse(Object.Rotation));
        return Math.Clamp(MathF.Atan2(direction.X, direction.Z) / MathF.PI * 2, -1, 1);
    }

    protected override void OnCreated() => DisablePhysics();

    /// <summary>The view widens when the horse breaks into a gallop, and comes back when it tires of it.</summary>
    private void Breathe(float share)
    {
        var isGalloping = share > (_isGalloping ? 0.6f : 0.9f);
        if (isGalloping == _isGalloping) return;
        _isGalloping = isGalloping;
        if (isGalloping) GallopDust?.Play();
        else GallopDust?.Stop();
        _cameraController.SetFollowCameraFOV(isGalloping ? GallopCameraFOV : CameraFOV, 0.8f);
    }

    private Vector3 Bend(Vector3 from, Vector3 to, float seconds)
    {
        if (BendSpeed <= 0 || from == default || !IsMoving) return to;
        var (yaw, most) = (Angles.YawOf(from), BendSpeed * seconds);
        return Vector3.Transform(Vector3.UnitZ, Angles.Turn(0, yaw + Math.Clamp(Angles.Between(yaw, Angles.YawOf(to)), -most, most), 0));
    }

    /// <summary>Only the direction of the stick counts, as seen from the camera.</summary>
    private Vector3 ToWorld(Vector2 input)
    {
        if (input.Length() <= 0.00001f) return default;
        return Vector3.Transform(Vector3.Normalize(new(input.X, 0, input.Y)), Angles.Turn(0, World.Views.Camera?.Object.Yaw ?? 0, 0));
    }
}
