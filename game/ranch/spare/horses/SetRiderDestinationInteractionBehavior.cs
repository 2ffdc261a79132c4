namespace GameCore.Gameplay.Interactable;

/// <summary>Sends a rider who has got off somewhere else.</summary>
internal sealed class SetRiderDestinationInteractionBehavior : HorseInteractionBehavior
{
    public required SceneObject Destination { get; init; }

    protected override void Start(HorseActor horse)
    {
        if (horse.MountController.IsMounted) World.Log.Warning("The horse rider must dismount before moving");
        else horse.Context.Rider?.Context.Point = Destination;
        CompleteInteraction();
    }
}
