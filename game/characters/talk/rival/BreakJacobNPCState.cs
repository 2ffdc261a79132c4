/*
 * Walks the rival to the breakable group and keeps him hitting it until the group is gone or
 * broken. Enter sends him off, Update watches the group and his arrival, and each hit event from
 * the animator shakes the target item.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Hits and hits. It shakes, and that is all.</summary>
internal sealed class BreakJacobNPCState(
    JacobNPCStateMachine stateMachine,
    JacobNPC rival,
    NavMeshNavigator navigator,
    JacobAnimatorController animator,
    InteractableArea talkArea,
    SpeechBubbleWUI speechBubble)
    : IState, IUpdateableState
{
    private bool _isAtTarget;

    public void Enter()
    {
        // Must agree with the talk area hidden below, because Update only switches things when
        // arrival changes.
        _isAtTarget = false;
        navigator.EnableAgent();
        navigator.MoveTo(rival.Context.TargetLocation);
        talkArea.HideImmediately();
        speechBubble.ChangeSpeech(rival.DialogData.BreakDialog);
        animator.OnHit += Shake;
    }

    public void Update()
    {
        // Has to come before the next test: IsBroken is also true for a group that no longer
        // exists, and he would fall instead of going to wait.
        if (!rival.Context.TargetBreakableGroup.IsAlive())
        {
            stateMachine.Enter<WaitJacobNPCState>();
            return;
        }
        if (rival.Context.IsBroken)
        {
            stateMachine.Enter<FallJacobNPCState>();
            return;
        }
        animator.SetVelocity(navigator.Velocity);
        var isAtTarget = navigator.HasArrived(rival.Context.TargetLocation.Position);
        // Without this the animation and the talk area would be set again on every update.
        if (isAtTarget == _isAtTarget) return;
        _isAtTarget = isAtTarget;
        animator.PlayBreakingAnimation(isAtTarget);
        if (isAtTarget) talkArea.ShowImmediately();
        else talkArea.HideImmediately();
    }

    public void Exit()
    {
        animator.OnHit -= Shake;
        animator.PlayBreakingAnimation(false);
    }

    private void Shake()
    {
        var (duration, strength, vibrato, randomness) = rival.HitFeedbackSetting;
        if (rival.Context.TargetBreakableItem.IsAlive()) rival.Context.TargetBreakableItem.PlayShake(duration, strength, vibrato, randomness);
    }
}
