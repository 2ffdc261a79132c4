/*
 * Plays the rival's fall, with his complaint, and then passes on to StandUpJacobNPCState. The
 * animator's events set the pace: OnFell shows the speech, and OnFellEnd hides it and sets a flag
 * that the next Update turns into the change of state.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>What he was leaning on is gone.</summary>
internal sealed class FallJacobNPCState(
    JacobNPCStateMachine stateMachine,
    JacobNPC rival,
    NavMeshNavigator navigator,
    JacobAnimatorController animator,
    InteractableArea talkArea,
    SpeechBubbleWUI speechBubble)
    : IState, IUpdateableState
{
    private bool _isStandUp;

    public void Enter()
    {
        navigator.DisableAgent();
        _isStandUp = false;
        animator.OnFell += Complain;
        animator.OnFellEnd += End;
        // Exit leaves this on, so the animation goes on moving him while he stands up;
        // StandUpJacobNPCState turns it off when it ends.
        animator.ApplyRootMotion(true);
        animator.PlayFallAnimation();
        talkArea.HideImmediately();
        rival.QuestVFX?.Stop(clear: true);
    }

    public void Update()
    {
        if (_isStandUp) stateMachine.Enter<StandUpJacobNPCState>();
    }

    public void Exit()
    {
        animator.OnFell -= Complain;
        animator.OnFellEnd -= End;
    }

    private void Complain()
    {
        speechBubble.ChangeSpeech(rival.DialogData.FallDialog);
        speechBubble.Show();
    }

    private void End()
    {
        _isStandUp = true;
        speechBubble.Hide();
    }
}
