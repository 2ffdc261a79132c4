namespace GameCore.Gameplay.Riding;

/// <summary>
/// From behind and above, rising looks just like running on. So a leap leaves dust where it began and sparks where it went, the
/// camera crouches, and a horse that flies along the line of sight twists until its flank is seen.
/// </summary>
public sealed class LeapFeel : Component
{
    private const float Twist = 32, Crouch = 8, Seconds = 0.3f, Recovery = 0.7f; // degrees, seconds
    private const int DustOfTakeOff = 10;

    private ICameraController _cameraController = null!;

    public required RidingMoveController Riding { get; init; }
    public required Animator Animator { get; init; }
    public required ParticleEmitter Dust { get; init; }
    public required ParticleEmitter Trail { get; init; }

    protected override void OnCreated()
    {
        Riding.OnLeapBegun += Rise;
        Riding.OnLeapEnded += Land;
    }

    [Inject]
    private void Construct(ICameraController cameraController) => _cameraController = cameraController;

    private void Rise()
    {
        var heading = Angles.Between(World.Views.Yaw, Object.Yaw) * MathF.PI / 180;
        var (along, across) = (MathF.Cos(heading), MathF.Sin(heading));
        Riding.TiltTarget.TurnLocalTo(Angles.Turn(0, Twist * along * (across < 0 ? -1 : 1), 0), Seconds); // the reins straighten it afterwards
        _cameraController.SetFollowCameraTilt(Riding.CameraTilt + Crouch * MathF.Abs(along), Riding.LeapSeconds / 2);
        Animator.Speed = Riding.JumpDuration / Riding.LeapSeconds;
        Dust.Emit(DustOfTakeOff);
        Trail.Play();
    }

    private void Land()
    {
        Trail.Stop();
        Animator.Speed = 1;
        if (Riding.IsMounted) _cameraController.SetFollowCameraTilt(Riding.CameraTilt, Recovery);
    }
}
