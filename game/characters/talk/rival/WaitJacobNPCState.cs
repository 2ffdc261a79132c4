/*
 * Sends the rival to his default place and lets the player talk to him there, for as long as the
 * target counts as broken. It is also his first state, so with a whole target the first Update
 * passes straight on to BreakJacobNPCState.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>The work is done, if not by him. He waits at his spot for somebody to talk to.</summary>
internal sealed class WaitJacobNPCState(
    JacobNPCStateMachine stateMachine,
    JacobNPC rival,
    NavMeshNavigator navigator,
    JacobAnimatorController animator,
    InteractableArea talkArea,
    SpeechBubbleWUI speechBubble)
    : IState, IUpdateableState
{
    /// <summary>
    /// Set once the walk is ordered, so that each stay gives the order once, and only after Update
    /// has found the target broken.
    /// </summary>
    private bool _isMovingToDefault;

    public void Enter()
    {
        _isMovingToDefault = false;
        navigator.EnableAgent();
        speechBubble.ChangeSpeech(rival.DialogData.PlayerVictoryDialog);
        talkArea.ShowImmediately();
        rival.QuestVFX?.Play();
    }

    public void Update()
    {
        if (!rival.Context.IsBroken)
        {
            stateMachine.Enter<BreakJacobNPCState>();
            return;
        }
        animator.SetVelocity(navigator.Velocity);
        if (_isMovingToDefault) return;
        _isMovingToDefault = true;
        navigator.MoveTo(rival.Context.DefaultLocation);
    }

    public void Exit() { }
}
