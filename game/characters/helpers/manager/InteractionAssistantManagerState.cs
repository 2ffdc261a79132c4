/*
 * Points the manager's gaze at a random helper of the place chosen when she set out, and then lets
 * a timer drive the visit. Each time it runs out she makes a remark, until the count drawn on
 * entry is used up and she searches for the next workplace.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>Watches one helper, and makes a few remarks.</summary>
internal sealed class InteractionAssistantManagerState(
    AssistantManagerStateMachine stateMachine,
    AssistantManager manager,
    AssistantManagerAnimatorController animator,
    AssistantManagerIKController ik,
    SpeechBubbleWUI speechBubble)
    : IState, IUpdateableState
{
    private const float ANIMATION_RATE_TIME = 10;
    private const int REMARKS_COUNT_MIN = 3, REMARKS_COUNT_MAX = 5;

    private int _remainingRemarksCount;
    private float _passedTimeSinceLastAnimation;
    private Action? _lookAhead;

    public void Enter()
    {
        var chance = manager.World.Chance;
        animator.PlayMoveAnimation(0);
        var suspectedAssistant = manager.TargetInteractablePlace?.Assistants.GetRandom(chance);
        _remainingRemarksCount = chance.Next(REMARKS_COUNT_MIN, REMARKS_COUNT_MAX);
        _passedTimeSinceLastAnimation = 0;
        ik.SetLookAtTarget(suspectedAssistant?.Object);
        ik.SetLookAtWeight(1);
    }

    public void Update()
    {
        _passedTimeSinceLastAnimation += manager.World.Clock.Delta;
        if (_passedTimeSinceLastAnimation < ANIMATION_RATE_TIME) return;
        // Reached only after another full wait: three remarks come at 10, 20 and 30, and she
        // leaves at 40.
        if (_remainingRemarksCount <= 0)
        {
            stateMachine.Enter<SearchingPlaceAssistantManagerState>();
            return;
        }
        animator.PlayInteractionAnimation();
        speechBubble.Show();
        _remainingRemarksCount--;
        _passedTimeSinceLastAnimation = 0;
    }

    /// <summary>
    /// The target is dropped only when the weight has gone down, so that she does not lose it while
    /// still looking.
    /// </summary>
    public void Exit() => ik.SetLookAtWeight(0, onComplete: _lookAhead ??= () => ik.SetLookAtTarget(null));
}
