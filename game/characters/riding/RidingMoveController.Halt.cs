namespace GameCore.Gameplay.Riding;

// How it comes to stand where its rider wants to, and takes a step of its own.
public sealed partial class RidingMoveController
{
    private const float BetweenKeys = 0.04f; // seconds in which nobody has let go yet
    private const float SoftestStop = 9, HardestStop = 45; // metres per second that it loses in a second
    private const float StepPace = 1.8f, Trot = 3.4f; // metres a second, for a few steps and for more
    private const float There = 0.25f, AFewSteps = 4, Round = 4.5f; // metres: the latter more than straight on
    private const float FewSteps = 2.5f; // seconds: held up for longer than its way takes it gives it up

    private float _looseFor = float.PositiveInfinity; // seconds since the reins were let go
    private float? _braking; // for a mark
    private readonly OwnWay _ownWay = new();
    private Vector3? _ownGoal;
    private double _givesUpAt;

    /// <summary>Its rider only sits there. Who has stopped on a mark stays on it, whoever would like to pass.</summary>
    public bool MayMakeRoom => IsEnabled && !IsMoving && _player is { IsInArea: false };

    /// <summary>It is on its way to where it wants to by itself, be it that it only turns there.</summary>
    public bool IsStepping => _ownGoal != null;

    private Halt Halt => field ??= new(World);

    private float Braking => _braking ?? EndMoveAcceleration * _haste * _haste;

    private float OwnPace => _ownGoal == null ? MoveSpeed : _ownWay.Length > AFewSteps ? Trot : StepPace;

    /// <summary>Goes there at a walk, until it is steered, and trots where that leads round something.</summary>
    public void StepUpTo(Vector3 spot)
    {
        _ownWay.Begin(World.Space.Ways, Object.Position, spot, Vector3.Distance(Object.Position, spot) + Round);
        _ownGoal = spot;
        _givesUpAt = World.Clock.Time + MathF.Max(FewSteps, _ownWay.Length / OwnPace * 1.5f);
    }

    /// <summary>Where it goes now, be it by itself.</summary>
    private Vector3 FindWay(Vector2 input, float seconds)
    {
        if (input != default)
        {
            TakeReins();
            return RoundCorner(ToWorld(input), seconds);
        }
        var wasHeld = _looseFor < BetweenKeys;
        _looseFor += seconds;
        if (wasHeld && _looseFor >= BetweenKeys) BrakeForMark();
        if (_ownGoal is not { } goal) return default;
        var way = (_ownWay.Next(Object.Position) - Object.Position).WithY(0);
        var isThere = Vector3.Distance(Object.Position.WithY(goal.Y), goal) <= There;
        if (!isThere && World.Clock.Time < _givesUpAt) return RoundCorner(Vector3.Normalize(way), seconds);
        _ownGoal = null;
        return default;
    }

    private void TakeReins()
    {
        if (_looseFor > 0) _headway.Forget();
        _looseFor = 0;
        _braking = null;
        _ownGoal = null;
    }

    private void BrakeForMark()
    {
        var twice = _currentSpeed * _currentSpeed;
        if (Halt.Find(Object.Position, Way, twice / 2 / Braking) is { } left)
            _braking = left > 0 ? Math.Clamp(twice / 2 / left, SoftestStop, HardestStop) : HardestStop;
    }
}
