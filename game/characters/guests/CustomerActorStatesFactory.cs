/*
 * Lists the states of a guest; the base makes one of each through the container, keyed by type, so
 * a type listed twice would throw.
 */
namespace GameCore.Gameplay.AI;

public sealed class CustomerActorStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(FindNextDestinationCustomerActorState),
    typeof(MoveToCustomerActorState),
    typeof(MoveToDestinationCustomerActorState),
    typeof(QueueNavMeshCustomerActorState),
    typeof(InteractionCustomerActorState),
    typeof(MoveToMountPointCustomerActorState),
    typeof(MountCustomerActorState),
    typeof(RidingCustomerActorState),
    typeof(DismountCustomerActorState));
