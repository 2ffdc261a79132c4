/*
 * Has the horse's visual controller set it clean, then completes at once, without waiting.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class CleanHorseInteractionBehavior : HorseInteractionBehavior
{
    protected override void Start(IServedHorse horse)
    {
        horse.VisualController.SetClean();
        CompleteInteraction();
    }
}
