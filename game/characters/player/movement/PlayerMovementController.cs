namespace GameCore.Gameplay;

/// <summary>Walks where the stick points, as seen by the camera.</summary>
public sealed class PlayerMovementController : Component, IPlayerMoveController
{
    private const float Gravity = -9.81f, Slowest = 0.1f, Standing = 0.05f, ArrivedSquared = 0.05f;
    private const float FewSteps = 2; // seconds: who is held up on a way of his own gives it up
    private const float Facing = 0.5f; // degrees that are left of a turn when it ends
    private const float Briskness = 3; // with it, 95 % of a turn are made within the rotate time

    private CharacterBody _body = null!;
    private Vector3 _direction = Vector3.UnitZ; // the last one wanted, in which he comes to a stop
    private float _pace; // the share of his speed that he has reached
    private float _speedOverride;
    private float? _heading; // degrees; none when he need not turn
    private IDynamicPosition? _lookAtTarget;
    private readonly OwnWay _ownWay = new();
    private Vector3? _autoTarget;
    private Action? _onArrived;
    private double? _givesUpAt; // on a way of his own

    public PlayerMovementData Data { get; init; } = new();

    /// <summary>The layers of what he walks into in order to work on it, and so is not led past.</summary>
    public uint WorkLayers { get; init; }

    private CornerHelp Corners => field ??= new(World, WorkLayers);

    public SceneObject Transform => Object;

    public bool IsEnabled
    {
        get;
        set
        {
            field = value;
            if (Object.Find<CharacterBody>() is { } body) body.Enabled = value;
            if (!value)
            {
                EndOwnWay();
                _pace = 0;
                _heading = null;
            }
        }
    } = true;

    public bool IsMoving => GetSpeed() > Standing;

    public bool IsStepping => _autoTarget != null;

    public bool IsTurning => false; // he turns while he swings

    public float MoveSpeed => Data.MoveSpeed + _speedOverride;

    public void Initialize() => _body = Object.Get<CharacterBody>();

    public void AddSpeed(float delta) => _speedOverride = MathF.Max(_speedOverride + delta, Slowest - Data.MoveSpeed);

    public float GetRelativeSpeed() => GetSpeed() / Data.MoveSpeed;

    /// <summary>What he really achieves: none against a wall.</summary>
    public float GetSpeed() => _body is { Enabled: true } body ? Flattening.Flat(body.Velocity).Length() : 0;

    public void Move(Vector2 axis)
    {
        if (!IsEnabled) return;
        var seconds = World.Clock.Delta;
        if (axis != default || World.Clock.Time >= _givesUpAt) EndOwnWay();
        var direction = _autoTarget is { } target ? WayTo(target) : FromCamera(axis);
        if (direction.LengthSquared() > 1) direction = Vector3.Normalize(direction);

        var input = direction.Length();
        if (input > 0) _direction = direction / input;
        var wanted = input * Data.AccelerationCurve.At(input);
        _pace = wanted > _pace ? MathF.Min(wanted, _pace + seconds / Data.StartTime) : MathF.Max(wanted, _pace - seconds / Data.StopTime);
        var way = Corners.Steer(_body, direction, _pace * MoveSpeed, seconds) ?? _direction;
        _body.Move(way * (_pace * MoveSpeed * seconds) + Vector3.UnitY * (Gravity * seconds));
        Turn(input, seconds);
    }

    /// <summary>Goes there by himself. The stick is not heard until he has arrived.</summary>
    public void MoveToPoint(Vector3 target, Action? onArrived = null)
    {
        _givesUpAt = null;
        _autoTarget = target;
        _onArrived = onArrived;
    }

    /// <summary>Goes there as well, round what stands between, but whoever steers him is heard at once.</summary>
    public void StepUpTo(Vector3 target)
    {
        _ownWay.Begin(World.Space.Ways, Object.Position, target, FewSteps * MoveSpeed);
        MoveToPoint(target);
        _givesUpAt = World.Clock.Time + FewSteps;
    }

    public Vector3 GetPosition() => Object.Position;

    public void EnableFullBodyLookAt(IDynamicPosition target) => _lookAtTarget = target;

    public void DisableLookAtTarget() => _lookAtTarget = null;

    private Vector3 FromCamera(Vector2 axis) =>
        Vector3.Transform(new(axis.X, 0, axis.Y), Angles.Turn(0, World.Views.Yaw, 0));

    private void EndOwnWay()
    {
        if (_givesUpAt == null) return;
        _givesUpAt = null;
        _autoTarget = null;
    }

    private Vector3 WayTo(Vector3 target)
    {
        var next = _givesUpAt != null ? _ownWay.Next(Object.Position) : target;
        var way = (next - Object.Position) with { Y = 0 };
        if (way.LengthSquared() > ArrivedSquared) return Vector3.Normalize(way);
        var arrived = _onArrived;
        _autoTarget = null;
        _onArrived = null;
        arrived?.Invoke();
        return default;
    }

    /// <summary>A turn goes on when the stick is let go, until he faces where he went.</summary>
    private void Turn(float input, float seconds)
    {
        if (_lookAtTarget != null) _heading = Angles.YawOf(_lookAtTarget.Position - Object.Position);
        else if (input >= Data.MinInput) _heading = Angles.YawOf(_direction);
        if (_heading is not { } heading) return;
        var yaw = Object.Yaw;
        var left = Angles.Between(Object.Yaw, heading);
        var hasTurned = MathF.Abs(left) < Facing;
        if (hasTurned) _heading = null;
        Object.Yaw = hasTurned ? heading : yaw + left * (1 - MathF.Exp(-Briskness * seconds / Data.RotateTime));
    }
}
