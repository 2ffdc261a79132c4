/*
 * Compares in each frame whether the rider should dance with whether he does, and calls Dance only
 * when the two differ, so a cue is set once for each change.
 */
namespace Content.Garden;

/// <summary>Whoever stands at the feast for a moment dances along, until he is steered on.</summary>
internal sealed class JoinsDance(Feast feast) : Component, IFrameStep
{
    private const float Moment = 1.5f, Turning = 0.3f; // seconds

    private IPlayer _player = null!;

    public bool IsDancing { get; private set; }

    void IFrameStep.FrameStep(float seconds)
    {
        var joins = _player is { IsCanBreak: true, IsInArea: false } && _player.Intent.Stayed() > Moment && feast.HasRider;
        if (joins != IsDancing) Dance(joins);
    }

    protected override void OnDisabled()
    {
        // No frame step comes while this is disabled, so the dance must end here, or he would keep
        // dancing without his tool.
        if (IsDancing) Dance(false);
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private void Dance(bool isJoining)
    {
        IsDancing = isJoining;
        var body = _player.MoveController.Transform;
        if (isJoining && _player.Intent.IsOnFoot) body.TurnTo(Angles.Turn(0, World.Views.TowardsUs, 0), Turning);
        body.Get<Animator>().SetBool(Cues.Dancing, isJoining);
        _player.ShowTool(!isJoining);
    }
}
