namespace GameCore.Gameplay.AI.Navigation;

/// <summary>Sends an actor over free ground, turns it to where it goes, and says when it has arrived.</summary>
public sealed class NavMeshNavigator : Component
{
    private const float AlreadyFacing = 0.999f, SlowestTurning = 0.1f, ShortestLook = 0.01f;
    private const float Standing = 0.01f; // metres a second

    private readonly Way _askedWay = new();
    private readonly IEnumerable<Wait> _checkDistance;
    private Routine _checkDistanceHandler;
    private Trip _trip;
    private Tween _alignment;
    private float _sqrDistanceToTarget;
    private bool _isRotatingManually;
    private Vector3 _look;

    public NavMeshNavigator() => _checkDistance = CheckDistance();

    /// <summary>What walks; the one on the same object when none is given.</summary>
    public Walker NavMeshAgent { get => field ??= Object.Get<Walker>(); init; }

    /// <summary>How near it has to come, measured on the ground.</summary>
    public float StoppingDistance { get; init; } = 0.1f;

    /// <summary>Nearer than that it does not turn any more.</summary>
    public float StopRotationDistance { get; init; } = 1.5f;

    public float RotateDuration { get; init; } = 0.5f;

    /// <summary>Degrees a second.</summary>
    public float RotationSpeed { get; init; } = 720;

    /// <summary>The shortest and the longest pause before someone in a queue moves up, in seconds.</summary>
    public Vector2 QueueDelay { get; init; } = new(0.3f, 1);

    public float Velocity => NavMeshAgent.Velocity.Length();

    public bool IsMoving => Velocity > Standing;

    /// <summary>On the spot.</summary>
    public bool IsTurning => _isRotatingManually;

    public float MaxVelocity => NavMeshAgent.Speed;

    /// <summary>Where it looks, or will once it has turned.</summary>
    public Vector3 Look => _isRotatingManually ? _look : Object.Forward;

    public void MoveTo(SceneObject target, bool resetAgent = false, bool alignOnStop = true, Action<Vector3>? onReached = null)
    {
        if (_isRotatingManually && HasArrived(target.Position)) return;
        MoveTo(target.Position, target.Forward, resetAgent, alignOnStop, onReached);
    }

    /// <summary>Goes there to rest. Since nobody needs it there, it lets a horse that stands across its way go on first.</summary>
    public void RestAt(SceneObject place)
    {
        MoveTo(place);
        NavMeshAgent.HasTime = true;
    }

    /// <summary>On arrival it looks along <paramref name="forward"/>, if it is to align.</summary>
    public void MoveTo(Vector3 target, Vector3 forward, bool resetAgent = false, bool alignOnStop = true, Action<Vector3>? onReached = null)
    {
        StopLooking();
        if (resetAgent) ResetAgent();
        NavMeshAgent.GoTo(target);
        _sqrDistanceToTarget = float.MaxValue;
        _trip = new(target, forward, alignOnStop, onReached);
        World.Routines.Replace(ref _checkDistanceHandler, _checkDistance, Object);
    }

    public bool HasArrived(Vector3 position) => HasArrived(GetSqrDistanceToTarget(position));

    public bool HasArrived(float sqrDistance) => sqrDistance <= StoppingDistance * StoppingDistance;

    public float GetSqrDistanceToTarget(Vector3 position) => Vector3.DistanceSquared(Object.Position, position.WithY(Object.Position.Y));

    /// <summary>False when no way leads there; the way then ends as near as one can get. It holds until the next question.</summary>
    public bool CalculatePath(Vector3 position, out Way path) => NavMeshAgent.FindWay(position, path = _askedWay);

    /// <summary>Turns it on the spot.</summary>
    public void LookAt(Vector3 direction, float duration)
    {
        StopLooking();
        if (Vector3.Dot(direction, Object.Forward) >= AlreadyFacing) return;
        _isRotatingManually = true;
        _look = direction;
        _alignment = Object.TurnTo(Upright(direction), duration).With(Ease.Linear).OnComplete(this, static navigator => navigator.StopLooking());
    }

    /// <summary>Puts it on the free ground nearest to a point.</summary>
    public void SetToNavMesh(Vector3 position)
    {
        ResetAgent();
        NavMeshAgent.Warp(position);
    }

    public void EnableAgent() => NavMeshAgent.Enabled = true;

    public void DisableAgent()
    {
        _checkDistanceHandler.Stop();
        NavMeshAgent.Enabled = false;
    }

    public void ResetAgent()
    {
        DisableAgent();
        EnableAgent();
    }

    protected override void OnDisabled()
    {
        _checkDistanceHandler.Stop();
        StopLooking();
    }

    private IEnumerable<Wait> CheckDistance()
    {
        var (target, forward, alignOnStop, onReached) = _trip;
        while (!HasArrived(_sqrDistanceToTarget))
        {
            _sqrDistanceToTarget = GetSqrDistanceToTarget(target);
            UpdateRotation();
            yield return Wait.Frame;
        }
        if (alignOnStop) LookAt(forward, RotateDuration);
        onReached?.Invoke(target);
    }

    private void UpdateRotation()
    {
        if (!NavMeshAgent.IsWorking || _isRotatingManually || _sqrDistanceToTarget <= StopRotationDistance * StopRotationDistance) return;
        var way = (NavMeshAgent.SteeringTarget - Object.Position).WithY(0);
        if (NavMeshAgent.Velocity.LengthSquared() < SlowestTurning || way.LengthSquared() < ShortestLook) return;
        Object.Yaw = Angles.Toward(Object.Yaw, Angles.YawOf(way), RotationSpeed * World.Clock.Delta);
    }

    private void StopLooking()
    {
        _alignment.Stop();
        _isRotatingManually = false;
    }

    private static Quaternion Upright(Vector3 direction) => Angles.Turn(0, Angles.YawOf(direction), 0);

    private readonly record struct Trip(Vector3 Target, Vector3 Forward, bool AlignOnStop, Action<Vector3>? OnReached);
}
