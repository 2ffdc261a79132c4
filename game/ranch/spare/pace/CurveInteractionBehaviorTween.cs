/*
 * Lets an interaction behavior serve as one step of a tween: playing runs the behavior, and its
 * completion event becomes the tween's callback.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Plays a step where a movement is expected.</summary>
internal sealed class CurveInteractionBehaviorTween : CurveTweenBase
{
    private Action? _onComplete;
    private bool _isPlaying;

    public required InteractionBehaviorBase Behavior { get; init; }

    protected override void OnPlay(Action? onComplete)
    {
        if (_isPlaying) OnStop(); // a step that is started twice would listen twice
        _isPlaying = true;
        _onComplete = onComplete;
        // Subscribed before the start, because a behavior may complete inside DoInteraction and
        // that event would be missed.
        Behavior.OnCompletedInteraction += Complete;
        Behavior.DoInteraction();
    }

    protected override void OnStop()
    {
        // Detaches first, so nothing the interruption raises counts as completion; the returned
        // callback is dropped uncalled.
        LetGo();
        Behavior.DoInterruptInteraction();
    }

    protected override void OnDestroyed()
    {
        if (_isPlaying) OnStop();
    }

    private void Complete(InteractionBehaviorBase step) => LetGo()?.Invoke();

    private Action? LetGo()
    {
        // Read before the field is cleared; Complete invokes it only afterwards, so the callback
        // may start this step again.
        var onComplete = _onComplete;
        Behavior.OnCompletedInteraction -= Complete;
        _isPlaying = false;
        _onComplete = null;
        return onComplete;
    }
}
