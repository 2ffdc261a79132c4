/*
 * Spawns one item and completes at once, even if Spawn gave null.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class SpawnItemInteractionBehavior : InteractionBehaviorBase
{
    public required ItemSpawner ItemSpawner { get; init; }

    public override void StartInteraction()
    {
        ItemSpawner.Spawn();
        CompleteInteraction();
    }
}
