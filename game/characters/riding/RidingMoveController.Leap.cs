namespace GameCore.Gameplay.Riding;

// How it leaps. Nobody steers or gets off in the air.
public sealed partial class RidingMoveController
{
    private const float RisingShare = 0.3f; // of a leap: by then it faces the fence, and is above it
    private const float Forelegs = 0.6f, HindLegs = 0.55f; // metres from its middle

    private Tween _jumpSeq;

    public event Action? OnLeapBegun, OnLeapEnded;

    /// <summary>Whether it could land there looking that way: with nothing solid in its ends, and dry hooves.</summary>
    public bool HasFooting(Vector3 spot, Vector3 ahead) =>
        Body.Fits(spot, ahead) && !IsWater(spot + ahead * Forelegs) && !IsWater(spot - ahead * HindLegs);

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
        LandBesideOthers(path);
        IsEnabled = false;
        _isInMovement = true;
        DisablePhysics();
        OnLeapBegun?.Invoke();
        _jumpSeq = World.Tweens.Sequence()
            .Append(Object.Follow(path[1..], JumpDuration).With(Ease.Linear))
            .Join(Object.TurnTo(Angles.Look((path[^1] - path[0]) with { Y = 0 }), JumpDuration * RisingShare))
            .Insert(JumpDuration * RisingShare, World.Tweens.Call(0, obstacle.OnJumpHorse))
            .Tween.InPhysics().TiedTo(Object).OnStop(() =>
            {
                _isInMovement = false;
                OnLeapEnded?.Invoke();
                if (IsMounted)
                {
                    IsEnabled = true;
                    EnablePhysics();
                    Body.Velocity = _made = _lastDelta * _currentSpeed; // it runs on as fast as before
                    if (_isDismountWanted) Dismount();
                }
                onCompleted();
            });
    }

    /// <summary>Where another horse stands, its way through the air bends to the nearer side of that.</summary>
    private void LandBesideOthers(Vector3[] path)
    {
        const float Step = 0.3f, Farthest = 2.1f; // metres
        var (landing, ahead) = (path[^1], (path[^1] - path[0]).WithY(0).Direction());
        if (Object.Find<Bulk>() is not { } bulk || !bulk.MeetsOther(landing, ahead)) return;
        var right = Vector3.Cross(Vector3.UnitY, ahead);
        for (var metres = Step; metres <= Farthest; metres += Step)
            foreach (var aside in (ReadOnlySpan<Vector3>)[right * metres, -right * metres])
            {
                if (bulk.MeetsOther(landing + aside, ahead) || !World.Space.Ways.IsFree(landing + aside) || !HasFooting(landing + aside, ahead)) continue;
                for (var i = 1; i < path.Length; i++) path[i] += aside * i / (path.Length - 1);
                return;
            }
    }

    private bool IsWater(Vector3 spot) => World.Space.Ground?.Surface(spot.X, spot.Z) == "Water";
}
