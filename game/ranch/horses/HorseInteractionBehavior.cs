namespace GameCore.Gameplay.Interactable;

/// <summary>A step that does something with the horse that the place serves. Without one there is nothing to do.</summary>
public abstract class HorseInteractionBehavior : InteractionBehaviorBase
{
    public sealed override void StartInteraction()
    {
        if (InteractablePlace.InteractingEntity is IServedHorse horse)
        {
            Start(horse);
            return;
        }
        World.Log.Error($"[{GetType().Name}] {Object.Path} serves no horse.");
        CompleteInteraction();
    }

    protected abstract void Start(IServedHorse horse);
}
