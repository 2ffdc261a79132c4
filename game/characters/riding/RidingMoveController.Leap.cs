namespace GameCore.Gameplay.Riding;

// How it leaps. Nobody steers or gets off in the air.
public sealed partial class RidingMoveController
{
    private const float RisingShare = 0.3f; // of a leap: by then it faces the fence, and is above it
    private const float Forelegs = 0.6f, HindLegs = 0.55f; // metres from its middle
    private const float ShortestFlight = 0.75f; // of the time that a leap takes at most
    private const float Crowded = 5; // metres round the landing: from there somebody may have come by then

    private readonly List<Neighbour> _others = new(32);
    private Tween _jumpSeq;

    public event Action? OnLeapBegun, OnLeapEnded;

    /// <summary>It is about to leap, and looks for no way past.</summary>
    public bool IsGathered { get; set; }

    /// <summary>What the last leap took, or takes.</summary>
    public float LeapSeconds { get; private set; }

    /// <summary>Whoever has let the reins go in the air wants to stand where she lands.</summary>
    private float LastStepSpeed
    {
        get
        {
            const float AStep = 0.4f; // metres
            return MathF.Sqrt(2 * Braking * AStep);
        }
    }

    /// <summary>Whether it could land there looking that way: with nothing solid in its ends, and dry hooves.</summary>
    public bool HasFooting(Vector3 spot, Vector3 ahead) =>
        Body.Fits(spot, ahead) && !World.Space.IsWater(spot + ahead * Forelegs) && !World.Space.IsWater(spot - ahead * HindLegs);

    public void Jump(IJumpObstacle obstacle, Action onCompleted)
    {
        _jumpSeq.Stop();
        Object.StopTweens();
        var path = obstacle.GetJumpTrajectory(Object, new(0, MoveSpeed), _currentSpeed, JumpDistance);
        if (path.Length < 2)
        {
            onCompleted();
            return;
        }
        var length = (path[^1] - path[0]).WithY(0).Length();
        LeapSeconds = JumpDuration * (obstacle is Hurdle ? Math.Clamp(length / JumpDistance, ShortestFlight, 1) : 1);
        LandBesideOthers(path);
        IsEnabled = false;
        _isInMovement = true;
        DisablePhysics();
        OnLeapBegun?.Invoke();
        _jumpSeq = World.Tweens.Sequence()
            .Append(Object.Follow(path[1..], LeapSeconds).With(Ease.Linear))
            .Join(Object.TurnTo(Angles.Look((path[^1] - path[0]) with { Y = 0 }), LeapSeconds * RisingShare))
            .Insert(LeapSeconds * RisingShare, World.Tweens.Call(0, obstacle.OnJumpHorse))
            .Tween.InPhysics().TiedTo(Object).OnStop(() =>
            {
                _isInMovement = false;
                _yaw = Object.Yaw;
                (_heldFor, _heldAt) = (MathF.Max(_heldFor, Tap), Object.Position); // who has leapt has not only tapped a key
                OnLeapEnded?.Invoke();
                if (IsMounted)
                {
                    IsEnabled = true;
                    EnablePhysics();
                    if (obstacle is Hurdle) _currentSpeed = MathF.Min(_currentSpeed, Wanted == default ? LastStepSpeed : length / LeapSeconds);
                    Body.Velocity = _made = _lastDelta * _currentSpeed; // it runs on as it has flown
                    if (_isDismountWanted) Dismount();
                }
                onCompleted();
            });
    }

    /// <summary>Where somebody stands or will be by then, its way through the air bends to the nearer side of him.</summary>
    private void LandBesideOthers(Vector3[] path)
    {
        const float Step = 0.3f, Farthest = 2.1f; // metres
        var (landing, ahead) = (path[^1], (path[^1] - path[0]).WithY(0).Direction());
        if (Object.Find<Bulk>() is not { } bulk) return;
        World.Space.FindNeighbours(Object, (landing - path[0]).Length() + Crowded, _others);
        if (!IsTaken(bulk, landing, ahead)) return;
        var right = Vector3.Cross(Vector3.UnitY, ahead);
        for (var metres = Step; metres <= Farthest; metres += Step)
            foreach (var aside in (ReadOnlySpan<Vector3>)[right * metres, -right * metres])
            {
                if (IsTaken(bulk, landing + aside, ahead) || !World.Space.Ways.IsFree(landing + aside) || !HasFooting(landing + aside, ahead)) continue;
                for (var i = 1; i < path.Length; i++) path[i] += aside * i / (path.Length - 1);
                return;
            }
    }

    private bool IsTaken(Bulk bulk, Vector3 spot, Vector3 ahead)
    {
        const float Elbow = 0.35f; // metres between his shoulder and its spine
        if (bulk.MeetsOther(spot, ahead)) return true;
        var (tail, nose) = bulk.EndsAt(spot, ahead);
        foreach (var other in _others)
        {
            var there = other.Spot + other.Velocity * LeapSeconds;
            if (Segments.Distance(tail, nose, there) < bulk.Radius + Elbow) return true;
        }
        return false;
    }
}
