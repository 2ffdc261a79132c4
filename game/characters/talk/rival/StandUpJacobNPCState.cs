/*
 * Lets the rival boast while he gets up, then sends him to wait. It starts no animation itself but
 * follows the animator's victory events: the first shows the speech, the middle one hides it, and
 * the last sets the flag that Update acts on.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Gets up as if it had been his own work.</summary>
internal sealed class StandUpJacobNPCState(
    JacobNPCStateMachine stateMachine, JacobNPC rival, NavMeshNavigator navigator, JacobAnimatorController animator, SpeechBubbleWUI speechBubble)
    : IState, IUpdateableState
{
    private bool _hasStand;

    public void Enter()
    {
        navigator.DisableAgent();
        _hasStand = false;
        animator.OnVictoryStarted += Boast;
        animator.OnVictoryMiddle += speechBubble.Hide;
        animator.OnVictoryEnded += End;
    }

    public void Update()
    {
        if (_hasStand) stateMachine.Enter<WaitJacobNPCState>();
    }

    public void Exit()
    {
        // Ends the root motion that FallJacobNPCState began, before WaitJacobNPCState enables the
        // agent to walk him again.
        animator.ApplyRootMotion(false);
        animator.OnVictoryStarted -= Boast;
        animator.OnVictoryMiddle -= speechBubble.Hide;
        animator.OnVictoryEnded -= End;
    }

    private void Boast()
    {
        speechBubble.ChangeSpeech(rival.DialogData.VictoryDialog);
        speechBubble.Show();
    }

    private void End() => _hasStand = true;
}
