/*
 * Ends the sound of another step, if one is linked, and completes at once either way.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class AudioLoopStopInteractionBehavior : InteractionBehaviorBase
{
    /// <summary>The step whose sound it ends.</summary>
    public AudioLoopStartInteractionBehavior? Start { get; init; }

    public override void StartInteraction()
    {
        Start?.Silence();
        CompleteInteraction();
    }
}
