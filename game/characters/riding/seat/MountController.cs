namespace GameCore.Gameplay.Riding;

/// <summary>
/// The seat of a horse. It has a rider from the first step of getting on to the last of getting off. Whoever interrupts that,
/// be it the end of the horse, the rider or the scene, leaves the rider free.
/// </summary>
public sealed class MountController : Component
{
    private const float SettleDuration = 0.7f;
    private const float ApproachSpeed = 5; // metres per second on the last steps to the stirrup
    private const float Stride = 0.6f; // metres: who has further to go runs there as one does, and turns to the saddle only then
    private const float TurnSeconds = 0.2f, DegreesASecond = 900;
    private const float HalfLength = 1.4f; // of the horse
    private const float LongestMovement = 5; // after that the movement is taken for lost, and the rider goes on without it

    private readonly Action _gotOn, _gotOff, _faceWay;
    private SceneObject? _home; // where the rider belongs when on foot
    private Movement _movement;
    private Action? _onCompleted;
    private Tween _approach, _patience;
    private Vector3 _from; // where the rider was in the last frame

    public MountController()
    {
        _gotOn = () => Finish(Movement.GettingOn);
        _gotOff = () => Finish(Movement.GettingOff);
        _faceWay = FaceWay;
    }

    private enum Movement { None, GettingOn, GettingOff }

    public bool IsUseIK { get; init; } = true;

    /// <summary>Where a rider stands to get on.</summary>
    public required SceneObject MountPoint { get; init; }

    /// <summary>The saddle: whoever sits in it hangs below it.</summary>
    public required SceneObject RiderSpot { get; init; }

    public SceneObject? RightHandEffector { get; init; }
    public SceneObject? LeftHandEffector { get; init; }
    public SceneObject? RightFootEffector { get; init; }
    public SceneObject? LeftFootEffector { get; init; }

    public IRider? Rider { get; private set; }

    public bool IsMounted => Rider != null;

    /// <summary>The rider is neither getting on nor off.</summary>
    public bool IsSeated => IsMounted && _movement == Movement.None;

    public event Action<IRider>? OnMounted;
    public event Action<IRider>? OnDismounted;

    public void Mount(IRider rider, Action? onCompleted = null)
    {
        Take(rider);
        Begin(Movement.GettingOn, rider, onCompleted);
        Approach(rider);
    }

    public void MountImmediately(IRider rider)
    {
        Take(rider);
        rider.Transform.SetParent(RiderSpot);
        rider.Transform.LocalPosition = Vector3.Zero;
        rider.Transform.LocalRotation = Quaternion.Identity;
        rider.Transform.LocalScale = Vector3.One;
        Sit(rider);
        OnMounted?.Invoke(rider);
    }

    public void Dismount(Action? onCompleted = null, bool isToTheRight = false)
    {
        if (Rider is not { } rider) return;
        rider.RiderIK.DisableRidingIK();
        Begin(Movement.GettingOff, rider, onCompleted);
        rider.RiderAnimator.PlayMountOff(_gotOff, isToTheRight);
    }

    public void DismountImmediately()
    {
        if (Rider is not { } rider) return;
        rider.RiderAnimator.ApplyRootMotion(false);
        rider.RiderIK.DisableRidingIK();
        LetGo(rider);
    }

    protected override void OnDisabled()
    {
        if (Rider?.Transform.IsAlive() == true) DismountImmediately();
    }

    /// <summary>It is finished when the rider's body says so, or should have.</summary>
    private void Begin(Movement movement, IRider rider, Action? onCompleted)
    {
        BreakOff();
        _movement = movement;
        _onCompleted = onCompleted;
        rider.RiderAnimator.ApplyRootMotion(true);
        _patience = World.Tweens.Call(LongestMovement, this, static seat => seat.Finish(seat._movement)).TiedTo(Object);
    }

    private void Finish(Movement movement)
    {
        if (movement != _movement || Rider is not { } rider) return; // the answer of one that was broken off
        var onCompleted = _onCompleted;
        BreakOff();
        rider.RiderAnimator.ApplyRootMotion(false);
        if (movement == Movement.GettingOn) Settle(rider);
        else LetGo(rider);
        onCompleted?.Invoke();
    }

    private void BreakOff()
    {
        _approach.Stop();
        _patience.Stop();
        _movement = Movement.None;
        _onCompleted = null;
    }

    /// <summary>The last steps to the stirrup, around the horse if need be.</summary>
    private void Approach(IRider rider)
    {
        var (from, to) = (rider.Transform.Position, MountPoint.Position);
        var seen = Object.ToLocal(from);
        ReadOnlySpan<Vector3> way = MathF.Sign(seen.X) == MathF.Sign(MountPoint.LocalPosition.X)
            ? [to]
            : [Object.ToWorld(new(0, 0, seen.Z < 0 ? -HalfLength : HalfLength)), to];
        var metres = Vector3.Distance(from, way[0]) + Vector3.Distance(way[0], to);
        _from = from;
        _approach = rider.Transform.Follow(way, metres / ApproachSpeed).OnComplete(this, static seat => seat.Climb(seat.Rider!));
        if (metres > Stride) _approach.With(Ease.Linear).OnStep(_faceWay);
    }

    private void FaceWay()
    {
        var rider = Rider!.Transform;
        var way = rider.Position - _from;
        _from = rider.Position;
        if (way != default) rider.Yaw = Angles.Toward(rider.Yaw, Angles.YawOf(way), DegreesASecond * World.Clock.Delta);
    }

    /// <summary>He belongs to the horse from here on. Before that his own legs have carried him.</summary>
    private void Climb(IRider rider)
    {
        rider.Transform.SetParent(RiderSpot);
        rider.Transform.TurnTo(MountPoint.Rotation, TurnSeconds);
        rider.RiderAnimator.PlayMountOn(_gotOn);
    }

    private void Take(IRider rider)
    {
        BreakOff();
        _home = rider.Transform.Parent;
        Rider = rider;
    }

    private void Settle(IRider rider)
    {
        Sit(rider);
        rider.Transform.MoveLocalTo(Vector3.Zero, SettleDuration);
        rider.Transform.TurnLocalTo(Quaternion.Identity, SettleDuration);
        OnMounted?.Invoke(rider);
    }

    private void Sit(IRider rider)
    {
        rider.RiderAnimator.PlayRidingAnimation(true);
        if (IsUseIK) rider.RiderIK.EnableRidingIK(RightHandEffector, LeftHandEffector, RightFootEffector, LeftFootEffector);
    }

    private void LetGo(IRider rider)
    {
        rider.RiderAnimator.PlayRidingAnimation(false);
        rider.Transform.StopTweens(); // perhaps still settling into the saddle
        rider.Transform.SetParent(_home.IsAlive() ? _home : World.Root);
        Rider = null;
        _home = null;
        BreakOff();
        OnDismounted?.Invoke(rider);
    }
}
