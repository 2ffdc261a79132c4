namespace GameCore.Gameplay.Riding;

// What the stick makes of a horse that runs.
public sealed partial class RidingMoveController
{
    private const float Standing = 0.05f;
    private const float Notice = 0.15f; // seconds ahead in which it sees whom it has to go round
    private const float Reach = 1.4f; // metres in which it feels its way
    private const float StoppedByWall = 0.6f; // the share of its speed that a running horse never loses by itself

    private readonly Headway _headway = new();
    private readonly LastKey _lastKey = new();
    private readonly Way _past = new();
    private Vector3 _lastDelta; // the way it runs
    private Vector3 _made; // metres a second that it has really got on, whatever its legs try
    private float _currentSpeed, _lookaheadTimeMin;
    private float _haste = 1; // it also turns and stops that much sooner, so it needs no more room than any other horse
    private bool _isStopped; // now: its legs try more than it makes, as whenever it brushes something, long before that holds it
    private bool _isLedPast; // what has stopped it, until that is behind it

    private GateHelp Gates => field ??= new(World);

    /// <summary>It has gone a step since its rider got on.</summary>
    public bool HasSetOut => _lastDelta != default;

    /// <summary>Whether something stops it though a key points on.</summary>
    internal Snag Snag { get; } = new();

    /// <summary>It goes a little aside, to the gate at which its rider aims.</summary>
    public bool IsLedThroughGate { get; private set; }

    private Vector3 Way => IsMoving && _lastDelta != default ? _lastDelta : Object.Forward;

    private float ShareOfSpeed => MoveSpeed > 0 ? Math.Clamp(_currentSpeed / MoveSpeed, 0, 1) : 0;

    /// <summary>One physics step in the direction of the stick.</summary>
    public void Move(Vector2 input)
    {
        var seconds = Clock.FixedDelta;
        NoteOthers();
        _made = Body.Velocity;
        NotePushes();
        _isStopped = GetSpeed() < _currentSpeed * StoppedByWall;
        var direction = Body.GoRound(FindWay(input, seconds), Notice * GetSpeed());
        _isBacking &= IsStepping || IsMoving;
        var way = _isBacking && direction != default ? direction : Way; // who has stood sets out from where it looks, and not from where it once ran
        if (IsControlSpeed) ChangeSpeed(way, direction, seconds);
        if (IsControlMove)
        {
            if (direction != default) _lastDelta = Bend(way, direction, seconds * _haste);
            Body.Velocity = _lastDelta * _currentSpeed;
        }
        if (IsControlRotate && IsMoving && _lastDelta != default) FaceWay(seconds);
        LookAsSteered(seconds);
        StandBeside(seconds);
        _yaw = Object.Yaw;
        if (IsControlLookaheadTime) LookAhead(seconds);
    }

    /// <summary>Leans forward with speed and into turns.</summary>
    public void Tilt(Vector2 input)
    {
        if (!IsControlRotate) return;
        var direction = ToWorld(input);
        var side = !SideTiltEnable || direction == default ? 0 : Math.Clamp(Angle(direction, Object.Forward), -MaxSideTilt, MaxSideTilt);
        var forward = ForwardTiltEnable ? MaxForwardTilt * Math.Clamp(GetRelativeSpeed(), 0, 1) : 0;
        TiltTarget.LocalRotation = Quaternion.Slerp(TiltTarget.LocalRotation, Angles.Turn(ForwardTiltDirection * forward + SideTiltDirection * side),
            Math.Clamp(World.Clock.Delta * TiltLerpSpeed, 0, 1));
    }

    /// <summary>Where the stick points as the horse sees it: 0 ahead, 1 to its right or behind it, -1 to its left.</summary>
    public float GetAngularVelocity(Vector2 input)
    {
        var direction = Vector3.Transform(ToWorld(input), Quaternion.Inverse(Object.Rotation));
        return Math.Clamp(MathF.Atan2(direction.X, direction.Z) / MathF.PI * 2, -1, 1);
    }

    private void ChangeSpeed(Vector3 way, Vector3 direction, float seconds)
    {
        if (_isStopped) _currentSpeed = GetSpeed();
        var most = OwnPace;
        var wanted = direction == default ? 0 : most * (1 - SpeedLostInTurns * MathF.Abs(Angle(way, direction)) / 180);
        _currentSpeed = _currentSpeed < wanted
            ? MathF.Min(_currentSpeed + StartMoveAcceleration * seconds, wanted)
            : MathF.Max(MathF.Min(_currentSpeed, MoveSpeed) - Braking * seconds, wanted);
    }

    private Vector3 Bend(Vector3 way, Vector3 towards, float seconds)
    {
        if (BendSpeed == null || _isStopped) return towards;
        var most = BendSpeed.At(ShareOfSpeed) * seconds;
        return Vector3.Transform(way, Angles.Turn(0, Math.Clamp(Body.Swing(Angle(way, towards)), -most, most), 0));
    }

    /// <summary>It runs along walls, through gaps and gates, and round the very end of a fence against which it is held.</summary>
    private Vector3 RoundCorner(Vector3 wanted, float seconds)
    {
        var isCaught = Snag.Catches(Object.Position, _made, wanted, MoveSpeed, seconds);
        if (!Snag.IsSteady) _headway.Forget();
        if (IsGathered) return wanted;
        var steering = _headway.Note(Object.Position, _made, wanted, _ownGoal == null ? World.Views.Yaw : Angles.YawOf(wanted), Snag.HeldFor);
        if (_ownGoal == null) steering = _lastKey.Keep(steering, Object.Position, _made, World.Clock.Time);
        var aside = FindWayPast(steering, isCaught);
        var way = aside ?? Body.FeelAhead(wanted, Reach);
        if (_isStopped && (aside != null || Body.GetsPast(way))) Body.Bend();
        return way;
    }

    /// <summary>
    /// Through the gate at which it is ridden, or else round what has stopped it, until that is behind it. On a mark he may have come for the counter
    /// there, and on stairs for their end.
    /// </summary>
    private Vector3? FindWayPast(in Steering steering, bool isCaught)
    {
        const float Beyond = 2, OneStep = 1.2f, SomeSteps = 2.5f, ToGate = 3; // metres ahead, and to the side
        var (ways, here) = (World.Space.Ways, Object.Position);
        IsLedThroughGate = Gates.IsBefore(here, steering.Ahead)
            && ways.FindPast(here, steering, ways.FreeMetres(here, steering.Ahead) + Beyond, ToGate, _past) && Gates.IsOn(_past);
        _isLedPast = !IsLedThroughGate && (_isLedPast && Snag.IsSteady || isCaught && !Body.GetsOn(steering.Ahead))
            && ways.FindPast(here, steering, Beyond, IsOnMark || Gates.IsIn(here) ? OneStep : SomeSteps, _past);
        return IsLedThroughGate || _isLedPast ? _past.Beginning : null;
    }

    /// <summary>The faster it runs, the sooner its body follows.</summary>
    private void FaceWay(float seconds)
    {
        var readiness = _currentSpeed * RotateSpeedMultiplayerCurve.At(ShareOfSpeed);
        var wanted = Quaternion.Slerp(Object.Rotation, Angles.Look(_isBacking ? -_lastDelta : _lastDelta), Math.Clamp(readiness * seconds, 0, 1));
        Object.Rotation = Body.Turn(wanted, seconds, getsOn: !_isStopped || Body.GetsPast(_lastDelta));
    }

    private void LookAhead(float seconds)
    {
        var goal = new Vector3(0, 0, float.Lerp(_lookaheadTimeMin, CameraLookaheadTime * _haste, Math.Clamp(GetRelativeSpeed(), 0, 1)));
        ForwardPointTransform.LocalPosition = Vector3.Lerp(ForwardPointTransform.LocalPosition, goal, Math.Clamp(CameraLookaheadSpeed * seconds, 0, 1));
    }

    /// <summary>Only the direction of the stick counts, as seen from the camera.</summary>
    public Vector3 ToWorld(Vector2 input) => Vector3.Transform(new Vector3(input.X, 0, input.Y).Direction(), Angles.Turn(0, World.Views.Yaw, 0));

    /// <summary>How far one direction lies to the right of another, in degrees.</summary>
    private static float Angle(Vector3 from, Vector3 to) => Angles.Between(Angles.YawOf(from), Angles.YawOf(to));
}
