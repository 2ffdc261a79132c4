/*
 * Shows a speech bubble while somebody is in the actor's talk area and hides it when they leave.
 * Injection hands over the area and the bubble, enabling subscribes to the area, and starting
 * hides the bubble and enters the one state, which does nothing. From then on the area's events
 * alone drive the actor.
 */
namespace GameCore.Gameplay.AI;

/// <summary>Knows the old stories, and tells one to whoever comes near. Who comes back before the next is due hears none twice.</summary>
public sealed class NarratorActor : Actor
{
    private InteractableArea _interactableTrigger = null!;
    private SpeechBubbleWUI _speechBubbleWUI = null!;

    public override bool IsMoving => false;

    protected override void OnEnabled()
    {
        _interactableTrigger.OnAreaEnter += Talk;
        _interactableTrigger.OnAreaExit += FallSilent;
    }

    protected override void OnDisabled()
    {
        _interactableTrigger.OnAreaEnter -= Talk;
        _interactableTrigger.OnAreaExit -= FallSilent;
    }

    protected override void OnStarted()
    {
        Interactor.Bind(this);
        _speechBubbleWUI.HideImmediately();
        Enter<IdleNarratorActorState>();
    }

    /// <summary>
    /// No time is kept here; the bubble itself decides whether there is anything new to show.
    /// </summary>
    private void Talk(IInteractionEntity listener) => _speechBubbleWUI.ShowIfNew();

    private void FallSilent(IInteractionEntity listener) => _speechBubbleWUI.Hide();

    [Inject]
    private void Construct(InteractableArea interactableTrigger, SpeechBubbleWUI speechBubbleWUI)
    {
        _interactableTrigger = interactableTrigger;
        _speechBubbleWUI = speechBubbleWUI;
    }
}
