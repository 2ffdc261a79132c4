/*
 * Lets a step stand in for a tween: playing starts the step, and its completion calls onComplete.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Plays a step where a movement is expected.</summary>
public sealed class CurveInteractionBehaviorTween : CurveTweenBase
{
    private Action? _onComplete;

    public required InteractionBehaviorBase Behavior { get; init; }

    protected override void OnPlay(Action? onComplete)
    {
        Behavior.OnCompletedInteraction -= Complete; // a second play takes the place of the first
        // Must come before DoInteraction, since steps such as SpawnItemInteractionBehavior
        // complete inside that call.
        Behavior.OnCompletedInteraction += Complete;
        _onComplete = onComplete;
        Behavior.DoInteraction();
    }

    protected override void OnStop()
    {
        Behavior.OnCompletedInteraction -= Complete;
        _onComplete = null;
        Behavior.DoInterruptInteraction();
    }

    private void Complete(InteractionBehaviorBase step)
    {
        Behavior.OnCompletedInteraction -= Complete;
        var onComplete = _onComplete;
        // Cleared before the call, so that a callback which plays this again keeps its new
        // onComplete.
        _onComplete = null;
        onComplete?.Invoke();
    }
}
