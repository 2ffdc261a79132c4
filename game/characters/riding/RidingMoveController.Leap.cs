namespace GameCore.Gameplay.Riding;

// How it leaps. Nobody steers or gets off in the air.
public sealed partial class RidingMoveController
{
    private const float RisingShare = 0.3f; // of a leap: by then it faces the fence, and is above it

    private Tween _jumpSeq;

    public event Action? OnLeapBegun, OnLeapEnded;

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
                    Body.Velocity = _lastDelta * _currentSpeed; // it runs on as fast as before
                    if (_isDismountWanted) Dismount();
                }
                onCompleted();
            });
    }
}
