/*
 * Refills a holder at an even pace, with SpawnDelay before each item.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class AutoItemSpawn : AutoItemSpawnBase
{
    /// <summary>Seconds.</summary>
    public float SpawnDelay { get; init; } = 0.5f;

    protected override float NextDelay() => SpawnDelay;
}
