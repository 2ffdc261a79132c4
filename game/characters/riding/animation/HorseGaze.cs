namespace GameCore.Gameplay.Riding.Animation;

/// <summary>A horse without a rider turns its head to the player who comes near.</summary>
public sealed class HorseGaze : Component, IFrameStep
{
    private const float Near = 7, Widest = 75, Behind = 130, Damping = 0.3f; // metres, degrees, seconds

    private IPlayer _player = null!;

    public required Animator Animator { get; init; }

    /// <summary>Under a rider it looks where it goes.</summary>
    public MountController? Seat { get; init; }

    void IFrameStep.FrameStep(float seconds)
    {
        var player = _player.MoveController.Transform.Position;
        var angle = Angles.Between(Object.Yaw, Angles.YawOf(player - Object.Position));
        var isLooking = Seat is not { IsMounted: true } && Vector3.Distance(player, Object.Position) < Near && MathF.Abs(angle) < Behind;
        Animator.SetFloat(Cues.Look, isLooking ? Math.Clamp(angle / Widest, -1, 1) : 0, Damping, seconds);
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;
}
