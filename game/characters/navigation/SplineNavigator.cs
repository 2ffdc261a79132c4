namespace GameCore.Gameplay.AI.Navigation;

/// <summary>Runs a visitor's horse along a line: it gathers speed, and brakes the more the nearer it comes.</summary>
public sealed class SplineNavigator : Component
{
    /// <summary>Metres that may be left on arrival: with fewer the horse would creep for ever, with more it would stand beside its place.</summary>
    private const float LeastLeft = 0.1f, MostLeft = 0.25f;

    private Action? _updatingCallback, _completedCallback, _stoppedCallback;
    private Routine _moveRoutine;
    private IEnumerable<Wait>? _move;
    private Vector3 _targetPosition;

    /// <summary>What moves the object; the one on the same object when none is given.</summary>
    public SplineFollower Follower { get => field ??= Object.Get<SplineFollower>(); init; }

    /// <summary>How fast the speed follows the wanted one, up and down.</summary>
    public float SpeedChangeRateIncrease { get; init; } = 10;

    public float SpeedChangeRateDecrease { get; init; } = 10;

    /// <summary>Metres a second for each square metre of the distance that is left.</summary>
    public float SpeedFactor { get; set; } = 1;

    public float MaxMoveSpeed { get; init; } = 5;

    /// <summary>How much of the stretch may be left on arrival.</summary>
    public float StoppingDistance { get; init; } = 0.05f;

    /// <summary>The shortest and the longest pause before moving up in a queue, in seconds.</summary>
    public Vector2 QueueDelay { get; init; } = new(0.3f, 1);

    public float Velocity { get; private set; }

    public float AccelerationProgress => Follower.Speed / MaxMoveSpeed;

    /// <summary>A horse does not run backwards: a target behind it counts as reached.</summary>
    public bool HasArrived => Follower.To < Follower.From || MetresLeft <= Math.Clamp(StoppingDistance * Follower.StretchLength, LeastLeft, MostLeft);

    public bool IsOnWay => _moveRoutine.IsRunning;

    public float MetresLeft => (1 - Follower.Progress) * Follower.StretchLength;

    /// <summary>Metres to the end of its line, wherever on it it is to stop.</summary>
    public float RoadLeft => (1 - Follower.Fraction) * Follower.Spline!.Length;

    public void SetSpline(Spline spline)
    {
        Follower.IsFollowing = false;
        Follower.Spline = spline;
    }

    /// <summary>To the place on the line that is nearest to a point. A move that still runs is told that it was stopped.</summary>
    public void MoveTo(Vector3 position, Action? onUpdating = null, Action? onCompleted = null, Action? onStopped = null)
    {
        if (_moveRoutine.IsRunning)
        {
            _moveRoutine.Stop();
            _stoppedCallback?.Invoke();
        }
        _targetPosition = position;
        _updatingCallback = onUpdating;
        _completedCallback = onCompleted;
        _stoppedCallback = onStopped;
        Follower.SetStretch(Follower.Fraction, Follower.Spline!.Nearest(position));
        World.Routines.Replace(ref _moveRoutine, _move ??= Move(), Object);
    }

    /// <summary>Stands where it is, and tells nobody.</summary>
    public void Halt()
    {
        _moveRoutine.Stop();
        Follower.Speed = 0;
        Velocity = 0;
        ResetCallbacks();
    }

    public void ResetCallbacks()
    {
        _updatingCallback = null;
        _completedCallback = null;
        _stoppedCallback = null;
    }

    public float GetSpeedByDistance(Vector3 from, Vector3 to) => Math.Clamp(SpeedFactor * Vector3.DistanceSquared(from, to), 0, MaxMoveSpeed);

    private IEnumerable<Wait> Move()
    {
        while (!HasArrived)
        {
            var seconds = World.Clock.Delta;
            var target = GetSpeedByDistance(Object.Position, _targetPosition);
            var rate = target > Follower.Speed ? SpeedChangeRateIncrease : SpeedChangeRateDecrease;
            Follower.Speed = float.Lerp(Follower.Speed, target, Math.Clamp(rate * seconds, 0, 1));
            Velocity = Follower.SpeedAt(Follower.Fraction, MathF.Abs(Follower.Speed));
            Follower.Move(seconds * Velocity);
            _updatingCallback?.Invoke();
            yield return Wait.Frame;
        }
        Follower.Speed = 0;
        Velocity = 0;
        var onCompleted = _completedCallback;
        _updatingCallback?.Invoke();
        ResetCallbacks();
        onCompleted?.Invoke(); // may send it on at once
    }
}
