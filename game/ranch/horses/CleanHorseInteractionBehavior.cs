namespace GameCore.Gameplay.Interactable;

public sealed class CleanHorseInteractionBehavior : HorseInteractionBehavior
{
    protected override void Start(HorseActor horse)
    {
        horse.VisualController.SetClean();
        CompleteInteraction();
    }
}
