/*
 * Lists the workplaces among which the manager chooses her next stop.
 */
namespace GameCore.Gameplay.AI;

public sealed record AssistantManagerContext(IReadOnlyList<AssistantWorkplaceVolume> InteractionPlaces) : IActorContext;
