/*
 * Sets the point in the context of the horse's rider. While the rider is mounted it only warns;
 * without a HorseActor or a rider nothing is set. The step completes in each case.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Sends a rider who has got off somewhere else.</summary>
internal sealed class SetRiderDestinationInteractionBehavior : HorseInteractionBehavior
{
    public required SceneObject Destination { get; init; }

    protected override void Start(IServedHorse horse)
    {
        if (horse is HorseActor { MountController.IsMounted: true }) World.Log.Warning("The horse rider must dismount before moving");
        else (horse as HorseActor)?.Context.Rider?.Context.Point = Destination;
        CompleteInteraction();
    }
}
