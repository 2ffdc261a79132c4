/*
 * Tells the collector where to go when there is nothing to collect.
 */
namespace GameCore.Gameplay.AI;

public sealed record IncomeCollectorAssistantContext(SceneObject SpawnPoint) : IActorContext;
